import { act } from '@testing-library/react-native';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { deleteUnpaidOrder } from '../../travel/orders/keptOrders';
import { useLeaveReplacedPurchase } from './useLeaveReplacedPurchase';

const Journey = () => null;
const Purchase = () => {
  useLeaveReplacedPurchase('N1');
  return null;
};

test('leaves the purchase if its order was deleted while another screen was open', async () => {
  fakeNetwork();
  const { navigation, getRouteName } = await renderInStack({ Journey, Purchase, Other: Journey });
  const lookElsewhere = async (doThere: () => void = () => {}) => {
    await act(async () => navigation.navigate('Other'));
    doThere();
    await act(async () => navigation.goBack());
    return getRouteName();
  };
  await act(async () => navigation.navigate('Purchase'));
  expect(await lookElsewhere()).toBe('Purchase');
  expect(await lookElsewhere(() => deleteUnpaidOrder('N1'))).toBe('Journey');
});
