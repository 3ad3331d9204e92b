import { cloneElement, type ReactElement, type ReactNode, type Ref } from 'react';
import type { AccessibilityRole, ViewInstance } from 'react-native';
import { Box, type BoxProps } from './Box';
import { getBoxShadow } from './base/getBoxShadow';
import { PressArea } from './base/PressArea';
import { createStyleHelpers } from './createStyleHelpers';
import { buttonTexts } from './designSystemTexts';
import { ColorInlineLoader, LightColorInlineLoader } from './InlineLoaders';
import type { IconProps } from './icons/createIcon';
import { pickProps } from './pickProps';
import { Text } from './Text';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'ghost' | 'floating';
export type ButtonSize = 'xs' | 'sm' | 'md' | 'lg';
export type IconElement = ReactElement<IconProps>;

export interface ButtonProps extends Omit<BoxProps, 'children' | 'hitSlop'> {
  variant?: ButtonVariant;
  size?: ButtonSize;
  children?: ReactNode;
  onPress?: (() => void) | undefined;
  leftIcon?: IconElement | undefined;
  rightIcon?: IconElement | undefined;
  isDisabled?: boolean | undefined;
  isLoading?: boolean | undefined;
  /** "dark" makes a primary or tertiary button visible on a dark background. */
  colorMode?: 'dark' | 'light';
  /** The button's role. The misspelled name is used by all callers. */
  accessibliityRole?: AccessibilityRole;
  /** False for a button in a card that does the same when pressed. */
  accessible?: boolean | undefined;
  accessibilityLabelLoading?: string;
  /** Limits the text's size, for buttons in a bar. */
  maxFontSizeMultiplier?: number;
  hitSlop?: number;
  /** Reference to the pressable area, for moving the focus there. */
  areaRef?: Ref<ViewInstance> | undefined;
}

interface ButtonState extends Pick<ButtonProps, 'variant' | 'size' | 'colorMode' | 'isLoading' | 'isDisabled'> {
  isPressed: boolean;
}

const { createStyleConfig, createGetStyles } = createStyleHelpers<ButtonState, 'container' | 'label'>();

const getTertiaryBorder = (colorMode: ButtonState['colorMode']) =>
  colorMode === 'dark' ? 'whiteAlpha.400' : 'blackAlpha.400';

const getPrimaryGround = (isPressed: boolean, isOnDark: boolean) => {
  if (isOnDark) return isPressed ? 'pine' : 'primaryGreen';
  return isPressed ? 'greenHaze' : 'pine';
};

const getVariantStyles = createStyleConfig(({ variant, size, colorMode, isPressed }) => {
  const lightWeight = size === 'md' || size === 'lg' ? 'bold' : 'normal';
  const isOnDark = colorMode === 'dark';
  switch (variant) {
    case 'primary':
      return {
        container: { backgroundColor: getPrimaryGround(isPressed, isOnDark) },
        label: { color: 'white', fontWeight: 'bold' },
      };
    case 'secondary':
      return {
        container: { backgroundColor: isPressed ? 'mint' : 'seaMist' },
        label: { color: 'darkTeal', fontWeight: 'bold' },
      };
    case 'tertiary':
      return {
        container: {
          backgroundColor: isPressed ? 'mint' : 'transparent',
          borderWidth: 1,
          borderStyle: 'solid',
          borderColor: isPressed && !isOnDark ? 'darkGrey' : getTertiaryBorder(colorMode),
        },
        label: { color: isOnDark && !isPressed ? 'white' : 'darkGrey', fontWeight: 'normal' },
      };
    case 'ghost':
      return {
        container: { backgroundColor: isPressed ? 'mint' : 'transparent', paddingHorizontal: 0 },
        label: { color: 'darkGrey', fontWeight: lightWeight },
      };
    case 'floating':
      return {
        container: {
          backgroundColor: isPressed ? 'mint' : 'white',
          borderWidth: 1,
          borderStyle: 'solid',
          borderColor: isPressed ? 'silver' : 'transparent',
          ...getBoxShadow('sm'),
          ...(isPressed && { elevation: 0, shadowOpacity: 0 }),
        },
        label: { color: 'darkGrey', fontWeight: lightWeight },
      };
    default:
      return undefined;
  }
});

const SIZES = {
  xs: { minimum: 30, fontSize: 16, paddingVertical: 0.5, hitSlop: 16 },
  sm: { minimum: 36, fontSize: 16, paddingVertical: 1, hitSlop: 14 },
  md: { minimum: 42, fontSize: 18, paddingVertical: 1.5, hitSlop: 12 },
  lg: { minimum: 54, fontSize: 18, paddingVertical: 2, hitSlop: 10 },
} as const;

const calculateHitSlop = (size: ButtonSize) => SIZES[size]?.hitSlop;

const getSizeStyles = createStyleConfig(({ size = 'md' }) => {
  const { minimum, fontSize, paddingVertical } = SIZES[size] ?? {};
  return {
    container: { minHeight: minimum, minWidth: minimum, paddingHorizontal: size === 'xs' ? 2 : undefined },
    label: { fontSize, paddingVertical },
  };
});

