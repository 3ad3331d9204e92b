/*
 * Shows a name field for each traveller and leaves storing the names to the caller. Typed text and
 * the result of the validation are reported with the traveller they belong to, and come back as
 * fullName and nameIsInvalid in the next travellers. The layout depends on whether there is one
 * traveller or several.
 */
import { InputFieldWithValidation } from '../../../../components/fields/FramedInput';
import { Box } from '../../../../design-system/Box';
import type { InputProps } from '../../../../design-system/Input';
import { Text } from '../../../../design-system/Text';
import { ContactField } from '../../../contact-data/ContactField';
import { contactTexts } from '../../../contact-data/contactTexts';
import { stringHasAtLeastTwoWords } from '../../contact/contactOfOrder';
import { bookingTexts } from '../bookingTexts';
import type { TravellerInfo } from './contactEntries';

interface TravellerInfoInputsProps {
  travellers: TravellerInfo[];
  /** The ref for the name of the traveller with this ID. */
  getRef: (id: string) => InputProps['ref'];
  /**
   * Called on each change with the whole text as typed, blanks included.
   */
  onUpdateTraveller: (traveller: TravellerInfo, fullName: string) => void;
  /**
   * Called when the field loses focus, with true for fewer than two words and false otherwise, so
   * a corrected name also clears its error.
   */
  setNameIsInvalidForTraveller: (traveller: TravellerInfo, nameIsInvalid: boolean) => void;
}

export const TravellerInfoInputs = (props: TravellerInfoInputsProps) => (
  <ContactField heading={bookingTexts('name_of_traveller')}>
    {props.travellers.map((traveller) => (
      <TravellerInfoInput key={traveller.id} traveller={traveller} {...props} />
    ))}
  </ContactField>
);

/** Validates the name as soon as the field loses focus, even if the seller doesn't need it. */
function TravellerInfoInput({
  travellers,
  traveller,
  getRef,
  onUpdateTraveller,
  setNameIsInvalidForTraveller,
}: TravellerInfoInputsProps & { traveller: TravellerInfo }) {
  const { categoryName, fullName = '', nameIsInvalid } = traveller;
  // With several travellers, the category tells the fields apart on screen and for screen readers.
  // Autofill is then off, since it would suggest the same person for everyone.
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
      <InputFieldWithValidation
        ref={getRef(traveller.id)}
        label={label}
        value={fullName}
        onChange={(name) => onUpdateTraveller(traveller, name)}
        onBlur={() => setNameIsInvalidForTraveller(traveller, !stringHasAtLeastTwoWords(fullName))}
        errorMessage={error}
        autoComplete={isAlone ? 'name' : 'off'}
        autoCapitalize="words"
        accessibilityLabel={isAlone || !categoryName ? label : `${categoryName}, ${label}`}
      />
    </Box>
  );
}
