import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
import { notePress } from '../../platform/keepFocus';
import { useTheme } from '../OrbelProvider';
import type { Theme } from '../theme';
import { getPressTraits } from './getPressTraits';
import { isSecondTap } from './isSecondTap';
import { TouchMargin } from './TouchMargin';
import { useKeptFocus } from './useKeptFocus';

type PressAreaProps = Omit<PressableProps, 'children' | 'disabled' | 'hitSlop' | 'onPress' | 'style'> & {
  children?: ReactNode | ((isPressed: boolean) => ReactNode);
  onPress?: (() => void) | undefined;
  isDisabled?: boolean | undefined;
  /** Extra touch margin on all four sides, in dp. */
  hitSlop?: number | undefined;
  /** What the area itself shows while a finger is down; most components draw their own pressed look. */
  feedback?: 'none' | 'dim' | 'ripple';
  rippleColor?: string;
  /** The corners of what lies inside, for the focus ring and the ripple. */
  radius?: keyof Theme['borderRadii'];
  /** The address that a press opens, for the browser; `onPress` opens it. */
  href?: string | undefined;
  style?: StyleProp<ViewStyle> | ((isPressed: boolean) => StyleProp<ViewStyle>);
  ref?: Ref<ViewInstance> | undefined;
};

const DIMMED = 0.6;

/** The pressable area under every button, card, chip and link. */
export function PressArea({
  children,
  onPress,
  isDisabled = false,
  hitSlop = 0,
  feedback = 'none',
  rippleColor,
  radius = 'none',
  href,
  accessible,
  accessibilityRole,
  accessibilityState,
  onPressIn,
  onPressOut,
  style,
  ref,
  ...props
}: PressAreaProps) {
  const { borderRadii, colors } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  // The end of a press may come late or never once the area is disabled.
  if (isPressed && isDisabled) setIsPressed(false);

  const area = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => area.current as ViewInstance, []);
  useKeptFocus(area, isDisabled);

  const traits = getPressTraits({
    accessible,
    accessibilityRole,
    accessibilityState,
    href,
    onPress:
      isDisabled || !onPress
        ? undefined
        : (event) => {
            if (isSecondTap(area.current, event)) return;
            if (accessible !== false) notePress(area);
            onPress();
          },
  });

  return (
    <Pressable
      {...props}
      {...(traits as PressableProps)}
      ref={area}
      disabled={isDisabled}
      hitSlop={hitSlop}
      onPressIn={(event) => {
        setIsPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setIsPressed(false);
        onPressOut?.(event);
      }}
      {...(feedback === 'ripple' && { android_ripple: { color: rippleColor ?? colors['blackAlpha.200'] } })}
      style={[
        { borderRadius: borderRadii[radius] },
        feedback === 'dim' && isPressed && { opacity: DIMMED },
        typeof style === 'function' ? style(isPressed) : style,
      ]}
    >
      {hitSlop > 0 && !isDisabled ? <TouchMargin size={hitSlop} /> : null}
      {typeof children === 'function' ? children(isPressed) : children}
    </Pressable>
  );
}
