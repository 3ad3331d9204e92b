import { PartiallyBookableInfoBox } from '../../../travel/itineraries/PartiallyBookableInfoBox';
import type { PartQuestion } from './useRebuyOrder';

/** Asks whether to order if only a part of the journey can be bought. */
export const PartQuestionBox = ({ question }: { question: PartQuestion | undefined }) =>
  question ? (
    <PartiallyBookableInfoBox
      isVisible
      itinerary={question.itinerary}
      itineraryOffer={question.offer}
      onContinue={() => question.answer(true)}
      onCancel={() => question.answer(false)}
    />
  ) : null;
