import { type ReactNode, useState } from 'react';
import { NavigationTopBar } from '../../components/layout/NavigationTopBar';
import { Page } from '../../components/layout/Page';
import { reportIsAtTop } from '../../components/layout/reportIsAtTop';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import { Button, type ButtonProps } from '../../design-system/Button';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { calculateProgressPercentage } from './calculateProgressPercentage';

interface ClaimFrameProps {
  /** Title in the top bar. */
  title?: string;
  hideBackButton?: boolean;
  /** The main button, which opens the next step. */
  button?: Pick<ButtonProps, 'variant' | 'size' | 'isDisabled' | 'isLoading' | 'onPress' | 'children' | 'style'>;
  children?: ReactNode;
}

/** The frame of each step of a claim: top bar, scrolling content and main button. */
export function ClaimFrame({ title, hideBackButton = false, button, children }: ClaimFrameProps) {
  const navigation = useNavigation();
  const [scrollIsOnTop, setScrollIsOnTop] = useState(true);
  /** Ignores a second press while the screen is closing. */
  const once = (act: (() => void) | undefined) => () => {
    if (navigation.isFocused()) act?.();
  };
  return (
    <Page
      padding={3}
      paddingTop={2}
      paddingBottom={6}
      header={
        <NavigationTopBar
          {...(title && { title })}
          hideBackButton={hideBackButton}
          hideBottomBorder={scrollIsOnTop}
          onGoBack={once(navigation.goBack)}
          onClose={once(() => navigationToPreviousStack(navigation))}
        />
      }
      footer={button && <Button variant="secondary" {...button} onPress={once(button.onPress)} />}
      isFooterLoose
      footerFade={0.8}
      {...reportIsAtTop(setScrollIsOnTop)}
    >
      {children}
    </Page>
  );
}

interface StepHeadProps {
  step?: number;
  heading: string;
  explanation: string;
}

/** The progress of the claim, and the current question. */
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
