import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { LinkOutOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { links } from '../../../platform/links';
import { paymentEvents } from '../methods/paymentEvents';
import { purchaseConditionsTexts } from './purchaseConditionsTexts';

/** Says that buying accepts the conditions, and opens them outside the app. */
export function ConditionsLink({ url, style }: { url: string; style?: StyleProp<ViewStyle> }) {
  const openConditions = () => {
    links.open(url).catch(() => {});
    paymentEvents.PAYMENT_DRAWER_CONDITIONS_CLICK();
  };
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={`${purchaseConditionsTexts('conditions_info')} ${purchaseConditionsTexts('conditions_link')}`}
      onPress={openConditions}
      hitSlop={12}
      feedback="dim"
      style={style}
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center">
        <Text variant="xs" textAlign="center">
          {purchaseConditionsTexts('conditions_info')}{' '}
        </Text>
        <Box flexDirection="row" alignItems="center" gap={0.5}>
          <Text variant="xs" flexShrink={1} fontWeight="bold" textDecorationLine="underline">
            {purchaseConditionsTexts('conditions_link')}.
          </Text>
          <LinkOutOutline18Icon />
        </Box>
      </Box>
    </PressArea>
  );
}
