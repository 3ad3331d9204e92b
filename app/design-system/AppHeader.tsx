import type { ReactNode } from 'react';
import { BackButton } from './BackButton';
import { Box } from './Box';
import { LARGEST_IN_BAR } from './base/useTextGrowth';
import { CloseButton } from './CloseButton';
import { DividerLine } from './DividerLine';
import { Heading } from './Heading';
import { useTheme } from './OrbelProvider';
import { SafeAreaBox } from './SafeAreaBox';
import { Text } from './Text';

interface AppHeaderProps {
  /** The title, usually an `AppHeaderTitle`. */
  children?: ReactNode;
  /** If missing, there is no back button. */
  onGoBack?: (() => void) | undefined;
  /** If missing, there is no close button. */
  onClose?: (() => void) | undefined;
  colorScheme?: 'light' | 'dark';
  showDividerLine?: boolean;
}

/** The header of full-screen flows. */
export function AppHeader({ children, onGoBack, onClose, colorScheme, showDividerLine }: AppHeaderProps) {
  const { spacing } = useTheme();
  const isLight = colorScheme === 'light';
  const color = isLight ? 'darkGrey' : 'darkTeal';
  // As wide as a button, to keep the title centred.
  const side = spacing[4] + 2 * spacing[1];
  const placeholder = <Box width={side} height={side} />;
  return (
    <>
      <SafeAreaBox
        safeEdges={['top', 'left', 'right']}
        fallbackInsets={{ top: { fallback: spacing[1] } }}
        backgroundColor={isLight ? 'white' : 'seaMist'}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        paddingHorizontal={3}
        paddingBottom={2}
      >
        {onGoBack ? <BackButton size="sm" color={color} onPress={onGoBack} /> : placeholder}
        {children}
        {onClose ? <CloseButton size="sm" color={color} onPress={onClose} /> : placeholder}
      </SafeAreaBox>
      {showDividerLine && <DividerLine />}
    </>
  );
}

interface AppHeaderTitleProps {
  variant?: 'sm' | 'lg' | 'dual';
  heading?: string;
  /** Only for the variant "dual". */
  subHeading?: string;
  colorScheme?: 'light' | 'dark';
}

export function AppHeaderTitle({ variant, heading, subHeading, colorScheme }: AppHeaderTitleProps) {
  const color = colorScheme === 'light' ? 'darkGrey' : 'darkTeal';
  if (variant !== 'sm' && variant !== 'lg' && variant !== 'dual') return null;
  return (
    <Box flex={1} marginHorizontal={1.5} alignItems={variant === 'dual' ? 'center' : undefined}>
      <Heading
        isScreenTitle
        maxFontSizeMultiplier={LARGEST_IN_BAR}
        variant={variant === 'sm' ? 'sm' : 'md'}
        fontWeight={variant === 'sm' ? undefined : 'bold'}
        color={color}
        textAlign="center"
      >
        {heading}
      </Heading>
      {variant === 'dual' && (
        <Text variant="sm" color={color} maxFontSizeMultiplier={LARGEST_IN_BAR}>
          {subHeading}
        </Text>
      )}
    </Box>
  );
}
