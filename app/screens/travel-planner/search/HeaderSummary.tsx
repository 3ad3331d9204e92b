import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { IconButton } from '../../../design-system/IconButton';
import { FilterOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { fromAtom, journeyStateAtom, toAtom } from '../../../travel/search/searchAtoms';
import { useForcedScrollViewMargin, useScrollAnimationValue } from '../results/scrollValues';
import { HeaderSummaryText } from './HeaderSummaryText';
import { searchFormTexts } from './searchFormTexts';

/** Fades in over the header's title while the search form scrolls away. */
export function HeaderSummary({ onOpenSearchSettings }: { onOpenSearchSettings: () => void }) {
  const { colors } = useTheme();
  const [scroll] = useScrollAnimationValue();
  const [margin] = useForcedScrollViewMargin();
  const top = margin?.top ?? 0;
  const y = scroll?.nativeEvent.contentOffset.y;
  const isInSight = useIsBeyond(y, top / 2) && top > 0;
  const opacity =
    y && top > 0 ? y.interpolate({ inputRange: [top / 2, top], outputRange: [0, 1], extrapolate: 'clamp' }) : 0;
  return (
    <Animated.View
      pointerEvents={isInSight ? 'auto' : 'none'}
      accessibilityElementsHidden={!isInSight}
      importantForAccessibility={isInSight ? 'auto' : 'no-hide-descendants'}
      aria-hidden={!isInSight}
      style={{
        position: 'absolute',
        left: 54,
        right: 12,
        top: 0,
        bottom: 0,
        flexDirection: 'row',
        alignItems: 'center',
        backgroundColor: colors.seaMist,
        opacity,
      }}
    >
      <HeaderSummaryText
        fromSelection={useAtomValue(fromAtom)}
        toSelection={useAtomValue(toAtom)}
        journeyState={useAtomValue(journeyStateAtom)}
      />
      {/* An invisible button must not take the focus. */}
      {isInSight && <FilterButton onPress={onOpenSearchSettings} />}
    </Animated.View>
  );
}

const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    variant="ghost"
    size="sm"
    hitSlop={6}
    icon={<FilterOutline24Icon color="darkTeal" />}
    accessibilityLabel={searchFormTexts('change_travel_choices')}
    onPress={onPress}
  />
);

/** Re-renders only when the value crosses the limit. */
function useIsBeyond(value: Animated.Value | undefined, limit: number): boolean {
  const [isBeyond, setIsBeyond] = useState(false);
  useEffect(() => {
    if (!value) return;
    const compare = (current: number) => setIsBeyond(current > limit);
    value.stopAnimation(compare); // reads the value, as nothing animates it
    const listener = value.addListener(({ value: current }) => compare(current));
    return () => value.removeListener(listener);
  }, [value, limit]);
  return isBeyond;
}
