import { useState } from 'react';
import { WhyDisabled } from '../../../components/buttons/WhyDisabled';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { FramedInput } from '../../../components/fields/FramedInput';
import { Page } from '../../../components/layout/Page';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { IconButton } from '../../../design-system/IconButton';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { randomUuid } from '../../../platform/randomUuid';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { DiscountPassengerCategoryType } from '../../../travel/passengers/PassengerCategory';
import { getPassengerInputErrorType } from '../../../travel/passengers/passengerRules';
import { AgeInfoModal } from '../selector/categories/AgeInfoModal';
import { AgeInput } from '../selector/categories/AgeInput';
import { AddEditSeniorInput } from './AddEditSeniorInput';
import { DeleteTravellerButton } from './DeleteTravellerButton';
import { familyAndFriendsTexts as text } from './familyAndFriendsTexts';
import { PassengerCategoryInformationModal } from './PassengerCategoryInformationModal';
import { PassengerTypePicker } from './PassengerTypePicker';
import { useSavedTraveller } from './useSavedTraveller';

/** Travellers with the senior rate regardless of age need no birth date. */
const passengerHasBirthdate = ({ birthdate, categories: [category] }: Passenger): boolean =>
  Boolean(birthdate) ||
  (category?.type === DiscountPassengerCategoryType.SeniorCitizen && category.hasDiscountCard === true);

const getMissing = (passenger: Passenger): string[] => [
  ...(passenger.displayName ? [] : [text('missing_name')]),
  ...(passengerHasBirthdate(passenger) ? [] : [text('missing_birthdate')]),
  ...(passenger.categories.length > 0 ? [] : [text('missing_category')]),
];

export function AddEditPassengerScreen() {
  const { passenger: known } = useRouteParams<{ passenger?: Passenger }>();
  const [passenger, setPassenger] = useState<Passenger>(() => known ?? { id: randomUuid(), categories: [] });
  const { isBusy, add, update, remove } = useSavedTraveller();
  const ageInformation = useDisclosure();
  const categoryInformation = useDisclosure();
  const [category] = passenger.categories;
  const missing = getMissing(passenger);
  return (
    <>
      <Page
        isBusy={isBusy}
        padding={3}
        isFooterLoose
        footer={
          <>
            <WhyDisabled>{missing.length > 0 ? text('missing')(missing.join(', ')) : undefined}</WhyDisabled>
            <Button
              variant="primary"
              size="lg"
              isDisabled={missing.length > 0 || getPassengerInputErrorType(passenger) !== undefined}
              isLoading={isBusy}
              onPress={() => (known ? update(passenger) : add(passenger))}
            >
              {text('save')}
            </Button>
          </>
        }
      >
        <SectionHeaderWithInfo text={text('name_and_birthdate')} onPress={ageInformation.onOpen} />
        <PassengerNameInput passenger={passenger} onUpdatePassenger={setPassenger} />
        <PassengerAgeInput passenger={passenger} onUpdatePassenger={setPassenger} />
        <SectionHeaderWithInfo text={text('choose_traveller_category')} onPress={categoryInformation.onOpen} />
        <PassengerTypePicker passenger={passenger} onUpdatePassenger={setPassenger} />
        {category?.type === DiscountPassengerCategoryType.SeniorCitizen ? (
          <AddEditSeniorInput currentPassenger={passenger} category={category} setCurrentPassenger={setPassenger} />
        ) : null}
        {known ? (
          <DeleteTravellerButton name={passenger.displayName} isBusy={isBusy} onDelete={() => remove(known)} />
        ) : null}
      </Page>
      <AgeInfoModal isVisible={ageInformation.isOpen} onClose={ageInformation.onClose} />
      <PassengerCategoryInformationModal isVisible={categoryInformation.isOpen} onClose={categoryInformation.onClose} />
    </>
  );
}

const SectionHeaderWithInfo = ({ text: header, onPress }: { text: string; onPress: () => void }) => (
  <Box flexDirection="row" alignItems="center" gap={1} marginBottom={1}>
    <Text variant="md" fontWeight="bold" flexShrink={1} accessibilityRole="header">
      {header}
    </Text>
    <IconButton
      variant="ghost"
      size="xs"
      icon={<InformationOutline24Icon color="ocean" />}
      accessibilityLabel={`${text('more_information')}: ${header}`}
      onPress={onPress}
    />
  </Box>
);

interface PassengerInputProps {
  passenger: Passenger;
  onUpdatePassenger: (passenger: Passenger) => void;
}

const PassengerNameInput = ({ passenger, onUpdatePassenger }: PassengerInputProps) => (
  <FramedInput
    label={text('name')}
    accessibilityLabel={text('add_name')}
    value={passenger.displayName}
    onChange={(displayName) => onUpdatePassenger({ ...passenger, displayName })}
    autoCapitalize="words"
    returnKeyType="done"
    marginBottom={2}
  />
);

/** Asks for a birth date instead of an age, because saved travellers grow older. */
const PassengerAgeInput = (props: PassengerInputProps) => (
  <Box marginBottom={3}>
    <AgeInput {...props} canShowError={false} onlyAllowBirthdate hideHeadline stretchToFit />
  </Box>
);
