import moment from 'moment-timezone';
import * as alerts from '../../../components/dialogs/useAlertState';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import type { Ticket } from '../olderTicket';
import { TicketDecoder } from '../olderTicket';
import { showRenewalButton } from './renewalRules';
import { renewPeriodTicketAction } from './renewPeriodTicketAction';
import { renewSeasonTicketAction } from './renewSeasonTicketAction';

const inDays = (days: number) => moment().add(days, 'days').toISOString();

function createTicket(more: object = {}): Ticket {
  const decoded = TicketDecoder.decode({
    ticketId: '1',
    orderId: 'ABC-123-DEF',
    ticketType: 'PERIODEBILLETT',
    operator: 'VOVAV',
    validFrom: inDays(-10),
    validTo: inDays(20),
    topologyReferenceCode: 't1',
    productVersionCode: 'p1',
    ...more,
  });
  if (!decoded.isOk) throw new Error(decoded.error);
  return { ...decoded.value, type: 'ticket' };
}

const navigate = jest.fn();
const navigation = { navigate, isFocused: () => true } as unknown as Navigation;
const setIsBusy = jest.fn();
const getBusyStates = () => setIsBusy.mock.calls.flat();
const showAlert = jest.spyOn(alerts, 'showAlert');
beforeEach(() => jest.clearAllMocks());

test.each([
  ['an employee’s', { isEmployeeTicket: true, validTo: inDays(1) }, false],
  ['one that ends in 6 days', { validTo: inDays(6) }, false],
  ['one that ends in 4 days', { validTo: inDays(4) }, true],
  ['one that ended 100 days ago', { validTo: inDays(-100) }, true],
  ['a cancelled one', { validTo: inDays(60), cancelledAt: inDays(-1) }, true],
])('whether a season ticket can be renewed: %s', (_name, more, expected) =>
  expect(showRenewalButton(createTicket(more))).toBe(expected),
);

const references = [{ id: 'E1', source: undefined }];
const trip = { externalReferences: references, earliestValidFrom: inDays(1), latestValidTo: inDays(3) };
const order = { id: 'N1', periodTickets: [], order: { totalPrice: { value: 100 } } };

test('orders a season ticket again and opens the new order', async () => {
  const { requests } = fakeNetwork(() => jsonResponse(order));
  await renewSeasonTicketAction(trip, navigation, setIsBusy);
  expect(requests[0]?.body).toMatchObject({ orderId: 'E1', saleSystem: 'ENTUR' });
  expect(navigate.mock.calls).toMatchObject([
    ['RenewTicketStack', { screen: 'RenewSeasonTicketScreen', params: { order, orderIdFromSaleSystem: 'E1' } }],
  ]);
  expect(getBusyStates()).toEqual([true, false]);
  await renewSeasonTicketAction({ ...trip, externalReferences: [] }, navigation, setIsBusy);
  expect(requests).toHaveLength(2);
});

test.each([
  [{}, 1],
  [{ topologyReferenceCode: null }, 0],
  [{ topologyReferenceCode: null, orderId: '12345678' }, 1],
  [{ topologyReferenceCode: null, orderId: '123456789' }, 0],
])('renews an older season ticket only if the backend can find it: %j', async (more, expected) => {
  fakeNetwork(() => jsonResponse(order));
  await renewPeriodTicketAction(createTicket(more), setIsBusy, navigation);
  expect(navigate).toHaveBeenCalledTimes(expected);
  expect(getBusyStates()).toEqual(expected ? [true, false] : []);
});

const OLD_APP = { code: 'PERIOD_TICKET_RENEWAL_NOT_ALLOWED_OLD_APP' };

test.each([
  ['an old app', { ...OLD_APP, message: 'Oppdater appen' }, ['Oppdater appen', 'oldAppVersion']],
  ['an old app, without words', OLD_APP, [expect.stringMatching(/\w/), 'oldAppVersion']],
  ['an old ticket', { code: 'PERIOD_TICKET_RENEWAL_NOT_ALLOWED' }, [expect.anything(), 'oldApiTicket']],
  ['anything else', { code: 'OTHER', message: 'Stengt' }, []],
])('explains that a renewal was refused because of %s', async (_name, json, expected) => {
  fakeNetwork(() => jsonResponse(json, 400));
  const tell = jest.fn();
  await renewPeriodTicketAction(createTicket(), setIsBusy, navigation, tell, tell);
  expect(tell.mock.calls.flat()).toEqual(expected);
  expect(showAlert).toHaveBeenCalledTimes(expected.length ? 0 : 1);
  await renewPeriodTicketAction(createTicket(), setIsBusy, navigation);
  expect(showAlert).toHaveBeenCalledTimes(expected.length ? 1 : 2);
  expect(getBusyStates()).toEqual([true, false, true, false]);
});

test('says that the phone is offline if a renewal fails without a network', async () => {
  fakeNetwork(networkFailure);
  await renewPeriodTicketAction(createTicket(), setIsBusy, navigation);
  await renewSeasonTicketAction(trip, navigation, setIsBusy);
  const title = 'Du er uten nett';
  expect(showAlert.mock.calls).toMatchObject([[{ title }], [{ title }]]);
});
