import { urlPath } from './urlPath';

test('encodes a value so that it stays one part of the path, and rejects “..”', () => {
  expect(urlPath`${'http://a/user'}/users/${7}/pickupcode/${'../../8/trips?x#y'}`).toBe(
    'http://a/user/users/7/pickupcode/..%2F..%2F8%2Ftrips%3Fx%23y',
  );
  expect(() => urlPath`${'http://a'}/users/${'..'}/trips`).toThrow();
});
