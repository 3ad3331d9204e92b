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

export interface Position {
  legIndex: number;
  step: Step;
}

export const FIRST_POSITION: Position = { legIndex: 0, step: 'PRICE_CONFIGURATIONS' };

type Leg = Pick<BookedLeg, 'availableAccommodations' | 'selectedAccommodation' | 'availableLegAddons'>;

const hasStep: Record<Step, (leg: Leg) => boolean> = {
  PRICE_CONFIGURATIONS: () => false,
  ACCOMMODATIONS: ({ availableAccommodations }) => availableAccommodations.length > 0,
  ACCOMMODATION_SELECTIONS: ({ selectedAccommodation }) =>
    (selectedAccommodation?.selections ?? []).some(shouldShowSelectionDropdown),
  SEAT_RESERVATION: ({ selectedAccommodation }) => selectedAccommodation?.seatChoosing?.seatMapAvailable ?? false,
  ADDITIONAL_OPTIONS: ({ availableLegAddons }) => availableLegAddons.length > 0,
};

/** The next step with something to choose; nothing after the last. */
export function getNextPosition({ legs }: { legs: Leg[] }, { legIndex, step }: Position): Position | undefined {
  const later = legs.flatMap((leg, index) =>
    STEPS.filter(
      (next) =>
        hasStep[next](leg) && (index > legIndex || (index === legIndex && STEPS.indexOf(next) > STEPS.indexOf(step))),
    ).map((next) => ({ legIndex: index, step: next })),
  );
  return later[0];
}

interface StepInJourney extends Position {
  segment: BookedSegment;
  /** Of a round trip. */
  direction: 'outward' | 'return' | undefined;
}

/** The title of a step. The first has the name of its group, and add-ons have a heading of their own. */
export function getModalHeaderText({ legIndex, step, segment, direction }: StepInJourney): string {
  const { legs, priceConfiguration } = segment;
  if (legs.length > 1) return `${text('stretch')} ${legIndex + 1} ${text('of2')} ${legs.length}`;
  if (step === 'ACCOMMODATION_SELECTIONS') return text('specify_selection');
  if (step !== 'ACCOMMODATIONS') return '';
  const place = priceConfiguration.type?.includes('BUS') ? 'choose_section' : 'choose_carriage';
  return text(direction ? `${place}_${direction}` : place);
}