const getLoadingStyles = createStyleConfig(({ isLoading, variant, colorMode }) => {
  if (!isLoading || variant === 'ghost' || variant === 'floating') return undefined;
  const label = { color: 'transparent' } as const;
  if (variant === 'primary') {
    return { container: { backgroundColor: getPrimaryGround(false, colorMode === 'dark') }, label };
  }
  if (variant === 'secondary') return { container: { backgroundColor: 'seaMist' }, label };
  const border = { borderWidth: 1, borderStyle: 'solid', borderColor: getTertiaryBorder(colorMode) } as const;
  return variant === 'tertiary' ? { container: { backgroundColor: 'transparent', ...border }, label } : undefined;
});

const getDisabledStyles = createStyleConfig(({ isDisabled, variant, colorMode }) => {
  if (!isDisabled) return undefined;
  if (variant === 'primary' && colorMode === 'dark') {
    return { container: { backgroundColor: 'whiteAlpha.200' }, label: { color: 'whiteAlpha.500' } };
  }
  const isGhost = variant === 'ghost';
  return {
    container: { backgroundColor: isGhost ? 'transparent' : 'silver', borderWidth: 0 },
    label: { color: isGhost ? 'blackAlpha.300' : 'blackAlpha.400' },
  };
});

const getStyles = createGetStyles(getVariantStyles, getSizeStyles, getLoadingStyles, getDisabledStyles);

const OUTER_PROPS = ['margin', 'zIndex', 'position', 'top', 'right', 'bottom', 'left', 'style'];

/** Margins, position and `style` apply to the button as a whole; paddings, widths and colours to its visible box. */
export function Button({
  variant,
  size = 'md',
  children,
  onPress,
  leftIcon,
  rightIcon,
  isDisabled = false,
  isLoading = false,
  colorMode,
  accessibliityRole = 'button',
  accessible,
  accessibilityLabel,
  accessibilityHint,
  accessibilityLabelLoading,
  maxFontSizeMultiplier,
  hitSlop = calculateHitSlop(size),
  areaRef,
  ...props
}: ButtonProps) {
  // Includes short names such as "mt".
  const [outer, inner] = pickProps(props as BoxProps, OUTER_PROPS, true);
  return (
    <Box {...outer}>
      <PressArea
        ref={areaRef}
        accessible={accessible}
        accessibilityRole={accessibliityRole}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ disabled: isDisabled, busy: isLoading }}
        isDisabled={isDisabled || isLoading}
        onPress={onPress}
        hitSlop={hitSlop}
        radius="xl"
      >
        {(isPressed) => {
          const { container, label } = getStyles({ variant, size, colorMode, isLoading, isDisabled, isPressed });
          return (
            <Box
              borderWidth={0}
              borderRadius="xl"
              alignItems="center"
              justifyContent="center"
              paddingHorizontal={3}
              {...container}
              {...inner}
            >
              <ButtonContent
                leftIcon={leftIcon}
                rightIcon={rightIcon}
                label={label ?? {}}
                maxFontSizeMultiplier={maxFontSizeMultiplier}
                isHidden={isLoading}
              >
                {children}
              </ButtonContent>
              {isLoading && (
                <Box
                  position="absolute"
                  top={0}
                  bottom={0}
                  alignItems="center"
                  justifyContent="center"
                  accessible
                  accessibilityLiveRegion="polite"
                  accessibilityLabel={accessibilityLabelLoading ?? buttonTexts('loading')}
                >
                  {variant === 'primary' ? <LightColorInlineLoader height="75%" /> : <ColorInlineLoader height="75%" />}
                </Box>
              )}
            </Box>
          );
        }}
      </PressArea>
    </Box>
  );
}

interface ButtonContentProps
  extends Pick<ButtonProps, 'leftIcon' | 'rightIcon' | 'children' | 'maxFontSizeMultiplier'> {
  label: NonNullable<ReturnType<typeof getStyles>['label']>;
  /** Hidden but not removed, so that the button keeps its size while loading. */
  isHidden: boolean;
}

function ButtonContent({ leftIcon, rightIcon, children, label, maxFontSizeMultiplier, isHidden }: ButtonContentProps) {
  const hasLabel = Boolean(children) || children === 0;
  // Icons with a colour of their own keep it.
  const draw = (icon: IconElement) => cloneElement(icon, { color: label.color, ...icon.props });
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" opacity={isHidden ? 0 : 1}>
      {leftIcon && <Box marginRight={hasLabel ? 1 : 0}>{draw(leftIcon)}</Box>}
      {hasLabel && (
        <Text
          variant="sm"
          textAlign="center"
          flexShrink={1}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          {...label}
          style={{ lineHeight: 24 }}
        >
          {children}
        </Text>
      )}
      {rightIcon && <Box marginLeft={hasLabel ? 1 : 0}>{draw(rightIcon)}</Box>}
    </Box>
  );
}
