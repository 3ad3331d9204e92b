import { act } from '@testing-library/react-native';
import { host } from '../../platform/host';
import { renderInStack } from '../../testing/renderInStack';
import { useFullBrightness } from './screenLife';

const getBrightness = () => host.BrenkNativeBridge.getScreenBrightness();
const Nothing = () => null;
const Ticket = () => {
  useFullBrightness();
  return null;
};

test('the light is full while the ticket is seen, not below a screen that a link has opened', async () => {
  const { navigation } = await renderInStack({ Ticket, Linked: Nothing });
  expect(await getBrightness()).toBe(1);
  await act(() => navigation.navigate('Linked'));
  expect(await getBrightness()).toBe(0.5);
  await act(() => navigation.goBack());
  expect(await getBrightness()).toBe(1);
});
