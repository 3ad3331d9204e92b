import type { StyleProp, ViewStyle } from 'react-native';
import { Checkbox } from '../../../design-system/Checkbox';
import { Text } from '../../../design-system/Text';
import { paymentMethodTexts } from '../paymentMethodTexts';
import { paymentEvents } from './paymentEvents';

interface SaveNewCardCheckboxProps {
  isChecked: boolean;
  onPress: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export const SaveNewCardCheckbox = ({ isChecked, onPress, style }: SaveNewCardCheckboxProps) => (
  <Checkbox
    name="newCard"
    isChecked={isChecked}
    onChange={(isNowChecked) => {
      onPress(isNowChecked);
      paymentEvents.SAVE_NEW_CARD_CHECKBOX();
    }}
    accessibilityLabel={paymentMethodTexts('store_new_card')}
    accessibilityLiveRegion="polite"
    style={style}
  >
    <Text variant="sm">{paymentMethodTexts('store_new_card')}</Text>
  </Checkbox>
);
