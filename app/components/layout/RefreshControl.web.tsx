import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, type RefreshControlProps, View } from 'react-native';
import { ColorSpinner } from '../../design-system/Spinners';
import { colors } from '../colors';

/** Distance to pull before it refreshes, in dp. The spinner stops at half of it. */
const ENOUGH = 120;
const SPINNER_SIZE = 40;

/** The framework passes on the browser's own touch events. */
const getY = (event: GestureResponderEvent): number => (event as unknown as TouchEvent).touches[0]?.clientY ?? 0;
const isScrolledToTop = (event: GestureResponderEvent): boolean =>
  ((event.currentTarget as unknown as Element).firstElementChild?.scrollTop ?? 0) <= 0;

/** Pull to refresh in browsers, where the framework's own does nothing. The scroll view is its child. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  children,
  style,
}: RefreshControlProps & { children?: ReactNode }) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  const end = () => {
    if (pulled >= ENOUGH && !refreshing) onRefresh?.();
    start.current = undefined;
    setPulled(0);
  };
  const offset = refreshing ? ENOUGH / 2 : Math.min(pulled, ENOUGH) / 2;
  return (
    <View
      style={[style, { overflow: 'hidden' }]}
      onTouchStart={(event) => {
        start.current = enabled && isScrolledToTop(event) ? getY(event) : undefined;
      }}
      onTouchMove={(event) => {
        if (start.current !== undefined) setPulled(Math.max(0, getY(event) - start.current));
      }}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {children}
      {offset > 0 ? (
        <View
          pointerEvents="none"
          style={{
            position: 'absolute',
            top: progressViewOffset + offset - SPINNER_SIZE,
            alignSelf: 'center',
            width: SPINNER_SIZE,
            height: SPINNER_SIZE,
            borderRadius: SPINNER_SIZE / 2,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: colors.white,
            boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
          }}
        >
          <ColorSpinner height={24} width={24} />
        </View>
      ) : null}
    </View>
  );
}
