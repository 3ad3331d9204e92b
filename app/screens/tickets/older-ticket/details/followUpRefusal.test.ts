import type { Navigation } from '../../../../core/navigation/useNavigation';
import { handleRenewPeriodTicketFromOldApiDialogConfirmation } from './followUpRefusal';

test('opens the purchase of a new ticket if an old one can’t be renewed', () => {
  const navigate = jest.fn();
  const navigation = { navigate } as unknown as Navigation;
  const reset = jest.fn();
  handleRenewPeriodTicketFromOldApiDialogConfirmation(navigation, 'oldApiTicket', reset);
  handleRenewPeriodTicketFromOldApiDialogConfirmation(navigation, undefined, reset);
  expect(navigate.mock.calls).toEqual([['OperatorSelectionScreen']]);
  expect(reset).toHaveBeenCalledTimes(2);
});
