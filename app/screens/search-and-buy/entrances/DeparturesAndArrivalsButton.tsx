import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DeparturesAndArrivalsStackRoute } from '../../../core/navigation/routes/DeparturesAndArrivalsStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { getRemoteConfigFlagValueString } from '../../../core/toggles/remoteConfiguration';
import type { BoxProps } from '../../../design-system/Box';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { EntrancePressableCard } from './EntrancePressableCard';
import { RealtimeIcon } from './RealtimeIcon';
import { TimeColorIcon } from './TimeColorIcon';

const analyticsEvents = createAnalyticsEvents('SB_DEPARTURES_AND_ARRIVALS_BUTTON');

const TEXTS = {
  REALTIME_DEPARTURES: ['realtime_departures', 'realtime_departures_description'],
  REALTIME_TIMETABLES: ['realtime_timetables', 'realtime_timetables_description'],
  SEE_DEPARTURES: ['see_departures', 'see_departures_description'],
  NORMAL: ['departures_and_arrivals', 'departures_and_arrivals_description'],
} as const;

const isVariant = (value: string): value is keyof typeof TEXTS => Object.hasOwn(TEXTS, value);

export function DeparturesAndArrivalsButton(props: Omit<BoxProps, 'children'>) {
  const navigation = useNavigation();
  const variant = getRemoteConfigFlagValueString('da_button_variants_v2');
  const [title, subtitle] = TEXTS[isVariant(variant) ? variant : 'NORMAL'];
  return (
    <EntrancePressableCard
      icon={variant === 'NORMAL' ? <TimeColorIcon /> : <RealtimeIcon />}
      subtitle={searchAndBuyTexts(subtitle)}
      marginBottom={2}
      trackingLabel="departures_and_arrivals"
      onPress={() => {
        navigation.navigate(MainAppRoute.DEPARTURES_STACK, {
          screen: DeparturesAndArrivalsStackRoute.STOP_PLACE_SEARCH,
          isBottomDrawer: false,
        });
        analyticsEvents.SB_DEPARTURES_AND_ARRIVALS_BUTTON({ label: 'departures-and-arrivals' });
      }}
      {...props}
    >
      {searchAndBuyTexts(title)}
    </EntrancePressableCard>
  );
}
