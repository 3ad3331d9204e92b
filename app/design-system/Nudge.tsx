import type { ReactNode } from 'react';
import type { DimensionValue, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { isAndroid } from '../core/device/device';
import { Box } from './Box';
import { PressArea } from './base/PressArea';
import { designSystemTexts } from './designSystemTexts';
import { CloseOutline18Icon } from './icons';
import { type NudgeName, useNudgeAsyncStorage } from './nudgeStorage';
import { useTheme } from './OrbelProvider';

type ArrowDirection = 'left' | 'right' | 'top' | 'bottom';

export interface NudgeProps {
  top?: DimensionValue | undefined;
  left?: DimensionValue | undefined;
  right?: DimensionValue | undefined;
  bottom?: DimensionValue | undefined;
  width?: DimensionValue | undefined;
  /** The side with the arrow. */
  arrowDirection?: ArrowDirection | undefined;
  /** Position of the arrow along that side, in dp. */
  arrowOffset?: number | undefined;
  showCloseIcon?: boolean | undefined;
  onClose?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  /** If given, the nudge never appears again on this phone once dismissed. */
  name?: NudgeName | undefined;
  children?: ReactNode;
}

/** A speech bubble that points at something on the screen. Pressing it closes it. */
export function Nudge({
  arrowDirection,
  arrowOffset,
  showCloseIcon = false,
  onClose,
  accessibilityLabel,
  name,
  children,
  ...placement
}: NudgeProps) {
  const { hasDismissedNudge, onDismissNudge } = useNudgeAsyncStorage(name);
  if (hasDismissedNudge) return null;

  const dismiss = () => {
    onDismissNudge();
    onClose?.();
  };
  return (
    <Box
      position="absolute"
      zIndex="popover"
      backgroundColor="darkTeal"
      borderRadius="xs"
      maxWidth="100%"
      collapsable={false}
      {...placement}
    >
      <PressArea
        onPress={dismiss}
        feedback={isAndroid() ? 'ripple' : 'dim'}
        radius="xs"
        accessibilityRole="alert"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={designSystemTexts('nudge_accessibility_hint')}
      >
        <Box
          flexDirection="row"
          justifyContent="space-between"
          paddingVertical={2}
          paddingLeft={3}
          paddingRight={showCloseIcon ? 6 : 3}
        >
          <Box flexShrink={1}>{children}</Box>
          {showCloseIcon ? (
            <CloseOutline18Icon
              color="white"
              position="absolute"
              top={14}
              right={12}
              style={{ zIndex: 10 }}
              role="img"
              accessibilityLabel={designSystemTexts('close')}
            />
          ) : null}
        </Box>
      </PressArea>
      {arrowDirection ? <Pointer direction={arrowDirection} offset={arrowOffset} /> : null}
    </Box>
  );
}

function Pointer({ direction, offset }: { direction: ArrowDirection; offset: number | undefined }) {
  const { colors, borderRadii } = useTheme();
  return (
    <Box
      position="absolute"
      style={[{ zIndex: 11, pointerEvents: 'none' }, getArrowStyle(direction, offset, borderRadii.xs)]}
    >
      <Svg width={22} height={7} viewBox="0 0 22 7">
        <Path d="M0 7C3 7 5 5.8 6.7 4.1L9.9 .9Q11 -.1 12.1 .9L15.3 4.1C17 5.8 19 7 22 7Z" fill={colors.darkTeal} />
      </Svg>
    </Box>
  );
}

/** The arrow is 22 wide and 7 high and rotates about its centre. */
function getArrowStyle(direction: ArrowDirection, offset: number | undefined, radius: number): ViewStyle {
  const alongHeight = offset === undefined ? '45%' : offset + 11 + radius / 2;
  const alongWidth = offset === undefined ? '45%' : offset + radius;
  switch (direction) {
    case 'left':
      return { left: -14, top: alongHeight, transform: [{ rotate: '-90deg' }] };
    case 'right':
      return { right: -14.5, top: alongHeight, transform: [{ rotate: '90deg' }] };
    case 'top':
      return { top: -7, left: alongWidth };
    case 'bottom':
      return { bottom: -7, left: alongWidth, transform: [{ rotate: '180deg' }] };
  }
}
