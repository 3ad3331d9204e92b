import { createWorld } from '../../../../backend/createWorld';
import { addContract } from '../../../../backend/id-tickets/contracts';
import { followServerClock } from '../../../core/http/serverClock';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { canShowInspectionButtonForContract } from '../inspectionRules';
import {
  getContractOperators,
  getContractProductDescription,
  getContractTotalPrice,
  getContractUserDescription,
  getContractValidityText,
  getContractZoneText,
} from './contractTexts';
import { isContractActive } from './contractValidity';
import { type IdTicketContract, IdTicketContractDecoder } from './idTicketContract';

function contract(beginsInHours: number, hours: number, more: object = {}): IdTicketContract {
  const result = IdTicketContractDecoder.decode({
    ...addContract(createWorld(), {
      id: '1',
      beginsInHours,
      hours,
      product: ['VOVAV_24H_TICKET', '24-timersbillett'],
      travellers: [
        ['ADULT', 'Voksen', 132],
        ['ADULT', 'Voksen', 132],
        ['CHILD', 'Barn', 66.5],
      ],
      zones: [
        ['ZONE1', 'Sone 1'],
        ['ZONE2V', 'Sone 2V'],
      ],
    }),
    ...more,
  });
  if (!result.isOk) throw new Error(result.error);
  return result.value;
}

beforeEach(() => setLanguage('no'));

test('describes a contract without repetition and adds up its price', () => {
  const bought = contract(0, 24);
  expect([
    getContractZoneText(bought),
    getContractProductDescription(bought),
    getContractUserDescription(bought),
    getContractTotalPrice(bought),
  ]).toEqual(['Sone 1, Sone 2V', '24-timersbillett', 'Voksen, Barn', '330,50']);
  expect(getContractOperators(bought)).toEqual([{ id: 'VOVAV', displayName: 'Vovav' }]);
});

test.each([
  ['more than an hour before it begins', 1.1, 24, 'ACTIVATED', [false, true], /^Starter/],
  ['within that hour', 0.9, 24, 'ACTIVATED', [true, true], /^Starter/],
  ['begun since the phone last heard of it', -1, 24, 'NOT_ACTIVATED', [true, true], /^Gyldig til/],
  ['within half an hour after its end', -24.4, 24, 'ACTIVATED', [true, false], /^Utløpt/],
  ['later', -24.6, 24, 'ACTIVATED', [false, false], /^Utløpt/],
])('whether a contract can be inspected: %s', (_name, begins, hours, state, expected, line) => {
  const shown = contract(begins, hours, { state });
  expect([canShowInspectionButtonForContract(shown), isContractActive(shown)]).toEqual(expected);
  expect(getContractValidityText(shown)).toMatch(line);
});

test('a contract that has begun counts as valid even if the phone’s clock is an hour behind', () => {
  const tell = (time: number) =>
    followServerClock(new Response(null, { headers: { date: new Date(time).toUTCString() } }));
  const begun = contract(0.9, 24);
  tell(Date.now() + 3_600_000);
  expect(getContractValidityText(begun)).toMatch(/^Gyldig til/);
  tell(Date.now());
});
