import { payOrConfirm } from './payOrConfirm';

const order = (price: number) => ({ price });

test.each([
  // The price on the screen, that of an order begun earlier, that of the new order, and the expected step.
  [149, undefined, 149, 'openCheckout'],
  [149, undefined, 199, 'showNewPrice'],
  [149, undefined, 0, 'showNewPrice'],
  [0, undefined, 0, 'confirm'],
  [0, 0, undefined, 'confirm'],
  [199, 149, undefined, 'openCheckout'],
  [149, undefined, undefined, undefined],
])('shown price %s kr, begun order %s, new order %s: %s', async (shownPrice, begun, ordered, expected) => {
  const reached: string[] = [];
  const reach = (name: string) => async () => void reached.push(name);
  const prepare = jest.fn(async () => (ordered === undefined ? undefined : order(ordered)));
  await payOrConfirm<{ price: number }>({
    shownPrice,
    getPrice: ({ price }) => price,
    findBegun: async () => (begun === undefined ? undefined : order(begun)),
    prepare,
    showNewPrice: reach('showNewPrice'),
    confirm: reach('confirm'),
    openCheckout: reach('openCheckout'),
  });
  expect(reached).toEqual(expected ? [expected] : []);
  expect(prepare).toHaveBeenCalledTimes(begun === undefined ? 1 : 0);
});
