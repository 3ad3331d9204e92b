import moment from 'moment-timezone';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { getUserProfile, updateUserWithMoreInfo } from './userProfileApi';

const user = {
  userId: '42',
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  birthdate: '1990-05-17',
  address: { zipCode: '0150', countryCode: 'NOR' },
  hasEmployeeTicketRights: false,
};

test.each([
  [
    'what nobody has given is empty',
    { firstName: 'Navn ikke oppgitt', lastName: '.', address: { zipCode: '0000', countryCode: 'NOR' } },
    { firstName: '', lastName: '', address: { zipCode: '', countryCode: 'NOR' }, cellphone: '' },
  ],
  [
    'a placeholder in another place stays',
    { firstName: '.', lastName: 'Navn ikke oppgitt' },
    { firstName: '.', lastName: 'Navn ikke oppgitt' },
  ],
  [
    'a number has its calling code',
    { phoneNumber: { countryCode: '46', nationalNumber: '123' } },
    { cellphone: '+46123' },
  ],
  ['a number without calling code', { phoneNumber: { nationalNumber: '123' } }, { cellphone: '123' }],
  ['a calling code alone', { phoneNumber: { countryCode: '47' } }, { cellphone: '+47' }],
])('reads the profile from the backend: %s', async (_name, sent, kept) => {
  fakeNetwork(() => jsonResponse({ ...user, ...sent }));
  expect(await getUserProfile('42')).toMatchObject(kept);
});

test('escapes the user ID in the address', async () => {
  const { requests } = fakeNetwork(() => jsonResponse(user));
  await getUserProfile('7/trips?a=b');
  expect(requests[0]?.url).toMatch(/\/user\/users\/7%2Ftrips%3Fa%3Db\?returnEnturDataByDefault=false$/);
});

test('sends the birth date without a time and leaves out missing values', async () => {
  const { requests } = fakeNetwork(() => jsonResponse(user));
  const { userId, firstName, lastName, email, address } = user;
  const birthdate = moment('1990-05-17T23:30:00');
  await updateUserWithMoreInfo({ userId, firstName, lastName, email, address, birthdate }, true);
  expect(requests[0]).toMatchObject({
    method: 'POST',
    url: expect.stringMatching(/\/user\/users\/42\?returnEnturDataByDefault=true$/),
  });
  expect(requests[0]?.body).toEqual({ userId, firstName, lastName, birthdate: '1990-05-17', email, address });
});
