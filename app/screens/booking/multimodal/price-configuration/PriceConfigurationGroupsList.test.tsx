import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { renderWithApp } from '../../../../testing/renderWithApp';
import { BookingContextProvider } from '../../../../travel/orders/BookingContextProvider';
import { PriceConfigurationGroupsList } from './PriceConfigurationGroupsList';
import type { SegmentConfiguration } from './SegmentConfiguration';

const kroner = (value: number) => ({ value: value * 100, currency: 'NOK' });
const toTicket = (id: string, value: number, soldOut = false) => ({
  ...{ id, name: `Billett ${id}`, type: 'ENTUR', soldOut, totalPrice: kroner(value) },
  discountInfos: [{ discountType: 'STEPFARE' }],
});
const priceConfigurations = [toTicket('a', 149), toTicket('b', 199), toTicket('c', 249), toTicket('d', 1, true)];
const groups = [
  { type: 'NON_FLEX', name: 'Lavpris', priceConfigurationIds: ['a'] },
  { name: 'Fleksibel', priceConfigurationIds: ['b', 'c'] },
  { name: 'Sove', priceConfigurationIds: ['d'] },
];

const luggage = { id: '1', name: 'Bagasje', type: 'EXTRA_LUGGAGE', limit: 2, status: 'AVAILABLE' };

const onUpdatePriceConfiguration = jest.fn();
const onUpdateLegAddons = jest.fn();
const navigateToNextSegment = jest.fn();

async function draw(selected: string) {
  const bookingDetails = toOrderAnswer('groups', { legs: [{ id: 'leg', addons: [luggage] }] });
  const segmentOffer = { groups, priceConfigurations };
  const configuration = {
    ...{ onUpdatePriceConfiguration, currentSegmentIndex: 0, currentSegmentFromOffer: segmentOffer },
    ...{ onUpdateLegAddons, navigateToNextSegment },
    bookingState: { type: 'success', bookingDetails },
    singleJourney: bookingDetails.journeys[0],
    itineraryOffer: { connectedSegmentOffers: [], segmentOffers: [segmentOffer] },
    selectedPriceConfiguration: priceConfigurations.find(({ id }) => id === selected),
  } as unknown as SegmentConfiguration;
  await renderWithApp(
    <BookingContextProvider>
      <PriceConfigurationGroupsList {...configuration} />
    </BookingContextProvider>,
  );
}

const press = async (name: string | RegExp, role: 'radio' | 'button' | 'checkbox' = 'radio') =>
  fireEvent.press(await screen.findByRole(role, { name }));

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('pressing a group with one ticket selects the ticket, after a notice that can be turned off', async () => {
  await draw('b');
  await press(/^Lavpris/);
  await screen.findByText('Lavpris gir ikke Stepfare-rabatt');
  expect(onUpdatePriceConfiguration).not.toHaveBeenCalled();
  await press('Ikke vis igjen', 'checkbox');
  await press('Fortsett', 'button');
  await waitFor(() => expect(onUpdatePriceConfiguration).toHaveBeenCalledWith(priceConfigurations[0]));
  await press(/^Lavpris/);
  await waitFor(() => expect(onUpdatePriceConfiguration).toHaveBeenCalledTimes(2));
});

test('a group with several tickets opens a choice; a sold-out group is disabled', async () => {
  await draw('a');
  expect(screen.getByRole('radio', { name: 'Sove, Utsolgt' })).toBeDisabled();
  await press(/^Fleksibel, fra 199/);
  await screen.findByRole('radio', { name: /^Billett: Billett c\. Pris: 249/ });
  expect(onUpdatePriceConfiguration).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Gå videre' })).toBeDisabled();
  screen.getByText('+ 100\u00a0kr');
  await press(/^Billett: Billett c/);
  expect(onUpdatePriceConfiguration).toHaveBeenCalledWith(priceConfigurations[2]);
});

test('closes the sheet if the chosen ticket can’t be saved', async () => {
  onUpdatePriceConfiguration.mockResolvedValue(undefined);
  await draw('a');
  await press(/^Fleksibel, fra 199/);
  await press(/^Billett: Billett c/);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Gå videre' })).toBeNull());
});

test.each([
  ['goes on', 'stays open', 1],
  ['goes nowhere', 'was closed meanwhile', 0],
])('after saving add-ons, the purchase %s if the sheet %s', async (_name, state, count) => {
  let answer = () => {};
  onUpdateLegAddons.mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({});
    }),
  );
  await draw('b');
  await press(/^Fleksibel, fra 199/);
  await press('Gå videre', 'button');
  await press('Legg til en, Bagasje', 'button');
  await press('Gå videre', 'button');
  if (state !== 'stays open') await press('Lukk', 'button');
  await act(async () => {
    answer();
    await new Promise((resolve) => {
      setTimeout(resolve, 600);
    });
  });
  expect(onUpdateLegAddons).toHaveBeenCalledTimes(1);
  expect(navigateToNextSegment).toHaveBeenCalledTimes(count);
});
