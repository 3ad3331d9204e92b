import { type ReactNode, useState } from 'react';
import { followTop } from '../../components/layout/followTop';
import { NavigationTopBar } from '../../components/layout/NavigationTopBar';
import { Page } from '../../components/layout/Page';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import { Button, type ButtonProps } from '../../design-system/Button';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { calculateProgressPercentage } from './calculateProgressPercentage';

interface ClaimFrameProps {
  /** In the top bar. */
  title?: string;
  hideBackButton?: boolean;
  /** The main button, which goes on. */
  button?: Pick<ButtonProps, 'variant' | 'size' | 'isDisabled' | 'isLoading' | 'onPress' | 'children' | 'style'>;
  children?: ReactNode;
}

/** What the screens of a claim have in common: the ways back and out, the scrolling content, the main button. */
export function ClaimFrame({ title, hideBackButton = false, button, children }: ClaimFrameProps) {
  const navigation = useNavigation();
  const [scrollIsOnTop, setScrollIsOnTop] = useState(true);
  /** A screen that is on its way out takes no second press. */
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
      {...followTop(setScrollIsOnTop)}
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
