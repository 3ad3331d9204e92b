import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { TaxiRatingContainer } from './TaxiRatingContainer';

const details = { tripId: 'A', companyName: 'Byens Taxi', offerPriceInKroner: 350, finalPriceInKroner: 300 };

function Rating() {
  const [isRatingSuccess, setIsRatingSuccess] = useState(false);
  return (
    <TaxiRatingContainer
      tripId="1"
      openedFromStart={false}
      handleCloseButtonOnPress={() => {}}
      handleOpenAppRating={() => {}}
      {...{ isRatingSuccess, setIsRatingSuccess }}
    />
  );
}

/** Opens the rating. Each request, including the sent rating, gets the next of the `answers`. */
async function open(...answers: (() => Response | Promise<Response>)[]) {
  const network = fakeNetwork(({ url }) =>
    url.includes('rating-tags') ? jsonResponse(['Sen', 'Annet']) : (answers.shift() ?? networkFailure)(),
  );
  await renderWithApp(<Rating />);
  await act(settle);
  return () =>
    network.requests.filter(({ method }) => method === 'POST').map(({ url, body }) => [url.slice(-14), body]);
}

const press = async (name: string | RegExp) => {
  await fireEvent.press(screen.getByLabelText(name));
  await act(settle);
};
const received = () => new Response(null, { status: 204 });

beforeEach(() => setLanguage('no'));

test('sends five stars at once, and again after a failure', async () => {
  const getRatings = await open(() => jsonResponse(details), networkFailure, received);
  screen.getByText(/300.*for turen, .*50.*under makspris\./);
  await press('5 stjerner');
  screen.getByText('Vi fikk ikke bekreftet at vurderingen ble sendt. Prøv igjen.');
  await press(/^5 stjerner/);
  screen.getByText('Takk for tilbakemeldingen');
  expect(getRatings().at(-1)).toEqual(['trips/A/rating', { ratingScore: 5, message: '', tags: [] }]);
});

test('asks for a reason below five stars and sends the typed text even without its tag', async () => {
  const getRatings = await open(() => jsonResponse(details), received);
  await press('2 stjerner');
  await press('Annet.');
  await fireEvent.changeText(screen.getByLabelText('Fortell hva som skjedde'), 'Kaldt');
  await press('Annet. valgt');
  await press('Sen.');
  await press('Send inn tilbakemeldingen');
  expect(getRatings()).toEqual([['trips/A/rating', { ratingScore: 2, message: 'Kaldt', tags: ['Sen'] }]]);
});

test('offers no rating until the ride has been found', async () => {
  const getRatings = await open(networkFailure, () => jsonResponse(details));
  expect(screen.queryByLabelText('Send inn tilbakemeldingen')).toBeNull();
  await fireEvent.press(screen.getByText('Prøv igjen'));
  await act(settle);
  screen.getByLabelText('1 stjerne');
  expect(getRatings()).toEqual([]);
});
