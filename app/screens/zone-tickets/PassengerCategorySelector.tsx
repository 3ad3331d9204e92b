import { Counter } from '../../components/fields/Counter';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { ExpandableBox } from '../../design-system/ExpandableBox';
import { Text } from '../../design-system/Text';
import type { ZonePassengerCategory } from '../../travel/period-products/zonePassengers';
import { categoryRow, getCategoryRowStyle } from '../period-purchase/passengers/categoryRowStyles';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface PassengerCategorySelectorProps {
  passengerCategory: ZonePassengerCategory;
  count: number;
  increase: () => void;
  decrease: () => void;
  hideIncreaseButton: boolean;
  /** The row touched last shows more information. */
  isSelected: boolean;
  onPress: () => void;
}

export const PassengerCategorySelector = ({
  passengerCategory: { categoryName, shortDescription },
  count,
  increase,
  decrease,
  hideIncreaseButton,
  isSelected,
  onPress,
}: PassengerCategorySelectorProps) => (
  // Not accessible: the buttons inside do everything, and the row only shows more information.
  <PressArea accessible={false} onPress={onPress} radius="md">
    {() => (
      <Box {...getCategoryRowStyle(isSelected, count > 0)}>
        <Box {...categoryRow}>
          <Text variant="sm" flex={1}>
            {categoryName}
          </Text>
          <Counter
            count={count}
            onDecrease={decrease}
            onIncrease={increase}
            hideIncreaseButton={hideIncreaseButton}
            accessibilityLabelDecrease={`${text('accessibility_label_remove_passenger')} ${categoryName}`}
            accessibilityLabelIncrease={`${text('accessibility_label_add_passenger')} ${categoryName}`}
          />
        </Box>
        {shortDescription ? (
          <ExpandableBox isExpanded={isSelected}>
            <Text variant="xs" paddingTop={0.5}>
              {shortDescription}
            </Text>
          </ExpandableBox>
        ) : null}
      </Box>
    )}
  </PressArea>
);
