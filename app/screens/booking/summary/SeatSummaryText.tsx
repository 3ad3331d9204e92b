import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { SeatOutline24Icon, WagonOutline24Icon } from '../../../design-system/icons';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import { getServiceLineId, isLegTrain } from './bookedLegs';
import { getReservedSeats } from './reservedSeats';
import { SummaryLine } from './SummaryLine';

interface SeatSummaryTextProps {
  leg: BookedLeg;
  isLoading?: boolean;
  textSize?: 'sm' | 'md';
}

/** A line for each car or floor in which the travellers sit. */
export function SeatSummaryText({ leg, isLoading = false, textSize = 'sm' }: SeatSummaryTextProps) {
  const { seats, originalLeg } = leg;
  if (!seats[0]?.seatNumber) return null;
  if (isLoading) return <PulsatingRectangle height={21.5} />;
  const Icon = isLegTrain(originalLeg) ? WagonOutline24Icon : SeatOutline24Icon;
  const legMetadata = { mode: originalLeg.mode, line: { serviceLineId: getServiceLineId(leg) } };
  return getReservedSeats(seats, { legMetadata }).map((text) => (
    <SummaryLine key={text} icon={<Icon />} text={text} textSize={textSize} />
  ));
}
