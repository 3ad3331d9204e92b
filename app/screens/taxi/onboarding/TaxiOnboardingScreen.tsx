import { StackActions } from '@react-navigation/native';
import { LightStatusBar } from '../../../components/layout/LightStatusBar';
import { Page } from '../../../components/layout/Page';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TaxiStackRoute } from '../../../core/navigation/routes/TaxiStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { setHasSeenTaxiOnboarding } from '../../../travel/taxi/seenTaxiOnboarding';
import { useTopOfButtons } from '../parts/useTopOfButtons';
import { taxiTexts } from '../taxiTexts';

const events = createAnalyticsEvents('TAXI_ONBOARDING_EXIT');

/** Introduces taxis in this app before the first order. */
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
    <>
      <LightStatusBar />
      <Page
        backgroundColor="darkTeal"
        footerColor="darkTeal"
        justifyContent="center"
        padding={4}
        gap={3}
        style={{ paddingTop: 120 }}
        footer={
          <Button variant="secondary" size="lg" accessibilityLabel={taxiTexts('order_taxi')} onPress={onFinish}>
            {taxiTexts('order_taxi')}
          </Button>
        }
      >
        <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center" color="white">
          {taxiTexts('best_offer')}
        </Heading>
        <Text variant="sm" textAlign="center" color="white">
          {taxiTexts('onboarding_body')}
        </Text>
      </Page>
      <CloseButton
        size="sm"
        color="white"
        accessibilityLabel={taxiTexts('accessibilityLabelCloseModalButton')}
        onPress={close}
        style={{ position: 'absolute', top, right: 18 }}
      />
    </>
  );
}
