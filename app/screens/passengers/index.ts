import { notBuilt } from '../../components/notBuilt';
import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useLoadPersonnelTicketRights } from './personnel-rights/personnelTicketRightsFetched';
export const PassengerSelectorStack = lazyScreen(
  () => import('./selector/PassengerSelectorStack'),
  'PassengerSelectorStack',
);
export const OverviewScreen = notBuilt('OverviewScreen');
export const AddEditPassengerScreen = notBuilt('AddEditPassengerScreen');
