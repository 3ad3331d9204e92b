import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { TrainTramIllustration } from '../../../images/TrainTramIllustration';
import { compensationPages } from '../../../platform/buildSettings';
import { Operators } from '../../../travel/trips/ticketEnumerations';
import { PageButton } from './CompensationModal';
import { compensationTexts as text } from './compensationTexts';
import type { getLinkAndInfoText } from './getLinkAndInfoText';

interface RefundOperatorsOverlappingWithTavoProps {
  operator: { id: string };
  linkAndInfoTextOperator: ReturnType<typeof getLinkAndInfoText>;
}

/** For tickets that are also valid on this operator's trains. Who is responsible depends on what was late. */
export const RefundOperatorsOverlappingWithTavo = ({
  operator,
  linkAndInfoTextOperator: { address, site },
}: RefundOperatorsOverlappingWithTavoProps) => (
  <>
    <Box alignItems="center">
      <TrainTramIllustration width={170} />
    </Box>
    <Heading variant="lg" fontWeight="bold" isScreenTitle>
      {text('compensation_header')}
    </Heading>
    <Box gap={2} alignItems="flex-start">
      <Heading variant="sm" fontWeight="bold">
        {text('compensation_subheader_periodticket')}
      </Heading>
      <Text variant="sm">{text(operator.id === Operators.SKYSS ? 'skyss' : 'vovav')}</Text>
      <Text variant="sm">{text('payment_error_operators_overlapping')}</Text>
      <PageButton url={compensationPages.TAVO.address} size="sm">
        {text('search_compensation')}
      </PageButton>
    </Box>
    <Box gap={2} alignItems="flex-start" marginTop={2}>
      <Heading variant="sm" fontWeight="bold">
        {text('modes_of_transport')}
      </Heading>
      <Text variant="sm">{`${text('go_to_text')}${site} ${text('terms_and_apply')}`}</Text>
      <PageButton url={address} size="sm">{`${text('go_to_button')}${site}`}</PageButton>
    </Box>
  </>
);
