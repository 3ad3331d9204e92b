import { LadderfareFill30Icon, TicketOutline24Icon, WarningOutline24Icon } from '../../../design-system/icons';

/** Of a journey of the older kind. */
export const getTripIcon = (hasDeviations: boolean, isOver: boolean) =>
  hasDeviations ? (
    <WarningOutline24Icon color="sunshine" />
  ) : (
    <TicketOutline24Icon color={isOver ? 'darkGrey' : 'primaryGreen'} />
  );

/** Of a journey's card. */
export const useTripIcon = (isStepfare: boolean, isExpired: boolean) =>
  isStepfare ? (
    <LadderfareFill30Icon width={24} height={24} color={isExpired ? 'dimGrey' : 'ocean'} />
  ) : (
    <TicketOutline24Icon color={isExpired ? 'darkGrey' : 'primaryGreen'} />
  );
