import { ScrollView } from 'react-native';
import { HomeComponentTitle } from '../../../components/layout/HomeComponentTitle';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { LoyaltyProgramStackRoute } from '../../../core/navigation/routes/LoyaltyProgramStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { navigateToTaxi } from '../../../travel/taxi/navigateToTaxi';
import { useTaxiEntranceLastUsed } from '../../../travel/taxi/useTaxiEntranceLastUsed';
import { ChristmasCalendarShortcut } from './ChristmasCalendarShortcut';
import { LoyaltyProgramShortcut } from './LoyaltyProgramShortcut';
import { shortcutTexts as text } from './shortcutTexts';
import { TaxiShortcut } from './TaxiShortcut';
import { useShownShortcuts } from './useShownShortcuts';

const analyticsEvents = createAnalyticsEvents(
  'LOYALTY_ENTRANCE_FROM_SHORTCUT_CLICKED',
  'TAXI_HOME_SCREEN_ENTRANCE_CLICKED',
  'TAXI_HOME_SCREEN_ENTRANCE_CLICKED_NLI',
);

interface HomeScreenShortcutsProps {
  onChangeButtonPress?: () => void;
}

export function HomeScreenShortcuts({ onChangeButtonPress }: HomeScreenShortcutsProps) {
  const { spacing } = useTheme();
  const [{ isLoggedIn }] = useLoginState();
  const isInSweden = useIsAppRegionSweden();
  const shown = useShownShortcuts();
  const { openTaxi, openLoyaltyProgram } = useShortcutActions(isLoggedIn);

  if (!shown.hasAny) return null;
  return (
    <Box>
      <HomeComponentTitle
        title={text('shortcuts')}
        buttonText={text('change')}
        buttonAccessibilityLabel={`${text('change')} ${text('shortcuts')}`}
        shouldShowTitleButton={!isInSweden && isLoggedIn}
        {...(onChangeButtonPress && { onPress: onChangeButtonPress })}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // Lets the cards scroll to the edge of the screen without cutting off their shadows.
        style={{ marginHorizontal: -spacing[3] }}
        contentContainerStyle={{ gap: spacing[2], paddingHorizontal: spacing[3], paddingBottom: spacing[1] }}
      >
        {shown.loyaltyProgram ? <LoyaltyProgramShortcut onPress={openLoyaltyProgram} /> : null}
        {shown.taxi ? <TaxiShortcut onPress={openTaxi} /> : null}
        {shown.calendar ? <ChristmasCalendarShortcut /> : null}
      </ScrollView>
    </Box>
  );
}

function useShortcutActions(isLoggedIn: boolean) {
  const navigation = useNavigation();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
  const openLoyaltyProgram = () => {
    remoteLogger.info(LogSource.LOYALTY_PROGRAM, 'shortcuts-entrance-click');
    analyticsEvents.LOYALTY_ENTRANCE_FROM_SHORTCUT_CLICKED();
    navigation.navigate(MainAppRoute.LOYALTY_PROGRAM_STACK, {
      screen: LoyaltyProgramStackRoute.LOYALTY_PROGRAM_LANDING,
    });
  };
  const openTaxi = () => {
    if (isLoggedIn) analyticsEvents.TAXI_HOME_SCREEN_ENTRANCE_CLICKED();
    else analyticsEvents.TAXI_HOME_SCREEN_ENTRANCE_CLICKED_NLI();
    setTaxiEntrance('SHORTCUT');
    navigateToTaxi(navigation, false, isLoggedIn);
  };
  return { openTaxi, openLoyaltyProgram };
}
