// One piece of code to load: what two pieces share would load with the app itself.
export { AddEditPassengerScreen } from './saved-travellers/AddEditPassengerScreen';
export { OverviewScreen } from './saved-travellers/OverviewScreen';
export { PassengerSelectorStack } from './selector/PassengerSelectorStack';
