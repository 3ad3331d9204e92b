import { Page } from '../../../components/layout/Page';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { SavedPassengersList } from './SavedPassengersList';

/** The people whom the traveller often travels with. */
export function OverviewScreen() {
  const navigation = useNavigation();
  const open = (passenger?: Passenger) =>
    navigation.navigate(MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN, passenger && { passenger });
  return (
    <Page>
      <SavedPassengersList onEditPassenger={open} navigateToAddEditPassengerScreen={() => open()} />
    </Page>
  );
}
