import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { appStore } from '../../../core/state/appStore';
import { renderInStack } from '../../../testing/renderInStack';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { activeTripsAtom } from '../../../travel/trips/trips-state/activeTrips';
import { ExpressPurchase } from './ExpressPurchase';

test('offers a season ticket again when it has ended, not after the month that was stored with it', async () => {
  const validTo = moment().subtract(1, 'day').toISOString();
  const bought = { orderId: 'E1', validTo, title: 'Sone 1', description: '30-dagersbillett', saleSystem: 'ENTUR' };
  await AsyncStorage.setItem('purchased-season-tickets', JSON.stringify([bought]));
  const holdUntil = (end: moment.Moment) => {
    const trips = [{ externalReferences: [{ id: 'E1' }], latestValidTo: end.toISOString() } as Trip];
    appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips } });
  };
  holdUntil(moment().subtract(1, 'minute'));
  await renderInStack({ ExpressPurchase });
  await screen.findByRole('button', { name: 'Sone 1. 30-dagersbillett' });
  await act(() => holdUntil(moment().add(1, 'day')));
  expect(screen.queryByRole('button', { name: 'Sone 1. 30-dagersbillett' })).toBeNull();
});
