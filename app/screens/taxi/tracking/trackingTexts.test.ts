import { setLanguage } from '../../../core/texts/currentLanguage';
import { getCarPosition } from './getCarPosition';
import { getHeaderText, getStateText } from './trackingTexts';

const address = { street: 'Storgata', houseNumber: '5', district: '', postalCode: '', latitude: 59, longitude: 10 };
const trip = {
  tripId: '1',
  offer: { companyDetails: { name: 'Byens Taxi' } },
  route: { from: address, to: { ...address, street: 'Kirkeveien' } },
};
const trackingStatus = { carId: 'AB 1234', latitude: 59, longitude: 10 };

beforeEach(() => setLanguage('no'));

test.each([
  [{ status: 'ASSIGNED' }, 'Byens Taxi har funnet en bil til deg', 'Byens Taxi har funnet en bil til deg'],
  [{ status: 'ON_ITS_WAY', trackingStatus }, 'Bil AB 1234 er på vei til deg\n Storgata 5', 'AB 1234 er på vei til deg'],
  [{ status: 'ON_ITS_WAY' }, 'Taxien er på vei til deg\n Storgata 5', 'Taxien er på vei til deg'],
  [{ status: 'ARRIVED' }, 'Taxien venter på deg\nStorgata 5', 'Taxien venter på deg'],
  [{ status: 'PASSENGER_ON_BOARD' }, 'Du er på vei til\nKirkeveien 5', 'Du er på vei til Kirkeveien 5'],
])('describes the ride with %j', (status, header, spoken) => {
  expect(getHeaderText(trip, status)).toBe(header);
  expect(getStateText(trip, status)).toBe(spoken);
});

test('describes a ride without a known status and ignores a car position at 0', () => {
  expect(getStateText(trip, undefined)).toBe('Ser etter taxien din');
  expect(getStateText(trip, { status: 'CANCELED' })).toBe('CANCELED');
  expect(getCarPosition({ status: 'ARRIVED', trackingStatus: { ...trackingStatus, longitude: 0 } })).toBeUndefined();
});
