import moment from 'moment-timezone';
import { Fragment, type ReactNode } from 'react';
import { Column } from '../../../../components/layout/Column';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { Box } from '../../../../design-system/Box';
import { ChangeDirectionFill18Icon, LadderfareFill30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import { getPublicTransportLeg, getStationPairFromItinerary } from '../../../../travel/orders/segments';
import { getPartyText } from '../../../../travel/passengers/getPartyText';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { getAllLegsInOrder, getPartyOnRides } from '../../bookingLabels';

/** Route, time and passengers. Hidden for a single ride, which shows them itself. */
export function JourneySummaryBooking({ journey: journeys }: { journey: Journeys[] }) {
  const { party } = useBookingContext();
  const [outward] = journeys;
  if (!outward) return null;
  if (journeys.length === 1 && getPublicTransportLeg(outward.originalItinerary).length === 1) return null;
  const passengers = getPartyText(getPartyOnRides(party, getAllLegsInOrder({ journeys })));
  const dates = journeys
    .slice(0, 2)
    .map(({ originalItinerary }) => getFormattedDate(moment(originalItinerary.departure), DateFormat.Date));
  const header = <ToAndFromText outward={outward} isRoundTrip={journeys.length > 1} />;
  return <JourneySummary summaryItems={[{ header, text: `${dates.join('–')}, ${passengers}` }]} />;
}

function ToAndFromText({ outward, isRoundTrip }: { outward: Journeys; isRoundTrip: boolean }) {
  const { fromDisplayName: from, toDisplayName: to } = getStationPairFromItinerary(outward.originalItinerary);
  if (!from || !to) return null;
  if (!isRoundTrip) {
    return (
      <Text variant="sm" fontWeight="bold">
        {getFromAndToText({ from, to })}
      </Text>
    );
  }
  return (
    <Box flexDirection="row" alignItems="center" flexWrap="wrap" gap={1}>
      <Text variant="sm" fontWeight="bold">
        {from}
      </Text>
      <ChangeDirectionFill18Icon />
      <Text variant="sm" fontWeight="bold">
        {to}
      </Text>
    </Box>
  );
}

interface SummaryItem {
  header: ReactNode;
  text: string;
  isLadderfare?: boolean;
}

interface JourneySummaryProps {
  header?: string;
  summaryItems: SummaryItem[];
}

const JourneySummary = ({ header, summaryItems }: JourneySummaryProps) => (
  <Box backgroundColor="seaMist">
    <Column paddingHorizontal={3} paddingVertical={2}>
      {header ? (
        <Text variant="md" fontWeight="bold">
          {header}
        </Text>
      ) : null}
      {summaryItems.map((item, index) => (
        <Fragment key={item.text}>
          {index > 0 ? <GreyLine /> : null}
          <Box flexDirection="row" justifyContent="space-between">
            {typeof item.header === 'string' ? (
              <Text variant="sm" flexShrink={1} fontWeight="bold">
                {item.header}
              </Text>
            ) : (
              item.header
            )}
            {summaryItems[0]?.isLadderfare ? <LadderfareFill30Icon color="ocean" /> : null}
          </Box>
          <Text variant="sm">{item.text}</Text>
        </Fragment>
      ))}
    </Column>
  </Box>
);
