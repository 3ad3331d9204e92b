import { useState } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SearchAndBuyStackRoute } from '../../../core/navigation/routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { getBackgroundByNavigation } from '../waves';
import { OnboardingFrame } from './OnboardingFrame';
import { PeopleTravellingIllustration } from './onboardingIllustrations';
import { closingStepTexts as text } from './onboardingTexts';

export function HaveAGoodTripScreen() {
  const navigation = useNavigation();
  const [background] = useState(() => getBackgroundByNavigation(navigation));
  const leave = () =>
    navigation.navigate(
      MainAppRoute.BOTTOM_TAB_NAVIGATOR,
      {
        screen: TabNavigatorRoute.SEARCH_AND_BUY_STACK,
        params: { screen: SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN },
      },
      { pop: true }, // the tabs are already open below
    );
  return (
    <OnboardingFrame
      Illustration={PeopleTravellingIllustration}
      widths={{ landscape: '70%', portrait: '70%' }}
      background={background}
      footer={
        <Button variant="primary" size="lg" onPress={leave}>
          {text('where_are_you_travelling')}
        </Button>
      }
    >
      <Text variant="2xl" color="darkTeal" textAlign="center" isScreenTitle accessibilityRole="header">
        {text('have_a_nice_trip')}
      </Text>
    </OnboardingFrame>
  );
}
