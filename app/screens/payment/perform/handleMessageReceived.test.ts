import { fakeNetwork } from '../../../testing/fakeNetwork';
import { handleMessageReceived } from './handleMessageReceived';

const read = (message: string) =>
  handleMessageReceived<string>(
    message,
    () => 'ok',
    () => 'malformed',
    () => 'cancel',
    (address) => address,
  );

test.each([
  ['OK', 'ok'],
  ['{"responseCode":"OK"}', 'ok'],
  ['{"responseCode":"Cancel"}', 'cancel'],
  ['Cancel', 'cancel'],
  ['ok', 'malformed'],
  ['"OK"', 'malformed'],
  ['null', 'malformed'],
  ['{"responseCode":1}', 'malformed'],
  ['redirect:', 'malformed'],
  ['redirect:javascript:alert(1)', 'malformed'],
  ['redirect:https://pay.example/next?session=1', 'https://pay.example/next?session=1'],
])('reads %s as %s', (message, expected) => expect(read(message)).toBe(expected));

test.each([
  ['redirect:https://pay.example/next?session=1#a', { redirectUrl: 'https://pay.example/next' }],
  ['redirect:bank://start?session=1', { message: 'redirect:bank://start' }],
])('logs an address without the query that may hold a session: %s', async (message, data) => {
  const network = fakeNetwork();
  read(message);
  await network.settle();
  expect(network.logs[0].data).toEqual(data);
});
