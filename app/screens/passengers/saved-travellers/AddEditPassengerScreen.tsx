import moment from 'moment-timezone';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { DialogBoxWithTwoButtons } from '../../../components/DialogBoxWithTwoButtons';
import { useAlertState } from '../../../components/useAlertState';
import { useDisclosure } from '../../../components/useDisclosure';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ChoiceChip } from '../../../design-system/ChoiceChip';
import { Input } from '../../../design-system/Input';
import { DeleteOutline24Icon } from '../../../design-system/icons';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { Text } from '../../../design-system/Text';
import { randomUuid } from '../../../platform/randomUuid';
import { getEarliestBirthdate } from '../../user-account/profile/birthdate';
import { DateInputField } from '../../user-account/profile/DateInputField';
import type { Passenger } from '../passenger/Passenger';
import {
  commonPassengerCategoryTypes,
  DiscountPassengerCategoryType,
  discountPassengerCategoryTypes,
} from '../passenger/PassengerCategory';
import { getPassengerInputErrorType } from '../passenger/passengerRules';
import { getDescriptionFromCategoryType } from '../passenger/passengerTexts';
import { useLoadFavoritePassengers } from '../planner-passengers/favoritePassengers';
import { useUpdateTravelPlannerPassengers } from '../planner-passengers/useTravelPlannerPassengers';
import { passengerSelectorTexts } from '../selector/passengerSelectorTexts';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';
import {
  addTraveller,
  deleteTraveller,
  getCreateTravellerRequestFromPassenger,
  updateTraveller,
} from './travellersApi';

/** Somebody who may travel at the senior rate whatever the age needs no birth date. */
const passengerHasBirthdate = ({ birthdate, categories: [category] }: Passenger): boolean =>
  Boolean(birthdate) ||
  (category?.type === DiscountPassengerCategoryType.SeniorCitizen && category.hasDiscountCard === true);

const canBeSaved = (passenger: Passenger): boolean =>
  getPassengerInputErrorType(passenger) === undefined &&
  Boolean(passenger.displayName) &&
  passengerHasBirthdate(passenger);

/** The backend first, then the planner's passengers and the list: a failure changes nothing. */
function useSavedTraveller(known: Passenger | undefined) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const reload = useLoadFavoritePassengers();
  const { addPassenger, deletePassenger, replacePassenger } = useUpdateTravelPlannerPassengers();
  const [isBusy, setIsBusy] = useState(false);
  const run = async (change: () => Promise<void>, errorText: string) => {
    setIsBusy(true);
    try {
      await change();
      reload();
      navigation.goBack();
    } catch {
      showAlert({ defaultText: errorText });
    } finally {
      setIsBusy(false);
    }
  };
  const save = (passenger: Passenger) =>
    run(async () => {
      const request = getCreateTravellerRequestFromPassenger(passenger);
      if (known) replacePassenger(known.id, await updateTraveller(Number(known.id), request));
      else addPassenger(await addTraveller(request));
    }, text('failed_to_add'));
  const remove = (passenger: Passenger) =>
    run(async () => {
      await deleteTraveller(Number(passenger.id));
      deletePassenger(passenger);
    }, text('failed_to_delete'));
  return { isBusy, save, remove };
}

export function AddEditPassengerScreen() {
  const { passenger: known } = useRouteParams<{ passenger?: Passenger }>();
  const [passenger, setPassenger] = useState<Passenger>(() => known ?? { id: randomUuid(), categories: [] });
  const { isBusy, save, remove } = useSavedTraveller(known);
  const datePicker = useDisclosure();
  const question = useDisclosure();
  const { displayName = '', birthdate } = passenger;
  return (
    <SafeAreaBox safeEdges={['bottom', 'left', 'right']} backgroundColor="white" height="100%">
      <ScrollView keyboardShouldPersistTaps="handled">
        <Box padding={3} gap={2}>
          <Text variant="md" fontWeight="bold" accessibilityRole="header">
            {text('name_and_birthdate')}
          </Text>
          <Input
            label={text('name')}
            accessibilityLabel={text('add_name')}
            value={displayName}
            onChange={(name) => setPassenger({ ...passenger, displayName: name })}
          />
          <DateInputField
            label={text('name_and_birthdate')}
            mode="date"
            isVisible={datePicker.isOpen}
            handleOpenDatePicker={datePicker.onOpen}
            onClose={datePicker.onClose}
            onSubmit={(date) => {
              setPassenger({ ...passenger, birthdate: date.format('YYYY-MM-DD') });
              datePicker.onClose();
            }}
            initialDate={birthdate ? moment(birthdate) : getEarliestBirthdate()}
            minimumDate={getEarliestBirthdate()}
            maximumDate={moment()}
          />
          <CategoryChoice passenger={passenger} onUpdatePassenger={setPassenger} />
          {known && (
            <Button
              variant="tertiary"
              size="md"
              alignSelf="flex-start"
              leftIcon={<DeleteOutline24Icon />}
              accessibilityLabel={`${text('delete')} ${displayName}`}
              onPress={question.onOpen}
            >
              {text('delete')}
            </Button>
          )}
          <Button
            variant="primary"
            size="lg"
            isDisabled={!canBeSaved(passenger)}
            isLoading={isBusy}
            onPress={() => save(passenger)}
          >
            {text('save')}
          </Button>
        </Box>
      </ScrollView>
      <DialogBoxWithTwoButtons
        isVisible={question.isOpen}
        onClose={question.onClose}
        header={`${text('delete')} ${displayName}`}
        text={`${text('do_you_wish_to_delete')} ${displayName} ${text('from_family_and_friends')}`}
        primaryButtonText={text('delete')}
        primaryButtonIsLoading={isBusy}
        onPrimaryButtonPressed={() => remove(passenger)}
        secondaryButtonText={text('cancel')}
        onSecondaryButtonPressed={question.onClose}
      />
    </SafeAreaBox>
  );
}

interface CategoryChoiceProps {
  passenger: Passenger;
  onUpdatePassenger: (passenger: Passenger) => void;
}

function CategoryChoice({ passenger, onUpdatePassenger }: CategoryChoiceProps) {
  const [category] = passenger.categories;
  const isSenior = category?.type === DiscountPassengerCategoryType.SeniorCitizen;
  const setDiscountCard = (hasDiscountCard: boolean) =>
    onUpdatePassenger({
      ...passenger,
      categories: [{ type: DiscountPassengerCategoryType.SeniorCitizen, hasDiscountCard }],
    });
  return (
    <>
      <Text variant="md" fontWeight="bold" accessibilityRole="header">
        {text('choose_traveller_category')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" gap={1}>
        {[...commonPassengerCategoryTypes, ...discountPassengerCategoryTypes].map((type) => (
          <ChoiceChip
            key={type}
            isChecked={category?.type === type}
            onChange={() => onUpdatePassenger({ ...passenger, categories: [{ type }] })}
          >
            {getDescriptionFromCategoryType(type)}
          </ChoiceChip>
        ))}
      </Box>
      {isSenior && (
        <Box flexDirection="row" flexWrap="wrap" gap={1}>
          <ChoiceChip isChecked={!category.hasDiscountCard} onChange={() => setDiscountCard(false)}>
            {passengerSelectorTexts('because_of_age')}
          </ChoiceChip>
          <ChoiceChip isChecked={category.hasDiscountCard === true} onChange={() => setDiscountCard(true)}>
            {passengerSelectorTexts('regardless_of_age')}
          </ChoiceChip>
        </Box>
      )}
    </>
  );
}
