import type { Navigation } from '../../../../core/navigation/useNavigation';
import { handleRenewPeriodTicketFromOldApiDialogConfirmation } from './followUpRefusal';

test('whoever can’t renew an old ticket is led to a new one', () => {
  const navigate = jest.fn();
  const navigation = { navigate } as unknown as Navigation;
  const reset = jest.fn();
  handleRenewPeriodTicketFromOldApiDialogConfirmation(navigation, 'oldApiTicket', reset);
  handleRenewPeriodTicketFromOldApiDialogConfirmation(navigation, undefined, reset);
  expect(navigate.mock.calls).toEqual([['OperatorSelectionScreen']]);
  expect(reset).toHaveBeenCalledTimes(2);
});
