import { leftPad } from './leftPad';
import { splitStringByN } from './splitStringByN';
import { stringifyError } from './stringifyError';
import { capitalize, capitalizeFirstLetter, capitalizeFirstLetterInEachWord } from './textCase';
import { truncate } from './truncate';
import {
  phoneNumberIsValid,
  validateEmail,
  validateMobileNumber,
  validateNorwegianZIPCode,
  validatePassword,
  validateSwedishZipCode,
} from './validators';

test('changes upper and lower case', () => {
  expect([capitalize('oSLO s'), capitalize(''), capitalize(null)]).toEqual(['Oslo s', '', '']);
  expect(capitalizeFirstLetter('oSLO')).toBe('OSLO');
  expect(capitalizeFirstLetterInEachWord('OSLO  SENTRALSTASJON')).toBe('Oslo  Sentralstasjon');
  expect(capitalizeFirstLetterInEachWord(undefined)).toBe('');
});

test('pads numbers and shortens texts', () => {
  expect([7, 10, 0].map(leftPad)).toEqual(['07', '10', '00']);
  expect(['twelve chars', 'ten chars!'].map((text) => truncate(text, 10))).toEqual(['twelve ch…', 'ten chars!']);
});

test.each([
  ['987654321', '987 654 321'],
  ['9876543', '987 654 3'],
  ['ABC-123-DEF', 'ABC-123-DEF'],
  ['12345\n678', '123 45 678'],
  ['\n', '\n'],
  [null, ''],
])('%j in groups of three is %j', (text, expected) => expect(splitStringByN(text, 3)).toBe(expected));

test('stringifyError keeps the message and stack of an error', () => {
  const error = Object.assign(new Error('Lost'), { code: 7 });
  expect(JSON.parse(stringifyError(error))).toEqual({ message: 'Lost', stack: error.stack, code: 7 });
});

test.each([
  [
    'e-mail',
    validateEmail,
    ['a@b.no', 'kari.n+tog@post.example.com'],
    ['a@b.c', 'a@b', 'a b@c.no', 'bjørn@b.no', 'a@b.no.', 'a@b.no\n'],
  ],
  ['password', validatePassword, [' a '], ['', '   ']],
  ['mobile number', validateMobileNumber, ['12345678', 'abcdefgh'], ['1234567', '123456789']],
  ['Norwegian postal code', validateNorwegianZIPCode, ['', '0150'], ['015', '01500']],
  ['Swedish postal code', validateSwedishZipCode, ['', '11120'], ['111 20', '1112']],
])('accepts only a valid %s', (_name, validate, good, bad) => {
  expect(good.filter((text) => !validate(text))).toEqual([]);
  expect(bad.filter(validate)).toEqual([]);
});

test('accepts only a valid phone number with a country code', () => {
  const isValid = (countryCode?: string, nationalNumber?: string) =>
    phoneNumberIsValid({ countryCode, nationalNumber });
  expect(isValid('47', '12345')).toBe(true);
  expect([
    isValid('47', '1234'),
    isValid('47', '123 45'),
    isValid('47', '+12345'),
    isValid(undefined, '12345'),
  ]).toEqual([...[false, false, false, false]]);
});
