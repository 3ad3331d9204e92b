import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { Path, Svg } from 'react-native-svg';
import { PicturePopup } from '../../../components/dialogs/PicturePopup';
import { useUninvitedPopup } from '../../../components/dialogs/useUninvitedPopup';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { showPlatformMarkingPopupAtom } from '../../../core/lifecycle/startPopupAtoms';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { runsOnBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { showNewBadgeOnPlatformButton } from '../../trip/leg-cards/platform-marking/showNewBadgeOnPlatformButton';
import { usePlatformMarking } from '../../trip/leg-cards/platform-marking/usePlatformMarking';
import { getHasClosedPlatformMarkingPopup, hidePlatformMarkingPopup } from './closedPlatformMarkingPopup';
import { getActiveBergensbanenTrip } from './getActiveBergensbanenTrip';
import { hasHiddenPopupForSessionAtom } from './platformMarkingPopupAtoms';
import { platformMarkingPopupTexts as text } from './platformMarkingPopupTexts';
import { TwoTravellersHoliday } from './TwoTravellersHoliday';

const analyticsEvents = createAnalyticsEvents(
  'WHERE_ON_PLATFORM_NUDGE_CLOSE',
  'WHERE_ON_PLATFORM_NUDGE_MAYBE_LATER',
  'WHERE_ON_PLATFORM_NUDGE_YES',
  'WHERE_ON_PLATFORM_SHOW_NUDGE',
);

/** Tells travellers with a seat on the Bergen Line that the app shows where to wait on the platform. */
export function PlatformMarkingPopup({ ticketsAndTrips }: { ticketsAndTrips: TicketListItem[] }) {
  const navigation = useNavigation();
  const trip = useMemo(() => getActiveBergensbanenTrip(ticketsAndTrips), [ticketsAndTrips]);
  const data = usePlatformMarking(trip?.itinerary.legs.find(runsOnBergensbanen));
  const isOn = useFeatureFlag('show-platform-marking-popup');
  const mayShow = useAtomValue(showPlatformMarkingPopupAtom);
  const [isPutOff, setIsPutOff] = useAtom(hasHiddenPopupForSessionAtom);
  const setIsButtonNew = useSetAtom(showNewBadgeOnPlatformButton);
  const popup = useUninvitedPopup({
    isWanted: isOn && data !== null && !isPutOff && mayShow,
    getHasClosed: getHasClosedPlatformMarkingPopup,
    onPlanned: analyticsEvents.WHERE_ON_PLATFORM_SHOW_NUDGE,
  });
  if (!popup.shouldMountPopup || !trip) return null;

  const closeForGood = () => {
    popup.onClosePopup();
    hidePlatformMarkingPopup();
  };
  const refuse = () => {
    closeForGood();
    analyticsEvents.WHERE_ON_PLATFORM_NUDGE_CLOSE();
  };
  const putOff = () => {
    setIsPutOff(true);
    popup.onClosePopup();
    analyticsEvents.WHERE_ON_PLATFORM_NUDGE_MAYBE_LATER();
  };
  const accept = () => {
    setIsButtonNew(true);
    closeForGood();
    analyticsEvents.WHERE_ON_PLATFORM_NUDGE_YES();
    navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params: { trip } });
  };
  return (
    <PicturePopup
      isVisible={popup.isOpenPopup}
      onClose={refuse}
      onHide={popup.onHidePopup}
      renderPicture={renderPicture}
      heading={text('popup_heading')}
      text={text('popup_text')}
      laterText={text('later')}
      onLater={putOff}
      acceptText={text('yes_show_me')}
      onAccept={accept}
    />
  );
}

const renderPicture = (width: number) => (
  <Box backgroundColor="mint" borderTopLeftRadius="md" borderTopRightRadius="md" paddingTop={4} alignItems="center">
    <TwoTravellersHoliday width={110} />
    <Wave width={width} />
  </Box>
);

const [WAVE_WIDTH, WAVE_HEIGHT] = [339, 47];

const Wave = ({ width }: { width: number }) => (
  <Svg
    width={width}
    height={(width * WAVE_HEIGHT) / WAVE_WIDTH}
    viewBox={`0 0 ${WAVE_WIDTH} ${WAVE_HEIGHT}`}
    preserveAspectRatio="none"
  >
    <Path
      d="M0 0C44.288 15.142 103.915 24.418 169.5 24.418C235.085 24.418 294.712 15.142 339 0V47H0Z"
      fill={useTheme().colors.white}
    />
  </Svg>
);
