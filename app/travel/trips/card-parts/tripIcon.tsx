import { LadderfareFill30Icon, TicketOutline24Icon, WarningOutline24Icon } from '../../../design-system/icons';

/** For older journeys. */
export const getTripIcon = (hasDeviations: boolean, isOver: boolean) =>
  hasDeviations ? (
    <WarningOutline24Icon color="sunshine" />
  ) : (
    <TicketOutline24Icon color={isOver ? 'darkGrey' : 'primaryGreen'} />
  );

/** For the card of a journey. */
export const useTripIcon = (isStepfare: boolean, isExpired: boolean) =>
  isStepfare ? (
    <LadderfareFill30Icon width={24} height={24} color={isExpired ? 'dimGrey' : 'ocean'} />
  ) : (
    <TicketOutline24Icon color={isExpired ? 'darkGrey' : 'primaryGreen'} />
  );
