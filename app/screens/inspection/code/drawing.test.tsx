import { fireEvent } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { validation } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import {
  emptyTicketValidationDataDatabase,
  writeValidationDataToDatabase,
} from '../../../travel/trips/on-this-phone/validationDataTable';
import type { TicketValidation } from '../../../travel/trips/trip';
import { TicketInspectionItem } from '../TicketInspectionItem';

const record = (more: object) => ({
  ticketId: '900123',
  validationDataValidDate: moment().subtract(240, 'minutes').format('YYYY-MM-DD'),
  ...more,
});
const show = () =>
  renderWithApp(
    <TicketInspectionItem
      ticketValidation={validation() as TicketValidation}
      onClose={() => {}}
      accessibilityLabel=""
    />,
  );

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  setLanguage('no');
  return emptyTicketValidationDataDatabase();
});

test('a stored code that can’t be drawn can be loaded again', async () => {
  const network = fakeNetwork(() => jsonResponse([record({ qrCode: btoa('code') })]));
  await writeValidationDataToDatabase([record({ qrCode: '%%' })]);
  const { findByText, findByLabelText, queryByLabelText } = await show();
  const retry = await findByText('Prøv på nytt');
  expect(queryByLabelText('Billettkontroll')).toBeNull();
  expect(network.requests).toEqual([]);
  await fireEvent.press(retry);
  await findByLabelText('Billettkontroll');
});

test.each([
  ['gives way to the code', { qrCode: 'code' }, 'Billettkontroll'],
  ['without a code leaves another try', {}, 'Prøv på nytt'],
])('a picture that can’t be drawn %s', async (_name, more, expected) => {
  fakeNetwork();
  await writeValidationDataToDatabase([record({ validationImage: 'AA', ...more })]);
  const { findByLabelText, findByRole } = await show();
  const picture = await findByLabelText('Dagens bilde');
  await fireEvent(picture.children.at(-1) as never, 'error');
  if (expected === 'Billettkontroll') await findByLabelText(expected);
  else await findByRole('button', { name: expected });
});
