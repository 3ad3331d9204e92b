/*
 * Draws a round-cornered floating back arrow whose screen reader label comes from the shared
 * button texts, and leaves the action and the placement to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FloatingButton } from '../../../components/buttons/FloatingButton';
import { buttonTexts } from '../../../design-system/designSystemTexts';
import { ArrowLeftFill24Icon } from '../../../design-system/icons';

interface SelectorBackButtonProps {
  onPress: () => void;
  /**
   * Passed on as it is; without it, FloatingButton gets undefined and decides on the placement
   * itself.
   */
  positionStyle?: StyleProp<ViewStyle>;
}

export const SelectorBackButton = ({ onPress, positionStyle }: SelectorBackButtonProps) => (
  <FloatingButton
    onPress={onPress}
    accessibilityLabel={buttonTexts('back_button')}
    positionStyle={positionStyle}
    style={{ borderRadius: 20 }}
    icon={<ArrowLeftFill24Icon />}
  />
);
