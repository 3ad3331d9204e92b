import { toOrderAnswer } from '../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { type BookingState, hasBookingDetails } from './bookingState';
import { createBookingOperations } from './createBookingOperations';
import { keepOrder, markOrderDone, toJourneyOrder } from './keptOrders';
import type { BookingDetails } from './orderRecords';

const toBooking = (id: string, total = 14900) => toOrderAnswer(id, { total }) as unknown as BookingDetails;

function begin(answer: (request: SentRequest) => Response | Promise<Response>) {
  const network = fakeNetwork(answer);
  const states: BookingState[] = [];
  const onFailure = jest.fn();
  const operations = createBookingOperations({ onChange: (state) => states.push(state), onFailure });
  const total = () => {
    const state = states.at(-1);
    return state && hasBookingDetails(state) ? state.bookingDetails.order.totalPrice.value : undefined;
  };
  const calls = () => network.requests.map(({ method, url }) => `${method} ${url.split('/orders/')[1]}`);
  return { operations, states, onFailure, total, calls, type: () => states.at(-1)?.type };
}

test('sends changes to an order one after the other and keeps the last answer', async () => {
  let total = 0;
  const open: (() => void)[] = [];
  const answer = () =>
    new Promise<Response>((resolve) => {
      total += 100;
      const current = total;
      open.push(() => resolve(jsonResponse(toOrderAnswer('A', { total: current }))));
    });
  const booking = begin(answer);
  expect(await booking.operations.bookItinerary()).toBeUndefined();
  expect(booking.states).toEqual([]);
  booking.operations.initiateBookingContext(toBooking('A'));
  const first = booking.operations.updateLegAddons('segment', 'leg', []);
  const second = booking.operations.bookItinerary();
  await settle();
  expect(booking.calls()).toEqual(['POST A/update-addon-on-leg']);
  open[0]?.();
  await first;
  expect([booking.type(), booking.total()]).toEqual(['updating-booking', 100]);
  await settle();
  open[1]?.();
  expect((await second)?.order.totalPrice.value).toBe(200);
  expect([booking.type(), booking.total()]).toEqual(['success', 200]);
});

test('an answer that comes minutes late, after a newer one, brings back no earlier price', async () => {
  jest.useFakeTimers();
  const late = Promise.withResolvers<Response>();
  const answers = [late.promise];
  const booking = begin(() => answers.shift() ?? jsonResponse(toOrderAnswer('J')));
  booking.operations.initiateBookingContext(toBooking('J'));
  const changes = ['one', 'other'].map((id) => booking.operations.changePriceConfiguration('segment', { id }));
  await jest.advanceTimersByTimeAsync(31_000);
  late.resolve(jsonResponse(toOrderAnswer('J', { total: 100 })));
  await Promise.all(changes);
  jest.useRealTimers();
  expect([booking.type(), booking.total()]).toEqual(['success', 14900]);
});

test('reports a failed change and keeps the order; setTravellerInformation rejects instead', async () => {
  const booking = begin(() => jsonResponse({ message: 'Utsolgt' }, 409));
  booking.operations.initiateBookingContext(toBooking('B'));
  expect(await booking.operations.changePriceConfiguration('segment', { id: 'ticket' })).toBeUndefined();
  expect([booking.type(), booking.total()]).toEqual(['updating-booking-failed', 14900]);
  expect(booking.onFailure).toHaveBeenCalledWith(expect.objectContaining({ json: { message: 'Utsolgt' } }), 'B');
  await expect(booking.operations.setTravellerInformation([])).rejects.toMatchObject({ json: { message: 'Utsolgt' } });
  expect(booking.type()).toBe('getting-updated-booking-failed');
  expect(booking.onFailure).toHaveBeenCalledTimes(1);
});

