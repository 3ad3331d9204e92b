import { lazyScreen } from '../../core/navigation/lazyScreen';

export const PassengerSelectorStack = lazyScreen(
  () => import('./selector/PassengerSelectorStack'),
  'PassengerSelectorStack',
);
export const OverviewScreen = lazyScreen(() => import('./saved-travellers/OverviewScreen'), 'OverviewScreen');
export const AddEditPassengerScreen = lazyScreen(
  () => import('./saved-travellers/AddEditPassengerScreen'),
  'AddEditPassengerScreen',
);
