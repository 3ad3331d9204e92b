import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import { shouldShowSelectionDropdown } from '../accommodations/shouldShowSelectionDropdown';
import { bookingTexts as text } from '../bookingTexts';

const STEPS = [
  'PRICE_CONFIGURATIONS',
  'ACCOMMODATIONS',
  'ACCOMMODATION_SELECTIONS',
  'SEAT_RESERVATION',
  'ADDITIONAL_OPTIONS',
] as const;

/** What the traveller chooses on a segment: its ticket, then the rest leg by leg. */
export type Step = (typeof STEPS)[number];

export interface StepPosition {
  currentLegIndex: number;
  currentLegState: Step;
}

export const FIRST_POSITION: StepPosition = { currentLegIndex: 0, currentLegState: 'PRICE_CONFIGURATIONS' };

type Leg = Pick<BookedLeg, 'availableAccommodations' | 'selectedAccommodation' | 'availableLegAddons'>;

const hasStep: Record<Step, (leg: Leg) => boolean> = {
  PRICE_CONFIGURATIONS: () => false,
  ACCOMMODATIONS: ({ availableAccommodations }) => availableAccommodations.length > 0,
  ACCOMMODATION_SELECTIONS: ({ selectedAccommodation }) =>
    (selectedAccommodation?.selections ?? []).some(shouldShowSelectionDropdown),
  SEAT_RESERVATION: ({ selectedAccommodation }) => selectedAccommodation?.seatChoosing?.seatMapAvailable ?? false,
  ADDITIONAL_OPTIONS: ({ availableLegAddons }) => availableLegAddons.length > 0,
};

/** The next step that has something to choose, or undefined after the last one. */
export function getNextPosition(
  { legs }: { legs: Leg[] },
  { currentLegIndex, currentLegState }: StepPosition,
): StepPosition | undefined {
  const later = legs.flatMap((leg, index) =>
    STEPS.filter(
      (next) =>
        hasStep[next](leg) &&
        (index > currentLegIndex ||
          (index === currentLegIndex && STEPS.indexOf(next) > STEPS.indexOf(currentLegState))),
    ).map((next) => ({ currentLegIndex: index, currentLegState: next })),
  );
  return later[0];
}

interface StepInJourney extends StepPosition {
  segment: BookedSegment;
  /** Only set in a round trip. */
  direction: 'outward' | 'return' | undefined;
}

/** The title of a step after the first. Empty for add-ons, which have a title of their own. */
export function getModalHeaderText({ currentLegIndex, currentLegState, segment, direction }: StepInJourney): string {
  const { legs, priceConfiguration } = segment;
  if (legs.length > 1) return `${text('stretch')} ${currentLegIndex + 1} ${text('of2')} ${legs.length}`;
  if (currentLegState === 'ACCOMMODATION_SELECTIONS') return text('specify_selection');
  if (currentLegState !== 'ACCOMMODATIONS') return '';
  const place = priceConfiguration.type?.includes('BUS') ? 'choose_section' : 'choose_carriage';
  return text(direction ? `${place}_${direction}` : place);
}
