import { isValidBICSwiftCode } from './isValidBICSwiftCode';
import { isValidIBANNumberBasicCheck } from './isValidIBANNumberBasicCheck';
import { isValidNorwegianAccountNumber } from './isValidNorwegianAccountNumber';

const long = `NO93${'8'.repeat(30)}`;

test.each([
  [isValidNorwegianAccountNumber, ['12345678903', '00000000000'], ['12345678901', '1234.56.78903', '1234567890', '']],
  [isValidNorwegianAccountNumber, [], Array.from({ length: 10 }, (_, digit) => `0000000006${digit}`)],
  [isValidIBANNumberBasicCheck, [long, 'no9386', 'NO938'], [`${long}8`, 'NO93', 'NO93 8601', 'N09386', '']],
  [
    isValidBICSwiftCode,
    ['ABCDSE22', 'ABCDSE22XXX', 'ABCDEF12345'],
    ['abcdse22', 'ABCDSE22X', 'ABCDSE22XX', 'ABCDE123', ' ABCDSE22', ''],
  ],
])('%p accepts only valid numbers (case %#)', (check, valid, invalid) => {
  expect([...valid, ...invalid].filter(check)).toEqual(valid);
});
