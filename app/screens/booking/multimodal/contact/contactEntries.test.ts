/*
 * Tests the way of contact data through the step: from order and profile into the entries, and
 * from the entries to what is saved or sent with the payment.
 */
import type { UserProfile } from '../../../../core/session/UserProfile';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getBuyerOf, getKnownEntries, toTravellersToSave } from './contactEntries';

/**
 * The country code differs from the defaults 46 and 47, so a result shows whether it came from the
 * profile.
 */
const profile = {
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  phoneNumber: { countryCode: '1787', nationalNumber: '900 00 001' },
} as UserProfile;

const toBooking = (part: object) =>
  ({
    ...toOrderAnswer('contact'),
    travellers: [{ id: '1', mainTraveller: true }],
    ...part,
  }) as unknown as BookingDetails;

test('fills in contact data from the order, and from the profile what the order lacks', () => {
  expect(getKnownEntries(toBooking({}), profile)).toMatchObject({
    travellers: [{ id: '1', fullName: 'Kari Nordmann' }],
    mainTravellerEmail: 'kari@example.com',
    mainTravellerPhone: { countryCode: '1787', nationalNumber: '90000001' },
  });
  // A first name alone isn't enough, so the profile's full name is used, while the order's own
  // email is kept. The second traveller stays nameless because the profile only fills in the
  // first.
  const known = { id: '1', mainTraveller: true, firstName: 'Ola', email: 'ola@example.com' };
  expect(getKnownEntries(toBooking({ travellers: [known, { id: '2' }] }), profile)).toMatchObject({
    travellers: [{ fullName: 'Kari Nordmann' }, { fullName: '' }],
    mainTravellerEmail: 'ola@example.com',
  });
  // Without travellers and profile, just the default country code is left.
  expect(getKnownEntries(toBooking({ travellers: null }))).toMatchObject({
    travellers: [],
    mainTravellerPhone: { countryCode: '47' },
  });
});

test('saves the names of all travellers and valid contact data of the main one', () => {
  // The main traveller is second here, which shows that contact data follows the ID and not the
  // position. The profile's name still goes to the first.
  const booking = toBooking({ travellers: [{ id: '1' }, { id: '2', mainTraveller: true }] });
  const entries = getKnownEntries(booking, profile);
  const wheelchairTraveller = { sizeOfWheelchair: 'SMALL', typeOfWheelchair: 'MANUAL_WHEELCHAIR' } as const;
  // Too short to be valid, so the saved traveller has no phone number, but keeps the email.
  const phone = { countryCode: '47', nationalNumber: '12' };
  expect(toTravellersToSave(booking, { ...entries, wheelchairTraveller, mainTravellerPhone: phone })).toEqual([
    { id: '1', mainTraveller: false, fullName: 'Kari Nordmann' },
    { id: '2', mainTraveller: true, email: 'kari@example.com', ...wheelchairTraveller },
  ]);
  // A country code typed in the number wins over the chosen 47, and the leading 0, blanks and
  // hyphen are dropped.
  const typed = { countryCode: '47', nationalNumber: '+46 070-123 45 67' };
  expect(toTravellersToSave(booking, { ...entries, mainTravellerPhone: typed })[1]).toMatchObject({
    phoneNumber: { countryCode: '46', nationalNumber: '701234567' },
  });
  const nameless = toBooking({ travellers: null, user: { userId: '7' } });
  expect(getBuyerOf(nameless, entries)).toEqual({
    userId: '7',
    email: 'kari@example.com',
    phoneNumber: '+178790000001',
  });
});
