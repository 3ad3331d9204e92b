import { TicketOutline24Icon, WarningOutline24Icon } from '../../../design-system/icons';

/** Of a journey of the older kind. */
export const getTripIcon = (hasDeviations: boolean, isOver: boolean) =>
  hasDeviations ? (
    <WarningOutline24Icon color="sunshine" />
  ) : (
    <TicketOutline24Icon color={isOver ? 'darkGrey' : 'primaryGreen'} />
  );
