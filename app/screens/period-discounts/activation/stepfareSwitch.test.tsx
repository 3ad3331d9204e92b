import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { StepfareActivationInfoContainer } from './StepfareActivationInfoContainer';
import { isStepfareSwitchSaved, useStartNewStepfare } from './stepfareStart';

const order = { id: 'N1', order: { orderId: 'D1' }, stepfareBookingDetails: null } as BookingDetails;

const Summary = () => <StepfareActivationInfoContainer bookingDetails={order} {...useStartNewStepfare(order.id)} />;
const getSwitch = () => screen.getByRole('switch');

test('two quick presses are one; payment waits; a step back and forward keeps the choice; a failure undoes it', async () => {
  const answers: ((response: Response) => void)[] = [];
  const network = fakeNetwork(() => new Promise((resolve) => answers.push(resolve)));
  const { unmount } = await renderWithApp(<Summary />);
  await fireEvent.press(getSwitch());
  await fireEvent.press(getSwitch());
  await act(settle);
  expect(network.requests.map(({ body }) => body)).toEqual([{ activateLadderfare: true }]);
  const saved = isStepfareSwitchSaved();
  await act(async () => answers[0]?.(jsonResponse({})));
  expect(await saved).toBe(true);

  await unmount();
  await renderWithApp(<Summary />);
  expect(getSwitch()).toBeChecked();
  await fireEvent.press(getSwitch());
  await act(settle);
  expect(getSwitch()).not.toBeChecked();
  const failed = isStepfareSwitchSaved();
  await act(async () => answers[1]?.(jsonResponse({}, 500)));
  expect(await failed).toBe(false);
  await act(settle);
  expect(getSwitch()).toBeChecked();
});
