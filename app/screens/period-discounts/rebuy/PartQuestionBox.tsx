import { PartiallyBookableInfoBox } from '../../../travel/itineraries/PartiallyBookableInfoBox';
import type { PartQuestion } from './useRebuyOrder';

/** Asks before a part of a journey is ordered; nothing while there is no question. */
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
