import moment, { type Moment } from 'moment-timezone';
import type { ReactNode } from 'react';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import {
  DestinationOutline24Icon,
  KronerOutline24Icon,
  StopwatchOutline24Icon,
  TaxiOutline24Icon,
  TicketOutline24Icon,
  TimeOutline24Icon,
} from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { taxiTexts } from '../taxiTexts';
import { taxiSummaryTexts } from './taxiSummaryTexts';
import { toKronerText } from './toKronerText';

interface AddressComponentProps {
  pickUpTime: Moment;
  companyName: string;
  companyPhoneNumber?: string | undefined;
  companyEmail?: string | undefined;
  bookingNumber?: string | undefined;
  estimatedTravelTimeString?: string | undefined;
  carId?: string | undefined;
  offerPriceInOre?: number | undefined;
}

/** The pickup time and the taxi company. */
export function AddressComponent({
  pickUpTime,
  companyName,
  companyPhoneNumber,
  companyEmail,
  bookingNumber,
  estimatedTravelTimeString,
  carId,
  offerPriceInOre,
}: AddressComponentProps) {
  const time = capitalizeFirstLetter(getFormattedDate(pickUpTime, DateFormat.WeekdayDateTime));
  const isLater = pickUpTime.isAfter(moment());
  return (
    <Box borderWidth={1} borderColor="silver" borderRadius="sm" padding={2} gap={2}>
      <Row icon={<TimeOutline24Icon />} spoken={taxiSummaryTexts('time_of_travel_accessibility') + time}>
        {time}
      </Row>
      {estimatedTravelTimeString ? (
        <Row icon={isLater ? <DestinationOutline24Icon /> : <StopwatchOutline24Icon />}>
          {estimatedTravelTimeString}
        </Row>
      ) : null}
      <Row icon={<TaxiOutline24Icon />} spoken={taxiTexts('taxi_company') + companyName}>
        {[companyName, companyPhoneNumber, companyEmail, carId].filter(Boolean).join('\n')}
      </Row>
      {bookingNumber ? (
        <Row icon={<TicketOutline24Icon />}>{`${taxiTexts('booking_number')} ${bookingNumber}`}</Row>
      ) : null}
      {offerPriceInOre ? (
        <Row icon={<KronerOutline24Icon />}>
          {`${taxiTexts('max_price')} ${taxiTexts('price_confirmation_screen')(toKronerText(offerPriceInOre))}`}
        </Row>
      ) : null}
    </Box>
  );
}

interface RowProps {
  icon: ReactNode;
  spoken?: string;
  children: string;
}

const Row = ({ icon, spoken = '', children }: RowProps) => (
  <Box accessible role="group" accessibilityLabel={spoken || children} flexDirection="row" gap={2}>
    {icon}
    <Text variant="sm" flex={1}>
      {children}
    </Text>
  </Box>
);
