import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { DialogBody } from '../../../components/dialogs/DialogBody';
import { Modal } from '../../../components/dialogs/Modal';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { showPlatformMarkingPopupAtom } from '../../../core/lifecycle/startPopupAtoms';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { showNewBadgeOnPlatformButton } from '../../../travel/leg-cards/platform-marking/showNewBadgeOnPlatformButton';
import { usePlatformMarking } from '../../../travel/leg-cards/platform-marking/usePlatformMarking';
import { runsOnBergensbanen } from '../../../travel/legs/isLegBergensbanen';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { hidePlatformMarkingPopup } from './closedPlatformMarkingPopup';
import { getActiveBergensbanenTrip } from './getActiveBergensbanenTrip';
import { hasHiddenPopupForSessionAtom } from './platformMarkingPopupAtoms';
import { platformMarkingPopupTexts as text } from './platformMarkingPopupTexts';
import { TwoTravellersHoliday } from './TwoTravellersHoliday';
import { usePlatformMarkingPopup } from './usePlatformMarkingPopup';

const analyticsEvents = createAnalyticsEvents(
  'WHERE_ON_PLATFORM_NUDGE_CLOSE',
  'WHERE_ON_PLATFORM_NUDGE_MAYBE_LATER',
  'WHERE_ON_PLATFORM_NUDGE_YES',
);

/** Tells whoever has a seat on the Bergen Line that the app knows where on the platform to wait for it. */
export function PlatformMarkingPopup({ ticketsAndTrips }: { ticketsAndTrips: TicketListItem[] }) {
  const navigation = useNavigation();
  const trip = useMemo(() => getActiveBergensbanenTrip(ticketsAndTrips), [ticketsAndTrips]);
  const data = usePlatformMarking(trip?.itinerary.legs.find(runsOnBergensbanen));
  const isOn = useFeatureFlag('show-platform-marking-popup');
  const mayShow = useAtomValue(showPlatformMarkingPopupAtom);
  const [isPutOff, setIsPutOff] = useAtom(hasHiddenPopupForSessionAtom);
  const setIsButtonNew = useSetAtom(showNewBadgeOnPlatformButton);
  const popup = usePlatformMarkingPopup(isOn && data !== null && !isPutOff && mayShow);
  if (!popup.shouldMountPopup || !trip) return null;

  const closeForGood = () => {
    popup.close();
    hidePlatformMarkingPopup();
  };
  const refuse = () => {
    closeForGood();
    analyticsEvents.WHERE_ON_PLATFORM_NUDGE_CLOSE();
  };
  const putOff = () => {
    setIsPutOff(true);
    popup.close();
    analyticsEvents.WHERE_ON_PLATFORM_NUDGE_MAYBE_LATER();
  };
  const accept = () => {
    setIsButtonNew(true);
    closeForGood();
    analyticsEvents.WHERE_ON_PLATFORM_NUDGE_YES();
    navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params: { trip } });
  };
  return (
    <PopupCard
      isVisible={popup.isOpenPopup}
      onClose={refuse}
      onHide={popup.onHidePopup}
      onLater={putOff}
      onAccept={accept}
    />
  );
}

interface PopupCardProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called when it has faded away. */
  onHide: () => void;
  onLater: () => void;
  onAccept: () => void;
}

function PopupCard({ isVisible, onClose, onHide, onLater, onAccept }: PopupCardProps) {
  const { borderRadii, spacing } = useTheme();
  const window = useWindowDimensions();
  const width = Math.min(window.width, window.height) - 2 * spacing[4];
  return (
    <Modal
      isVisible={isVisible}
      onRequestClose={onClose}
      onModalHide={onHide}
      modalStyle={{ marginHorizontal: spacing[3] }}
      contentStyle={{ alignSelf: 'center', width, borderRadius: borderRadii.md }}
    >
      <DialogBody>
        <Box
          backgroundColor="mint"
          borderTopLeftRadius="md"
          borderTopRightRadius="md"
          paddingTop={4}
          alignItems="center"
        >
          <TwoTravellersHoliday width={110} />
          <Wave width={width} />
        </Box>
        <Box marginHorizontal={4} marginBottom={2}>
          <Text variant="lg" fontWeight="bold" textAlign="center" marginBottom={2} accessibilityRole="header">
            {text('popup_heading')}
          </Text>
          <Text variant="sm" textAlign="center">
            {text('popup_text')}
          </Text>
        </Box>
      </DialogBody>
      <Box position="absolute" style={{ top: spacing[2], right: spacing[2] }}>
        <CloseButton size="sm" color="darkGrey" onPress={onClose} />
      </Box>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        marginHorizontal={3}
        marginVertical={2}
        style={{ columnGap: spacing[2] }}
      >
        <Button variant="tertiary" size="md" marginBottom={2} style={{ flexGrow: 1 }} onPress={onLater}>
          {text('later')}
        </Button>
        <Button variant="primary" size="md" marginBottom={2} style={{ flexGrow: 1 }} onPress={onAccept}>
          {text('yes_show_me')}
        </Button>
      </Box>
    </Modal>
  );
}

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