test('doesn’t report a failed change of place if the traveller has pressed again since', async () => {
  const answers = [jsonResponse({ message: 'Utsolgt' }, 409)];
  const booking = begin(() => answers.shift() ?? jsonResponse(toOrderAnswer('H')));
  booking.operations.initiateBookingContext(toBooking('H'));
  const press = (type: string) => booking.operations.changeAccommodation('segment', 'leg', type);
  await Promise.all([press('COMFORT'), press('SEAT'), press('COMFORT')]);
  expect(booking.onFailure).not.toHaveBeenCalled();
  answers.push(jsonResponse({ message: 'Utsolgt' }, 409));
  await press('SEAT');
  expect(booking.onFailure).toHaveBeenCalledTimes(1);
});

test('doesn’t report a ticket whose answer was lost if the traveller has chosen another since', async () => {
  const answers = [Promise.reject(new TypeError('Lost'))];
  const booking = begin(() => answers.shift() ?? jsonResponse(toOrderAnswer('I', { legs: [{ id: 'leg' }] })));
  booking.operations.initiateBookingContext(toBooking('I'));
  const press = (id: string) => booking.operations.changePriceConfiguration('segment', { id });
  expect(await Promise.all([press('other'), press('ticket')])).toMatchObject([{ id: 'I' }, { id: 'I' }]);
  expect(booking.onFailure).not.toHaveBeenCalled();
});

test('a change without an answer has only failed if the order doesn’t hold it', async () => {
  const luggage = { id: '1', name: 'Bagasje', price: { value: 5000, currency: 'NOK' } as const, quantity: 1 };
  const legs = [{ id: 'leg', accommodation: { accommodationType: 'COMFORT', name: '' }, selectedAddons: [luggage] }];
  const booking = begin(({ method }) =>
    method === 'GET' ? jsonResponse(toOrderAnswer('F', { total: 19900, legs })) : Promise.reject(new TypeError('Lost')),
  );
  const { initiateBookingContext, changeAccommodation, changePriceConfiguration, updateLegAddons } = booking.operations;
  initiateBookingContext(toBooking('F'));
  expect(await changeAccommodation('segment', 'leg', 'COMFORT')).toBeDefined();
  expect(await changePriceConfiguration('segment', { id: 'ticket' })).toBeDefined();
  expect(await updateLegAddons('segment', 'leg', [luggage])).toBeDefined();
  expect(booking.onFailure).not.toHaveBeenCalled();
  expect(await changeAccommodation('segment', 'leg', 'SEAT')).toBeUndefined();
  expect(await changePriceConfiguration('segment', { id: 'other' })).toBeUndefined();
  expect(await updateLegAddons('segment', 'leg', [])).toBeUndefined();
  expect(booking.onFailure).toHaveBeenCalledTimes(3);
  expect([booking.type(), booking.total()]).toEqual(['success', 19900]);
});

test('an order counts as being changed until it is known whether a seat map may open', async () => {
  const asked = Promise.withResolvers<Response>();
  const booking = begin(() => asked.promise);
  booking.operations.initiateBookingContext(toBooking('G'));
  keepOrder(toJourneyOrder(toBooking('G'))); // its payment is still open
  const mayChange = booking.operations.mayChangeBooking();
  await settle();
  expect(booking.type()).toBe('updating-booking');
  asked.resolve(jsonResponse({ status: 'NEW' }));
  expect([await mayChange, booking.type()]).toEqual([true, 'success']);
  markOrderDone('G');
});

test('leaving cancels the order once and ignores later answers', async () => {
  const booking = begin(({ method }) => jsonResponse({}, method === 'DELETE' ? 200 : 500));
  booking.operations.initiateBookingContext(toBooking('C'));
  const change = booking.operations.bookItinerary();
  booking.operations.leaveBooking();
  booking.operations.leaveBooking();
  expect(await change).toBeUndefined();
  expect(await booking.operations.bookItinerary()).toBeUndefined();
  await settle();
  expect(booking.onFailure).not.toHaveBeenCalled();
  expect(booking.calls()).toEqual(['DELETE C']);
  // The next order takes the place of one that is still open.
  booking.operations.initiateBookingContext(toBooking('D'));
  booking.operations.initiateBookingContext(toBooking('E'));
  await settle();
  expect(booking.calls()).toEqual(['DELETE C', 'DELETE D']);
});
