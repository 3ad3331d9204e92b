import { LadderfareFill30Icon, TicketOutline24Icon } from '../../../design-system/icons';

/** Of a journey's card. */
export const useTripIcon = (isStepfare: boolean, isExpired: boolean) =>
  isStepfare ? (
    <LadderfareFill30Icon width={24} height={24} color={isExpired ? 'dimGrey' : 'ocean'} />
  ) : (
    <TicketOutline24Icon color={isExpired ? 'darkGrey' : 'primaryGreen'} />
  );
