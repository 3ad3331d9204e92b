import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DeviationSwedenStackRoute } from '../../../core/navigation/routes/DeviationSwedenStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { WarningOutline30Icon } from '../../../design-system/icons';
import { EntranceIcon } from '../entrances/EntranceIcon';
import { EntranceWidePressableCard } from '../entrances/EntranceWidePressableCard';
import { searchAndBuyTexts } from '../searchAndBuyTexts';

const analyticsEvents = createAnalyticsEvents('TRAFFIC_INFO_SWEDEN_OPEN_FROM_SB');

export function DeviationButton() {
  const navigation = useNavigation();
  const openDeviations = () => {
    analyticsEvents.TRAFFIC_INFO_SWEDEN_OPEN_FROM_SB();
    navigation.navigate(MainAppRoute.DEVIATION_INFO_SWEDEN, { screen: DeviationSwedenStackRoute.DEVIATION_SWEDEN });
  };
  return (
    <EntranceWidePressableCard
      icon={
        <EntranceIcon color="blonde">
          <WarningOutline30Icon />
        </EntranceIcon>
      }
      subtitle={searchAndBuyTexts('traffic_deviations_description')}
      marginBottom={2}
      onPress={openDeviations}
    >
      {searchAndBuyTexts('traffic_deviations')}
    </EntranceWidePressableCard>
  );
}
