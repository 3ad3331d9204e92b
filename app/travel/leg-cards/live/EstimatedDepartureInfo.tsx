import { ExpandableAlert } from '../../../design-system/ExpandableAlert';
import { delayNoticeTexts as text } from './delayNoticeTexts';

interface EstimatedDepartureInfoProps {
  hasDelayedTrainAndInaccuratePrediction: boolean;
  hasDelayedTrain: boolean;
  topMargin?: boolean;
}

/** Explains how reliable the new time of a delayed train is. */
export function EstimatedDepartureInfo({
  hasDelayedTrainAndInaccuratePrediction,
  hasDelayedTrain,
  topMargin = false,
}: EstimatedDepartureInfoProps) {
  if (!hasDelayedTrain && !hasDelayedTrainAndInaccuratePrediction) return null;
  const key = hasDelayedTrainAndInaccuratePrediction
    ? 'estimated_uncertain_departure_time'
    : 'estimated_departure_time';
  return (
    <ExpandableAlert variant="info" heading={text(key)} marginHorizontal={3} marginTop={topMargin ? 3 : 0}>
      {text(`${key}_info`)}
    </ExpandableAlert>
  );
}
