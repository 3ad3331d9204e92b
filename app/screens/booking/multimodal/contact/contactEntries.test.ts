import type { UserProfile } from '../../../../core/session/UserProfile';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { findInvalidEntries, getBuyerOf, getKnownEntries, toTravellersToSave } from './contactEntries';

const profile = {
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  phoneNumber: { countryCode: '1787', nationalNumber: '90000001' },
} as UserProfile;

const toBooking = (part: object) =>
  ({
    ...toOrderAnswer('contact'),
    travellers: [{ id: '1', mainTraveller: true }],
    ...part,
  }) as unknown as BookingDetails;

test('what the order lacks comes from the profile, with the calling code as it is', () => {
  expect(getKnownEntries(toBooking({}), profile)).toMatchObject({
    names: { 1: 'Kari Nordmann' },
    mainTravellerEmail: 'kari@example.com',
    mainTravellerPhone: { countryCode: '1787', nationalNumber: '90000001' },
  });
  const known = { id: '1', mainTraveller: true, firstName: 'Ola', email: 'ola@example.com' };
  expect(getKnownEntries(toBooking({ travellers: [known, { id: '2' }] }), profile)).toMatchObject({
    names: { 1: 'Kari Nordmann', 2: '' },
    mainTravellerEmail: 'ola@example.com',
  });
  expect(getKnownEntries(toBooking({ travellers: null }))).toMatchObject({
    names: {},
    mainTravellerPhone: { countryCode: '47' },
  });
});

const rules = { requiredNameAllTravellers: false, requiredNameMainTraveller: true };
const three = [{ id: '1' }, { id: '2' }, { id: '3' }];

test.each([
  ['three names missing', {}, { names: {} }, [{ nameOf: '1' }]],
  ['one word', {}, { names: { 1: 'Kari' } }, [{ nameOf: '1' }]],
  ['one word between blanks', {}, { names: { 1: ' Kari ' } }, [{ nameOf: '1' }]],
  ['names that nobody asks for', { travellerInformationRules: null }, { names: {} }, []],
  ['a wheelchair of unknown kind', wheelchairNeeded(), { wheelchair: { sizeOfWheelchair: 'SMALL' } }, ['wheelchair']],
  ['four digits', {}, { mainTravellerPhone: { countryCode: '47', nationalNumber: '1234' } }, ['phone']],
  ['an address without a country', {}, { mainTravellerEmail: 'kari@example.c' }, ['email']],
])('%s', (_, part, typed, invalid) => {
  const booking = toBooking({ travellers: three, travellerInformationRules: rules, ...part });
  const names = { 1: 'Kari N', 2: 'Ola N', 3: 'Per N' };
  const entries = { ...getKnownEntries(booking, profile), names, ...typed } as ReturnType<typeof getKnownEntries>;
  expect(findInvalidEntries(booking, entries)).toEqual(invalid);
});

function wheelchairNeeded() {
  return { travellerInformationRules: { ...rules, requiredWheelchairTraveller: {} } };
}

test('each traveller is told by name, the main one with all the rest; a number that can’t be one is left out', () => {
  const booking = toBooking({ travellers: [{ id: '1' }, { id: '2', mainTraveller: true }] });
  const entries = getKnownEntries(booking, profile);
  const wheelchair = { sizeOfWheelchair: 'SMALL', typeOfWheelchair: 'MANUAL_WHEELCHAIR' } as const;
  const phone = { countryCode: '47', nationalNumber: '12' };
  expect(toTravellersToSave(booking, { ...entries, wheelchair, mainTravellerPhone: phone })).toEqual([
    { id: '1', mainTraveller: false, fullName: 'Kari Nordmann' },
    { id: '2', mainTraveller: true, email: 'kari@example.com', ...wheelchair },
  ]);
  const nameless = toBooking({ travellers: null, user: { userId: '7' } });
  expect(getBuyerOf(nameless, entries)).toEqual({
    userId: '7',
    email: 'kari@example.com',
    phoneNumber: '+178790000001',
  });
});
