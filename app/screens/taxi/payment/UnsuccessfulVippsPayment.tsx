import type { ReactElement, ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { FlatCard } from '../../../components/layout/FlatCard';
import { Page } from '../../../components/layout/Page';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import type { ColorName } from '../../../design-system/theme';
import { SadFace } from '../parts/taxiIllustrations';

interface UnsuccessfulVippsPaymentProps {
  backgroundColor?: ColorName;
  /** Replaces the default sad illustration. */
  illustration?: ReactElement;
  header: string;
  /** Explains what happened and what to do next. */
  children: ReactNode;
  buttonText: string;
  isLoading?: boolean;
  onPress: () => void;
}

/** Shown when a payment failed, or when its result is unknown. */
export const UnsuccessfulVippsPayment = ({
  backgroundColor,
  illustration,
  header,
  children,
  buttonText,
  isLoading = false,
  onPress,
}: UnsuccessfulVippsPaymentProps) => (
  <Page
    isTopmost
    backgroundColor={backgroundColor}
    footerColor={backgroundColor}
    alignItems="center"
    justifyContent="center"
    padding={4}
    footer={
      <Button variant="primary" size="lg" isLoading={isLoading} onPress={onPress}>
        {buttonText}
      </Button>
    }
  >
    {illustration ?? <SadVippsCard />}
    <Text
      isScreenTitle
      variant={illustration ? 'xl-display' : '2xl'}
      fontWeight="bold"
      textAlign="center"
      marginTop={5}
      marginBottom={2}
      accessibilityRole="header"
      accessibilityLiveRegion="polite"
    >
      {header}
    </Text>
    {children}
  </Page>
);

const CARD_WIDTH = Math.min(Dimensions.get('screen').width / 1.6, 260);

const SadVippsCard = () => (
  <FlatCard style={{ width: CARD_WIDTH, alignItems: 'center' }}>
    <SadFace width={38} style={{ marginVertical: 30 }} />
    <Box width="50%" height={12} backgroundColor="steel" />
    <Box width="60%" height={21} marginTop={1} marginBottom={3} backgroundColor="dimGrey" />
  </FlatCard>
);
