import { lazyScreen } from '../../core/navigation/lazyScreen';

const load = () => import('./passengerScreens');

export const PassengerSelectorStack = lazyScreen(load, 'PassengerSelectorStack');
export const OverviewScreen = lazyScreen(load, 'OverviewScreen');
export const AddEditPassengerScreen = lazyScreen(load, 'AddEditPassengerScreen');
