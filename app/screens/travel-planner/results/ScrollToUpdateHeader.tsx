import { Animated, View } from 'react-native';
import { DropdownDownFill24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { searchResultTexts } from './searchResultTexts';

const PULLED = 100;

/**
 * Appears at the top of the list while the traveller pulls it down. The box moves and clips its content, and the content
 * moves half as far, which keeps it centred in the visible part.
 */
export function ScrollToUpdateHeader({ scrollAnimationValue }: { scrollAnimationValue: Animated.Value }) {
  const follow = (outputRange: [pulled: number, atRest: number]) =>
    scrollAnimationValue.interpolate({ inputRange: [-PULLED, 0], outputRange, extrapolate: 'clamp' });
  return (
    <View
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      aria-hidden
      style={{ position: 'absolute', top: -PULLED, width: '100%', height: PULLED, overflow: 'hidden' }}
    >
      <Animated.View
        style={{
          top: PULLED,
          height: PULLED,
          overflow: 'hidden',
          opacity: follow([1, -0.5]),
          transform: [{ translateY: follow([-PULLED, 0]) }],
        }}
      >
        <Animated.View
          style={{
            top: -PULLED / 2,
            height: PULLED,
            alignItems: 'center',
            justifyContent: 'center',
            transform: [{ translateY: follow([PULLED / 2, 0]) }],
          }}
        >
          <Text variant="sm">{searchResultTexts('drag_to_refresh')}</Text>
          <DropdownDownFill24Icon />
        </Animated.View>
      </Animated.View>
    </View>
  );
}
