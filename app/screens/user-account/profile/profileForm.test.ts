import moment from 'moment-timezone';
import type { UserProfile } from '../../../core/session/UserProfile';
import { getProfileErrors, getProfileFields, toProfileUpdate } from './profileForm';
import { toZipCode } from './profileValidators';

const user: UserProfile = {
  userId: '42',
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  birthdate: '1990-05-17',
  cellphone: '',
  address: { zipCode: '0150', countryCode: 'NOR', city: 'Oslo' },
  hasEmployeeTicketRights: false,
};
const fields = getProfileFields(user);
const withNumber = { ...user, phoneNumber: { countryCode: '47', nationalNumber: '1' } };

test.each([
  ['Norway', { zipCode: '11120' }, ['zipCode']],
  ['Norway', { phoneNumber: { nationalNumber: '1234567' } }, ['phoneNumber']],
  ['Norway', { phoneNumber: { countryCode: '45', nationalNumber: '1234567' } }, []],
  ['Norway', { phoneNumber: { countryCode: '45', nationalNumber: 'ring' } }, ['phoneNumber']],
  ['Norway', { firstName: '', lastName: ' ' }, ['firstName']],
  ['Sweden', { lastName: 'Hansen' }, []], // the stored Norwegian postal code may stay
  ['Sweden', { zipCode: '0151' }, ['zipCode']],
  ['Sweden', { zipCode: '' }, []],
])('in %s, a change to %j has errors in %j', (region, changed, refused) => {
  const errors = getProfileErrors({ ...fields, ...changed }, user, region === 'Sweden');
  expect(Object.entries(errors).flatMap(([name, message]) => (message ? [name] : []))).toEqual(refused);
});

test.each([
  ['45', false],
  ['47', true],
])('accepts a short number only with its own country: +%s is refused: %s', (countryCode, isRefused) => {
  const danish = { ...user, phoneNumber: { countryCode: '45', nationalNumber: '1234567' } };
  const changed = { ...getProfileFields(danish), phoneNumber: { countryCode, nationalNumber: '1234567' } };
  expect(getProfileErrors(changed, danish, false).phoneNumber !== undefined).toBe(isRefused);
});

test.each([
  ['111 22', true, '11122'],
  [' 01505', false, '0150'],
])('shortens the postal code "%s" (Sweden: %s) to "%s"', (text, isSweden, expected) =>
  expect(toZipCode(text, isSweden)).toBe(expected),
);

test('sends the stored data for an unchanged form', () => {
  expect(toProfileUpdate(fields, user, false)).toMatchObject({
    birthdate: moment('1990-05-17'),
    phoneNumber: undefined,
    address: user.address,
  });
});

test('adds the calling code shown in the field to the number', () => {
  const changed = { ...fields, phoneNumber: { nationalNumber: '070 123 45 67' } };
  expect(toProfileUpdate(changed, user, true)).toMatchObject({
    mobileNumber: '701234567',
    phoneNumber: { countryCode: '46', nationalNumber: '701234567' },
  });
});

test('sends emptied fields as empty and leaves out an unknown birth date', () => {
  const emptied = {
    ...fields,
    zipCode: '',
    phoneNumber: { countryCode: '47', nationalNumber: '' },
    birthdate: moment(null),
  };
  expect(toProfileUpdate(emptied, withNumber, false)).toMatchObject({
    birthdate: undefined,
    phoneNumber: { nationalNumber: '' },
    address: { zipCode: '', countryCode: 'NOR', city: 'Oslo' },
  });
});

test('leaves out a postal code that was never entered', () => {
  const newUser = { ...user, address: { zipCode: '' } };
  expect(toProfileUpdate(getProfileFields(newUser), newUser, false).address).toEqual({});
});

test('changes the country to Sweden for a Swedish postal code', () => {
  expect(toProfileUpdate({ ...fields, zipCode: '11120' }, user, true).address).toEqual({
    zipCode: '11120',
    countryCode: 'SWE',
    city: 'Oslo',
  });
});
