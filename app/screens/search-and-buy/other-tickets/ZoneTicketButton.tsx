import { PulsatingCircle } from '../../../components/motion/PulsatingCircle';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { ZoneTicketModalStackRoute } from '../../../core/navigation/routes/ZoneTicketModalStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box, type BoxProps } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StaticCard } from '../../../design-system/StaticCard';
import { getOperatorLogo } from '../../../travel/operators/getOperatorLogo';
import { TicketZoneColorIcon } from '../../../travel/period-products/TicketTileIcon';
import {
  useGetOperatorFromGeolocation,
  useGetZoneTicketLocalOperators,
  useGetZoneTicketOperatorFromAsyncStorage,
} from '../../local-operators/localOperatorSources';
import {
  getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage,
  isLoading,
} from '../../local-operators/preselectedOperator';
import { useTimer, zoneTicketPurchaseTimer } from '../../period-purchase/order/purchaseDuration';
import { EntrancePressableCard } from '../entrances/EntrancePressableCard';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { getOperatorDescription, type OperatorSources } from './zoneTicketOperator';

const analyticsEvents = createAnalyticsEvents('SB_ZONE_TICKET_BUTTON');

export function ZoneTicketButton(layout: Omit<BoxProps, 'children'>) {
  const navigation = useNavigation();
  const { startTimer } = useTimer(zoneTicketPurchaseTimer);
  const sources: OperatorSources = [
    useGetZoneTicketLocalOperators(),
    useGetOperatorFromGeolocation(),
    useGetZoneTicketOperatorFromAsyncStorage(),
  ];
  if (isLoading(...sources)) return <ZoneTicketButtonLoader {...layout} />;
  const open = () => {
    navigation.navigate(MainAppRoute.ZONE_TICKET_MODAL_STACK, { screen: ZoneTicketModalStackRoute.ZONE_TICKET_SCREEN });
    startTimer();
    analyticsEvents.SB_ZONE_TICKET_BUTTON();
  };
  return (
    <EntrancePressableCard
      icon={<LocalOperatorLogo sources={sources} />}
      subtitle={getOperatorDescription(...sources)}
      trackingLabel="zone-ticket"
      onPress={open}
      {...layout}
    >
      {searchAndBuyTexts('local_ticket')}
    </EntrancePressableCard>
  );
}

/** As high as the icon of the card beside it, so that their titles stand in one line. */
const ICON_HEIGHT = 45;

const LocalOperatorLogo = ({ sources }: { sources: OperatorSources }) => (
  <Box height={ICON_HEIGHT} justifyContent="center">
    {getOperatorLogo(getZoneOrSeasonTicketOperatorFromGeopositionOrLocalStorage(...sources)?.id) ?? (
      <TicketZoneColorIcon />
    )}
  </Box>
);

export function ZoneTicketButtonLoader(layout: Omit<BoxProps, 'children'>) {
  const { spacing } = useTheme();
  return (
    <Box flex={1}>
      <StaticCard colorScheme="white" padding={2} {...layout}>
        <PulsatingCircle size={spacing[7]} />
        <PulsatingRectangle width="80%" height={spacing[4]} style={{ marginTop: spacing[1.5] }} />
        <PulsatingRectangle height={spacing[5]} style={{ marginTop: spacing[1.5] }} />
      </StaticCard>
    </Box>
  );
}
