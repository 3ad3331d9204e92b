import { toPhoneNumber } from './phoneNumber';

test.each([
  ['912 34 567', '47', '47', '91234567'],
  ['+47 912 34 567', '46', '47', '91234567'],
  ['0046 70-123 45 67', '47', '46', '701234567'],
  ['070-123 45 67', '46', '46', '701234567'],
  ['\u202a+47 912\u00a034\u2011567\u202c', '46', '47', '91234567'],
  ['+1 (212) 555-0123', '47', '1', '2125550123'],
  ['+358 9 123456', '47', '358', '9123456'],
  ['06 1234 5678', '39', '39', '0612345678'],
])('%s typed behind +%s is +%s %s', (typed, callingCode, countryCode, nationalNumber) => {
  expect(toPhoneNumber(typed, callingCode)).toEqual({ countryCode, nationalNumber });
});

test('an empty field is no number', () => {
  expect(toPhoneNumber(' ', '47')).toBeUndefined();
});
