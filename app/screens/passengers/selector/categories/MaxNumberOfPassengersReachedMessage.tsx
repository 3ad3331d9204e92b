import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { groupTravelContacts } from '../../../../platform/buildSettings';
import { passengerSelectorTexts } from '../passengerSelectorTexts';

export function MaxNumberOfPassengersReachedMessage() {
  const { email, busUrl } = groupTravelContacts[useIsAppRegionSweden() ? 'sweden' : 'norway'];
  return (
    <StaticAlert variant="info">
      {passengerSelectorTexts('max_number_of_passengers_selected_info')(email, busUrl)}
    </StaticAlert>
  );
}
