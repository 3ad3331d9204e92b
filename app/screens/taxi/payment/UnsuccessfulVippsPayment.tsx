import type { ReactElement, ReactNode } from 'react';
import { type ColorValue, Dimensions, ScrollView } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { FlatCard } from '../../../components/layout/FlatCard';
import { ScreenViewV2 } from '../../../components/layout/ScreenViewV2';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { SadFace } from '../parts/taxiIllustrations';

interface UnsuccessfulVippsPaymentProps {
  backgroundColor?: ColorValue;
  /** Instead of the one for bad news. */
  illustration?: ReactElement;
  header: string;
  /** What has happened, and what the traveller can do. */
  children: ReactNode;
  buttonText: string;
  isLoading?: boolean;
  onPress: () => void;
}

/** A payment that brought no taxi, or none that anybody knows of. */
export const UnsuccessfulVippsPayment = ({
  backgroundColor,
  illustration,
  header,
  children,
  buttonText,
  isLoading = false,
  onPress,
}: UnsuccessfulVippsPaymentProps) => (
  <ScreenViewV2 {...(backgroundColor && { backgroundColor })}>
    <ScrollView
      contentContainerStyle={[
        contentWidth,
        { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
      ]}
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
    </ScrollView>
    <Box style={contentWidth} paddingHorizontal={3} paddingVertical={3}>
      <Button variant="primary" size="lg" isLoading={isLoading} onPress={onPress}>
        {buttonText}
      </Button>
    </Box>
  </ScreenViewV2>
);

const CARD_WIDTH = Math.min(Dimensions.get('screen').width / 1.6, 260);

const SadVippsCard = () => (
  <FlatCard style={{ width: CARD_WIDTH, alignItems: 'center' }}>
    <SadFace width={38} style={{ marginVertical: 30 }} />
    <Box width="50%" height={12} backgroundColor="steel" />
    <Box width="60%" height={21} marginTop={1} marginBottom={3} backgroundColor="dimGrey" />
  </FlatCard>
);
