import {
  EMailOutline24Icon,
  PhoneOutline24Icon,
  TaxiOutline24Icon,
  TicketOutline24Icon,
} from '../../../design-system/icons';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { ContactBox, type ContactRow } from '../parts/ContactBox';
import { taxiTexts } from '../taxiTexts';

/** How to contact the company about the ride. */
export function InfoContainer({
  companyName,
  companyPhoneNumber: phoneNumber,
  companyEmail: email,
  bookingNumber,
}: Partial<TaxiRatingDetails>) {
  const booking = `${taxiTexts('booking_number')}: ${bookingNumber}`;
  const rows: (ContactRow | false | '' | undefined)[] = [
    companyName && {
      icon: <TaxiOutline24Icon />,
      text: companyName,
      spoken: taxiTexts('taxi_company') + companyName,
    },
    phoneNumber && {
      icon: <PhoneOutline24Icon />,
      text: phoneNumber,
      spoken: `${taxiTexts('phone_number')} ${phoneNumber}`,
      isUnderlined: true,
    },
    email && {
      icon: <EMailOutline24Icon />,
      text: email,
      spoken: `${taxiTexts('mail')} ${email}`,
      isUnderlined: true,
    },
    bookingNumber && { icon: <TicketOutline24Icon />, text: booking, spoken: booking },
  ];
  return <ContactBox rows={rows.filter((row): row is ContactRow => Boolean(row))} />;
}
