import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from '../../components/dialogs/Alert';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { CompletedFeedbackScreen } from './CompletedFeedbackScreen';
import { FeedbackTagsScreen } from './FeedbackTagsScreen';
import { GetFeedbackResponseDecoder } from './form/GetFeedbackResponse';
import { navigateToFeedbackStack } from './form/navigateToFeedbackStack';
import { GiveFeedbackScreen } from './GiveFeedbackScreen';

const tag = (id: string, rating: string, textInput?: { show: boolean; required: boolean }) => ({
  id,
  name: id,
  connectedRatingValues: [rating],
  textInput,
});
const form = {
  header: 'Hva synes du?',
  rating: { type: 'EMOJI', values: ['HAPPY', 'MEH', 'UNHAPPY'] },
  tag: {
    headers: [
      { name: 'Hva likte du?', connectedRatingValue: 'HAPPY' },
      { name: 'Hva gikk galt?', connectedRatingValue: 'UNHAPPY' },
    ],
    values: [
      tag('Søket', 'HAPPY'),
      tag('Annet', 'HAPPY', { show: true, required: false }),
      tag('Klage', 'UNHAPPY', { show: false, required: true }),
    ],
  },
};

test('accepts a form with an unknown face, but not one with an unknown heading', () => {
  const result = GetFeedbackResponseDecoder.decode(form);
  expect(result.isOk && result.value.rating.values).toEqual(['HAPPY', 'UNHAPPY']);
  const headers = [{ name: 'Nja', connectedRatingValue: 'MEH' }];
  expect(GetFeedbackResponseDecoder.decode({ ...form, tag: { ...form.tag, headers } }).isOk).toBe(false);
  expect(GetFeedbackResponseDecoder.decode({ ...form, rating: { type: 'STARS', values: [] } }).isOk).toBe(false);
});

test.each([
  [{ orderId: 'A1' }, 'MultiModalBookingStack', 'multimodal-receipt'],
  [{ orderId: 'A1' }, 'BookingStack', 'receipt'],
  [{}, 'MultiModalBookingStack', 'default'],
  [undefined, 'BookingStack', 'default'],
])('feedback about %j from %s has the origin “%s”', (metaData, name, originId) => {
  const navigation = { navigate: jest.fn(), getParent: () => ({ getState: () => ({ index: 0, routes: [{ name }] }) }) };
  navigateToFeedbackStack(navigation as never, metaData);
  expect(navigation.navigate.mock.calls[0]?.[1]).toMatchObject({ params: { originId, metaData } });
});

test('shows an error if the form can’t be loaded', async () => {
  fakeNetwork(networkFailure);
  await renderInStack({ GiveFeedbackScreen });
  expect(await screen.findByText(/^Vi klarte ikke å hente skjemaet/)).toBeOnTheScreen();
});

const TagsWithAlert = () => (
  <>
    <FeedbackTagsScreen />
    <Alert />
  </>
);
const open = (currentRating: string) =>
  renderInStack(
    { FeedbackTagsScreen: TagsWithAlert, CompletedFeedbackScreen },
    { feedbackResponse: form, currentRating, originId: 'menu' },
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('keeps a complaint that couldn’t be sent, and sends it with the next press', async () => {
  const network = fakeNetwork(networkFailure);
  const { getRouteName } = await open('UNHAPPY');
  expect(screen.queryByRole('button', { name: 'Klage' })).toBeNull();
  const button = screen.getByRole('button', { name: 'Skriv en tekst før du går videre.' });
  expect(button).toBeDisabled();
  await fireEvent.changeText(screen.getByPlaceholderText(/^Fortell oss/), 'Toget var kaldt');
  await press('Send tilbakemelding');
  await fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
  expect(screen.getByDisplayValue('Toget var kaldt')).toBeOnTheScreen();
  network.answer = () => jsonResponse({});
  await press('Send tilbakemelding');
  await waitFor(() => expect(getRouteName()).toBe('CompletedFeedbackScreen'));
  expect(network.requests.at(-1)?.body).toMatchObject({
    rating: { type: 'EMOJI', value: 'UNHAPPY' },
    tags: [{ id: 'Klage' }],
    message: 'Toget var kaldt',
    originId: 'menu',
    userData: { platform: expect.any(String) },
  });
});

test('doesn’t send the text of a deselected tag, but shows it again with the tag', async () => {
  const network = fakeNetwork();
  await open('HAPPY');
  await press('Søket');
  await press('Annet');
  await fireEvent.changeText(screen.getByPlaceholderText(/^Fortell oss/), 'Fint');
  await press('Annet');
  await press('Annet');
  expect(screen.getByDisplayValue('Fint')).toBeOnTheScreen();
  await press('Annet');
  await press('Send tilbakemelding');
  await screen.findByText('Takk for tilbakemeldingen!');
  const { body } = network.requests.at(-1) as { body: object };
  expect(body).toMatchObject({ tags: [{ id: 'Søket' }] });
  expect(body).not.toHaveProperty('message');
});
