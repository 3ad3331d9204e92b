import { Box } from '../../../design-system/Box';
import { BothWays, type HeaderProps, HeaderTimeRemaining, OperatorAndProduct } from './headerParts';

export const SeasonTicketHeader = (props: HeaderProps) => {
  const { journey } = props.ticketValidation;
  return (
    <Box gap={1}>
      <BothWays from={journey?.from ?? ''} to={journey?.to ?? ''} />
      <OperatorAndProduct {...props.ticketValidation} />
      <HeaderTimeRemaining {...props} />
    </Box>
  );
};
