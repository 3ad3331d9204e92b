import { SelectList } from '../../../components/fields/SelectList';
import type { Passenger } from '../../../travel/passengers/Passenger';
import {
  commonPassengerCategoryTypes,
  discountPassengerCategoryTypes,
} from '../../../travel/passengers/PassengerCategory';
import { getDescriptionFromCategoryType } from '../../../travel/passengers/passengerTexts';
import { familyAndFriendsTexts } from './familyAndFriendsTexts';

const types = [...discountPassengerCategoryTypes, ...commonPassengerCategoryTypes];

interface PassengerTypePickerProps {
  passenger: Passenger;
  onUpdatePassenger: (passenger: Passenger) => void;
}

export function PassengerTypePicker({ passenger, onUpdatePassenger }: PassengerTypePickerProps) {
  const chosen = passenger.categories[0]?.type;
  const choose = (value: string) => {
    const type = types.find((known) => known === value);
    if (type !== chosen) onUpdatePassenger({ ...passenger, categories: type ? [{ type }] : [] });
  };
  return (
    <SelectList
      value={chosen ?? ''}
      options={types.map((type) => ({ value: type, label: getDescriptionFromCategoryType(type) }))}
      placeholder={familyAndFriendsTexts('choose_traveller_category')}
      doneText={familyAndFriendsTexts('done')}
      onChange={choose}
    />
  );
}
