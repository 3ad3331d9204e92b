import { Box } from '../../../../design-system/Box';
import { FieldWithError } from '../../../../design-system/FieldWithError';
import { Input } from '../../../../design-system/Input';
import { Text } from '../../../../design-system/Text';
import { contactTexts } from '../../contactTexts';
import { bookingTexts } from '../bookingTexts';
import { stringHasAtLeastTwoWords, type TravellerInfo } from './contactEntries';

interface TravellerInfoInputsProps {
  travellers: TravellerInfo[];
  onUpdateTraveller: (traveller: TravellerInfo, fullName: string) => void;
  setNameIsInvalidForTraveller: (traveller: TravellerInfo, nameIsInvalid: boolean) => void;
}

/** A name for each traveller. */
export const TravellerInfoInputs = (props: TravellerInfoInputsProps) => (
  <Box marginBottom={4} gap={2}>
    <Text variant="md" fontWeight="bold" accessibilityRole="header">
      {bookingTexts('name_of_traveller')}
    </Text>
    {props.travellers.map((traveller) => (
      <TravellerInfoInput key={traveller.id} traveller={traveller} {...props} />
    ))}
  </Box>
);

/** A name is checked as soon as the field is left, whatever the seller needs. */
function TravellerInfoInput({
  travellers,
  traveller,
  onUpdateTraveller,
  setNameIsInvalidForTraveller,
}: TravellerInfoInputsProps & { traveller: TravellerInfo }) {
  const { categoryName, fullName = '', nameIsInvalid } = traveller;
  const isAlone = travellers.length === 1;
  const label = contactTexts('contact_information_name');
  const error = nameIsInvalid ? contactTexts('contact_information_invalid_name') : undefined;
  return (
    <Box>
      {isAlone || !categoryName ? null : (
        <Text variant="sm" marginBottom={1}>
          {categoryName}
        </Text>
      )}
      <FieldWithError error={error} errorProps={{ color: 'red.600', marginTop: 1 }}>
        <Input
          label={label}
          value={fullName}
          onChange={(name) => onUpdateTraveller(traveller, name)}
          onBlur={() => setNameIsInvalidForTraveller(traveller, !stringHasAtLeastTwoWords(fullName))}
          isInvalid={error !== undefined}
          autoComplete={isAlone ? 'name' : 'off'}
          autoCorrect={false}
          spellCheck={false}
          accessibilityLabel={isAlone || !categoryName ? label : `${categoryName}, ${label}`}
        />
      </FieldWithError>
    </Box>
  );
}
