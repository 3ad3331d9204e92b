import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { StepfareActivationInfoContainer } from './StepfareActivationInfoContainer';
import { isStepfareSwitchSaved, useStartNewStepfare } from './stepfareStart';

const order = { id: 'N1', order: { orderId: 'D1' }, stepfareBookingDetails: null } as BookingDetails;

const Summary = ({ id = order.id }) => (
  <StepfareActivationInfoContainer bookingDetails={{ ...order, id }} {...useStartNewStepfare(id)} />
);
const getSwitch = () => screen.getByRole('switch');

test('the switch ignores a second quick press, keeps its state and is reset if saving fails', async () => {
  const answers: ((response: Response) => void)[] = [];
  const network = fakeNetwork(() => new Promise((resolve) => answers.push(resolve)));
  const { unmount } = await renderWithApp(<Summary />);
  await fireEvent.press(getSwitch());
  await fireEvent.press(getSwitch());
  await act(settle);
  expect(network.requests.map(({ body }) => body)).toEqual([{ activateLadderfare: true }]);
  const saved = isStepfareSwitchSaved(order.id);
  await act(async () => answers[0]?.(jsonResponse({})));
  expect(await saved).toBe(true);

  await unmount();
  await renderWithApp(<Summary />);
  expect(getSwitch()).toBeChecked();
  await fireEvent.press(getSwitch());
  await act(settle);
  expect(getSwitch()).not.toBeChecked();
  const failed = isStepfareSwitchSaved(order.id);
  await act(async () => answers[1]?.(jsonResponse({}, 500)));
  expect(await failed).toBe(false);
  await act(settle);
  expect(getSwitch()).toBeChecked();
});

test('sends the switch’s state again before payment if an answer was lost', async () => {
  const network = fakeNetwork(networkFailure);
  await renderWithApp(<Summary id="N2" />);
  await fireEvent.press(getSwitch());
  await act(settle);
  expect(getSwitch()).not.toBeChecked();
  network.answer = () => jsonResponse({});
  expect(await isStepfareSwitchSaved('N2')).toBe(true);
  expect(network.requests.map(({ body }) => body)).toEqual([
    { activateLadderfare: true },
    { activateLadderfare: false },
  ]);
  await isStepfareSwitchSaved('N2');
  expect(network.requests).toHaveLength(2);

  network.answer = networkFailure;
  await fireEvent.press(getSwitch());
  await act(settle);
  network.answer = () => jsonResponse({});
  await fireEvent.press(getSwitch());
  await act(settle);
  expect(await isStepfareSwitchSaved('N2')).toBe(true);
  expect(network.requests.at(-1)?.body).toEqual({ activateLadderfare: true });
});
