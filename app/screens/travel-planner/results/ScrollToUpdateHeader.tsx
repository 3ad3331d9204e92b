import { Animated } from 'react-native';
import { DropdownDownFill24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { searchResultTexts } from './searchResultTexts';

const PULLED = 100;

/** Grows from the top of the list while the traveller pulls it down. */
export function ScrollToUpdateHeader({ scrollAnimationValue }: { scrollAnimationValue: Animated.Value }) {
  const follow = (outputRange: [pulled: number, atRest: number]) =>
    scrollAnimationValue.interpolate({ inputRange: [-PULLED, 0], outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      aria-hidden
      style={{
        width: '100%',
        alignItems: 'center',
        justifyContent: 'center',
        overflow: 'hidden',
        height: follow([PULLED, 0]),
        marginTop: follow([-PULLED, 0]),
        opacity: follow([1, -0.5]),
      }}
    >
      <Text variant="sm">{searchResultTexts('drag_to_refresh')}</Text>
      <DropdownDownFill24Icon />
    </Animated.View>
  );
}
