import { Box } from '../../design-system/Box';
import { Checkbox } from '../../design-system/Checkbox';
import { ShareOutline24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { categoryRow, getCategoryRowStyle } from '../period-purchase/passengers/categoryRowStyles';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface SendToOthersCheckBoxProps {
  sendToOthersCheckboxIsChecked: boolean;
  setSendToOthersCheckbox: (isChecked: boolean) => void;
}

export const SendToOthersCheckBox = ({
  sendToOthersCheckboxIsChecked: isChecked,
  setSendToOthersCheckbox,
}: SendToOthersCheckBoxProps) => (
  <Box {...getCategoryRowStyle(isChecked, isChecked)}>
    <Checkbox
      name="sendToOthers"
      isBoxLast
      isChecked={isChecked}
      onChange={() => setSendToOthersCheckbox(!isChecked)}
      accessibilityLabel={text('buy_ticket_to_another_user')}
    >
      <Box {...categoryRow} minHeight={24} justifyContent="flex-start">
        <ShareOutline24Icon />
        <Text variant="sm" flexShrink={1}>
          {text('buy_ticket_to_another_user')}
        </Text>
      </Box>
    </Checkbox>
  </Box>
);
