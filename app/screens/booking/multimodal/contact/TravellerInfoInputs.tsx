import { Box } from '../../../../design-system/Box';
import { FieldWithError } from '../../../../design-system/FieldWithError';
import { Input } from '../../../../design-system/Input';
import { Text } from '../../../../design-system/Text';
import type { TravellerInBooking } from '../../../../travel/orders/orderRecords';
import { contactTexts } from '../../contact-fields/contactTexts';
import { bookingTexts } from '../bookingTexts';

interface TravellerInfoInputsProps {
  travellers: TravellerInBooking[];
  names: Record<string, string>;
  onChangeName: (id: string, name: string) => void;
  onLeaveName: (id: string) => void;
  isInvalid: (id: string) => boolean;
}

/** A name for each traveller. */
export const TravellerInfoInputs = ({ travellers, ...fields }: TravellerInfoInputsProps) => (
  <Box marginBottom={4} gap={2}>
    <Text variant="md" fontWeight="bold" accessibilityRole="header">
      {bookingTexts('name_of_traveller')}
    </Text>
    {travellers.map((traveller) => (
      <TravellerInfoInput key={traveller.id} traveller={traveller} isAlone={travellers.length === 1} {...fields} />
    ))}
  </Box>
);

interface TravellerInfoInputProps extends Omit<TravellerInfoInputsProps, 'travellers'> {
  traveller: TravellerInBooking;
  isAlone: boolean;
}

function TravellerInfoInput({
  traveller: { id, categoryName },
  isAlone,
  names,
  onChangeName,
  onLeaveName,
  isInvalid,
}: TravellerInfoInputProps) {
  const label = contactTexts('contact_information_name');
  const error = isInvalid(id) ? contactTexts('contact_information_invalid_name') : undefined;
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
          value={names[id]}
          onChange={(name) => onChangeName(id, name)}
          onBlur={() => onLeaveName(id)}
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
