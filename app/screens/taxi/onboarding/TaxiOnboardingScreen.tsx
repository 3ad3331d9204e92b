import { StackActions } from '@react-navigation/native';
import { ScrollView, StatusBar } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { Heading } from '../../../design-system/Heading';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { Text } from '../../../design-system/Text';
import { setHasSeenTaxiOnboarding } from '../../../travel/taxi/taxiOnboarding';
import { useTopOfButtons } from '../parts/useTopOfButtons';
import { taxiTexts } from '../taxiTexts';

const events = createAnalyticsEvents('TAXI_ONBOARDING_EXIT');

/** Tells what the taxi in this app is, before the first order. */
export function TaxiOnboardingScreen() {
  const navigation = useNavigation();
  const params = useRouteParams<object>();
  const top = useTopOfButtons();
  const close = () => {
    events.TAXI_ONBOARDING_EXIT();
    navigation.goBack();
  };
  const onFinish = async () => {
    await setHasSeenTaxiOnboarding();
    navigation.dispatch(StackActions.replace(TaxiStackRoute.TAXI_SELECTION_SCREEN, params));
  };
  return (
    <Box flex={1} backgroundColor="darkTeal">
      <StatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={[contentWidth, { paddingTop: 120, padding: 24, flexGrow: 1 }]}>
        <Box flex={1} justifyContent="center" gap={3}>
          <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center" color="white">
            {taxiTexts('best_offer')}
          </Heading>
          <Text variant="sm" textAlign="center" color="white">
            {taxiTexts('onboarding_body')}
          </Text>
        </Box>
      </ScrollView>
      <SafeAreaBox safeEdges={['bottom']} backgroundColor="darkTeal" padding={3}>
        <Box style={contentWidth}>
          <Button variant="secondary" size="lg" accessibilityLabel={taxiTexts('order_taxi')} onPress={onFinish}>
            {taxiTexts('order_taxi')}
          </Button>
        </Box>
      </SafeAreaBox>
      <CloseButton
        size="sm"
        color="white"
        accessibilityLabel={taxiTexts('accessibilityLabelCloseModalButton')}
        onPress={close}
        style={{ position: 'absolute', top, right: 18 }}
      />
    </Box>
  );
}
