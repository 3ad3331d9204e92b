import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentWidth } from '../../components/layout/contentWidth';
import { FooterGradient, useAbsoluteFooterGradient } from '../../components/layout/FooterGradient';
import { KeyboardSafeScrollView } from '../../components/layout/KeyboardSafeScrollView';
import { NavigationTopBar } from '../../components/layout/NavigationTopBar';
import { useIsLowWindow } from '../../components/layout/useIsLowWindow';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import { Button, type ButtonProps } from '../../design-system/Button';
import { Heading } from '../../design-system/Heading';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { calculateProgressPercentage } from './calculateProgressPercentage';
import { useScrollIsOnTop } from './useScrollIsOnTop';

interface ClaimFrameProps {
  /** In the top bar. */
  title?: string;
  hideBackButton?: boolean;
  /** The main button, which goes on. */
  button?: Pick<ButtonProps, 'variant' | 'size' | 'isDisabled' | 'onPress' | 'children' | 'style'>;
  children?: ReactNode;
}

/** Room at the end of the content, so that the pinned button never covers it. */
const ROOM_FOR_FOOTER = 140;

/** What the screens of a claim have in common: the ways back and out, the scrolling content, the main button. */
export function ClaimFrame({ title, hideBackButton = false, button, children }: ClaimFrameProps) {
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const insets = useSafeAreaInsets();
  const isLandscape = useIsLandscape();
  const isButtonPinned = !useIsLowWindow() && !isLandscape;
  const { scrollIsOnTop, handleScroll } = useScrollIsOnTop();
  const { footerHeight, handleLayoutChanged } = useAbsoluteFooterGradient();
  /** A screen that is on its way out takes no second press. */
  const once = (act: (() => void) | undefined) => () => {
    if (navigation.isFocused()) act?.();
  };
  const mainButton = button ? <Button variant="secondary" {...button} onPress={once(button.onPress)} /> : null;
  const room = mainButton && isButtonPinned ? Math.max(ROOM_FOR_FOOTER, footerHeight) : ROOM_FOR_FOOTER;
  const side = spacing[isLandscape ? 8 : 3];
  return (
    <Box flex={1} backgroundColor="white">
      <NavigationTopBar
        {...(title && { title })}
        hideBackButton={hideBackButton}
        hideBottomBorder={scrollIsOnTop}
        onGoBack={once(navigation.goBack)}
        onClose={once(() => navigationToPreviousStack(navigation))}
      />
      <Box flex={1}>
        <KeyboardSafeScrollView
          style={{
            paddingTop: spacing[2],
            paddingBottom: room,
            paddingLeft: insets.left + side,
            paddingRight: insets.right + side,
          }}
          extraScrollHeight={isButtonPinned ? footerHeight : 0}
          onScroll={handleScroll}
          scrollEventThrottle={32}
        >
          <Box style={contentWidth}>
            {children}
            {isButtonPinned ? null : <Box marginTop={4}>{mainButton}</Box>}
          </Box>
        </KeyboardSafeScrollView>
        {mainButton && isButtonPinned ? (
          <FooterGradient
            locations={[0, 0.8]}
            onLayout={handleLayoutChanged}
            style={{
              paddingTop: spacing[5],
              paddingHorizontal: spacing[3],
              paddingBottom: Math.max(insets.bottom, spacing[3]),
            }}
          >
            {mainButton}
          </FooterGradient>
        ) : null}
      </Box>
    </Box>
  );
}

interface StepHeadProps {
  step?: number;
  heading: string;
  explanation: string;
}

/** How far the traveller has come, and what is asked now. */
export const StepHead = ({ step, heading, explanation }: StepHeadProps) => (
  <Box gap={1} marginBottom={4}>
    {step ? (
      <Text variant="sm" color="darkTeal">
        {calculateProgressPercentage(step)}
      </Text>
    ) : null}
    <Heading isScreenTitle variant="xl-display" fontWeight="bold">
      {heading}
    </Heading>
    <Text variant="md">{explanation}</Text>
  </Box>
);
