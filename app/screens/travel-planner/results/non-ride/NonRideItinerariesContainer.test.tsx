import { useRoute } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderInStack } from '../../../../testing/renderInStack';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { NonRideItinerariesContainer } from './NonRideItinerariesContainer';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

const way = (mode: string, minutes: number) =>
  ({ id: mode, legs: [{ mode }], totalDuration: { days: 0, hours: 0, minutes } }) as unknown as ItineraryV2;
const ways = { type: 'success', body: [way('BIKE', 6), way('WALK', 21)] } as const;
const failed = { type: 'error', error: undefined } as const;
const taxi = (more: Partial<TaxiPitchItinerary>) =>
  ({ type: 'success', body: { showTaxiPitch: true, ...more } }) as const;

const Row = () => (
  <NonRideItinerariesContainer {...(useRoute().params as ComponentProps<typeof NonRideItinerariesContainer>)} />
);

test.each([
  ['on foot first, then by bike', ways, taxi({ showTaxiPitch: false }), false, ['21 min', '6 min']],
  ['a taxi by its time', failed, taxi({ estimatedDurationInSeconds: 90, priceFromInOre: 9900 }), false, ['Taxi 2min']],
  ['a taxi by its price', failed, taxi({ priceFromInOre: 12345 }), false, ['123\u00a0kr']],
  ['no second taxi beside that of the list', ways, taxi({}), true, ['21 min', '6 min']],
  ['nothing', failed, failed, false, []],
])('shows other ways to travel: %s', async (_name, state, taxiPitchItinerary, shouldShowTaxiItinerary, expected) => {
  await renderInStack({ Row }, { state, taxiState: { taxiPitchItinerary, shouldShowTaxiItinerary } });
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(expected);
});
