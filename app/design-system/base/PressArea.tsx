import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
import { rememberPressedView } from '../../platform/rememberFocus';
import { useTheme } from '../OrbelProvider';
import type { Theme } from '../theme';
import { getPressTraits } from './getPressTraits';
import { isSecondTap } from './isSecondTap';
import { TouchMargin } from './TouchMargin';
import { useKeepFocusWhenDisabled } from './useKeepFocusWhenDisabled';

type PressAreaProps = Omit<PressableProps, 'children' | 'disabled' | 'hitSlop' | 'onPress' | 'style'> & {
  children?: ReactNode | ((isPressed: boolean) => ReactNode);
  onPress?: (() => void) | undefined;
  isDisabled?: boolean | undefined;
  /** Additional touch area on all four sides, in dp. */
  hitSlop?: number | undefined;
  /** How the area itself shows a press. Most components draw their own pressed state instead. */
  feedback?: 'none' | 'dim' | 'ripple';
  rippleColor?: string;
  /** Corner radius of the content, for the focus ring and the ripple. */
  radius?: keyof Theme['borderRadii'];
  /** The address that `onPress` opens, so that browsers show a real link. */
  href?: string | undefined;
  style?: StyleProp<ViewStyle> | ((isPressed: boolean) => StyleProp<ViewStyle>);
  ref?: Ref<ViewInstance> | undefined;
};

const DIMMED = 0.6;

/** The pressable area of all buttons, cards, chips and links. */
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
  // A disabled area may never get the event that ends the press.
  if (isPressed && isDisabled) setIsPressed(false);

  const area = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => area.current as ViewInstance, []);
  useKeepFocusWhenDisabled(area, isDisabled);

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
            if (accessible !== false) rememberPressedView(area);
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
