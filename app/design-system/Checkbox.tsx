/*
 * Draws a checkbox with an optional label, alone or inside a group. The state comes from the owner
 * or is kept here; a press flips it through useControllableState, which leads to the checkbox's
 * own handler and then to the group's. The resulting flags, together with the press state from
 * PressArea, go to CheckboxBox, where getStyles turns them into border and fill colours. The tick
 * is mounted only while the box is checked, which is why its animation starts anew at each check.
 */
import type { ReactNode } from 'react';
import { Path, Svg } from 'react-native-svg';
import { Box, type BoxProps } from './Box';
import { LoopAnimation } from './base/LoopAnimation';
import { PressArea } from './base/PressArea';
import { useTextGrowth } from './base/useTextGrowth';
import { useCheckboxGroup } from './CheckboxGroup';
import { createStyleHelpers } from './createStyleHelpers';
import { useTheme } from './OrbelProvider';
import { useControllableState } from './useControllableState';

interface CheckboxState {
  isChecked: boolean;
  isDisabled: boolean;
  isInvalid: boolean;
  isPressed: boolean;
}

export type CheckboxProps = Omit<BoxProps, 'children'> & {
  /** If given, the owner holds the state. */
  isChecked?: boolean | undefined;
  defaultChecked?: boolean | undefined;
  onChange?: ((isChecked: boolean) => void) | undefined;
  /** The checkbox's name in its group. */
  name?: string | undefined;
  /** Default: the group's state. */
  isDisabled?: boolean | undefined;
  /** Default: the group's state. */
  isInvalid?: boolean | undefined;
  /** Puts the box at the end of the row, after the label. */
  isBoxLast?: boolean;
  children?: ReactNode;
};

export function Checkbox({
  isChecked: givenState,
  defaultChecked = false,
  onChange,
  name,
  isDisabled: ownDisabled,
  isInvalid: ownInvalid,
  accessibilityLabel,
  isBoxLast = false,
  children,
  ...boxProps
}: CheckboxProps) {
  const group = useCheckboxGroup();
  // `??` skips only null and undefined, so an explicit `false` wins over the group:
  // `isDisabled={false}` keeps one checkbox usable in a disabled group. Without a group the result
  // is false.
  const isDisabled = ownDisabled ?? group?.isDisabled ?? false;
  const isInvalid = ownInvalid ?? group?.isInvalid ?? false;
  const [isChecked, setIsChecked] = useControllableState({
    value: givenState,
    defaultValue: defaultChecked,
    onChange: (newState) => {
      onChange?.(newState);
      // The name becomes the key: a checkbox named `news` that is switched on sends `{ news: true
      // }`. Without a name the change couldn't be told apart, so the group isn't called.
      if (name !== undefined) group?.onChange?.({ [name]: newState });
    },
  });

  return (
    <Box {...boxProps}>
      <PressArea
        onPress={() => setIsChecked((current) => !current)}
        isDisabled={isDisabled}
        hitSlop={10}
        radius="xs"
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChecked, disabled: isDisabled }}
        accessibilityLabel={accessibilityLabel}
        style={{
          flexDirection: isBoxLast ? 'row-reverse' : 'row',
          justifyContent: isBoxLast ? 'space-between' : 'flex-start',
          alignItems: isBoxLast ? 'center' : 'stretch',
          outlineOffset: 3,
        }}
      >
        {(isPressed) => (
          <>
            <CheckboxBox isChecked={isChecked} isDisabled={isDisabled} isInvalid={isInvalid} isPressed={isPressed} />
            <Box flexShrink={1} marginLeft={isBoxLast ? 0 : 1} marginRight={isBoxLast ? 2 : 0} marginTop={0.5}>
              {children}
            </Box>
          </>
        )}
      </PressArea>
    </Box>
  );
}

/**
 * The tick's layer is absolute and thus placed inside the border, so the negative insets stretch
 * it over the border too: 20 + 2 + 2 = 24 at normal size. A disabled box gets a still, faint tick
 * instead of the animated one.
 */
function CheckboxBox(state: CheckboxState) {
  const { colors } = useTheme();
  // A growth factor of 1.5 gives 36. The icon fills its layer and follows.
  const size = 24 * useTextGrowth();
  return (
    <Box width={size} height={size} {...getStyles(state).container}>
      {state.isChecked ? (
        <Box position="absolute" top={-BORDER} right={-BORDER} bottom={-BORDER} left={-BORDER}>
          {state.isDisabled ? <CheckboxIcon color={colors['blackAlpha.200']} /> : <TickAnimation />}
        </Box>
      ) : null}
    </Box>
  );
}

/**
 * Shared by the border's width and the tick's insets, which must match for the tick to span the
 * whole box.
 */
const BORDER = 2;
const TICK = 'M6.5 12.5L10.25 16.25L17.5 8';

export const CheckboxIcon = ({ color }: { color: string }) => (
  <Svg width="100%" height="100%" viewBox="0 0 24 24">
    <Path d={TICK} fill="none" stroke={color} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

// The outer box moves in from the left while the inner one moves against it, so the tick is uncovered in place.
const opening = { '0%': { transform: [{ translateX: '-100%' }] }, '100%': { transform: [{ translateX: '0%' }] } };
/**
 * Both boxes need the same width, duration and easing: when the outer one is at -50%, the inner
 * one must be at 50%, so that the tick's shift adds up to 0.
 */
const standing = { '0%': { transform: [{ translateX: '100%' }] }, '100%': { transform: [{ translateX: '0%' }] } };

/** A tick that is animated whenever it appears. */
function TickAnimation() {
  const { colors } = useTheme();
  return (
    <LoopAnimation keyframes={opening} duration={200} isLooping={false} style={{ flex: 1, overflow: 'hidden' }}>
      <LoopAnimation keyframes={standing} duration={200} isLooping={false} style={{ flex: 1 }}>
        <CheckboxIcon color={colors.white} />
      </LoopAnimation>
    </LoopAnimation>
  );
}

const { createStyleConfig, createGetStyles } = createStyleHelpers<CheckboxState, 'container'>();

/**
 * Goes from the base look to the more special states. Disabled comes last and names both colours,
 * whichever of them the checked and invalid entries have set.
 */
const getStyles = createGetStyles(
  createStyleConfig(({ isPressed }) => ({
    container: {
      borderRadius: 'xs',
      borderStyle: 'solid',
      borderWidth: BORDER,
      borderColor: 'dimGrey',
      backgroundColor: isPressed ? 'mint' : 'white',
    },
  })),
  createStyleConfig(({ isChecked, isPressed }) => {
    const fill = isPressed ? 'greenHaze' : 'pine';
    return isChecked ? { container: { borderColor: fill, backgroundColor: fill } } : undefined;
  }),
  createStyleConfig(({ isChecked, isInvalid }) =>
    isInvalid
      ? { container: { borderColor: 'brightRed', ...(isChecked && { backgroundColor: 'brightRed' }) } }
      : undefined,
  ),
  createStyleConfig(({ isDisabled }) =>
    isDisabled ? { container: { borderColor: 'steel', backgroundColor: 'lightGrey' } } : undefined,
  ),
);
