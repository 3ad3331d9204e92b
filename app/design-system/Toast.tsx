import { Box, type BoxProps } from './Box';
import { Button } from './Button';
import { AlignWithFirstLine } from './base/AlignWithFirstLine';
import { toastTexts } from './designSystemTexts';
import { IconButton } from './IconButton';
import { CloseOutline18Icon, ErrorOutline24Icon, InformationOutline24Icon, SuccessOutline24Icon } from './icons';
import { useTheme } from './OrbelProvider';
import { Text } from './Text';
import type { ToastVariant } from './theme';

interface ToastProps extends Omit<BoxProps, 'children'> {
  variant?: ToastVariant | undefined;
  children?: string | undefined;
  /** What is shown at the right end. */
  actionType?: 'close' | 'button' | 'none' | undefined;
  /** Called when the element at the right end is pressed. */
  onPress?: (() => void) | undefined;
  buttonText?: string | undefined;
}

const LINE_HEIGHT = 24;
const ICONS = { success: SuccessOutline24Icon, info: InformationOutline24Icon, error: ErrorOutline24Icon };

/** A short message about the outcome of an action. The owner removes it. */
export function Toast({ variant, children, actionType = 'none', onPress, buttonText, style, ...props }: ToastProps) {
  const { toastVariants } = useTheme();
  const Icon = variant && ICONS[variant];
  return (
    <Box flexDirection="row" alignItems="center" {...props} style={[variant && toastVariants[variant], style]}>
      <Box flex={1} flexDirection="row">
        <Box marginRight={2}>
          <AlignWithFirstLine lineHeight={LINE_HEIGHT}>{Icon && <Icon />}</AlignWithFirstLine>
        </Box>
        <Box flex={1} flexDirection="row" flexWrap="wrap">
          <Text variant="sm" lineHeight={LINE_HEIGHT} flexShrink={1}>
            {children}
          </Text>
        </Box>
      </Box>
      {actionType === 'close' && (
        <IconButton
          size="xs"
          variant="ghost"
          icon={<CloseOutline18Icon />}
          marginLeft={2}
          accessibilityLabel={toastTexts('close')}
          onPress={onPress}
        />
      )}
      {actionType === 'button' && (
        <Button size="xs" variant="tertiary" marginLeft={2} onPress={onPress}>
          {buttonText}
        </Button>
      )}
    </Box>
  );
}
