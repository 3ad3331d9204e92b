import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { CompensationAndDiscountStackRoute } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserId } from '../../../core/session/userIdAtom';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import {
  BusOutline24Icon,
  ChangeDirectionFill24Icon,
  EditOutline24Icon,
  RefundKroneOutline24Icon,
} from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { buildSettings, myPageAddresses } from '../../../platform/buildSettings';
import { links } from '../../../platform/links';
import {
  isAnyLegTavoTrain,
  tripConsistingOfTavoTrainAndOtherTransport,
} from '../../../travel/leg-cards/live/isAnyLegTavoTrain';
import { isFullyCancelled } from '../../../travel/legs/itineraryPredicates';
import { myTripsTexts as text } from '../../../travel/trips/myTripsTexts';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { tripContainsTavoLeg } from '../../../travel/trips/tripContainsTavoLeg';
import { isTripExpired } from '../../../travel/trips/tripTimes';
import { CancelTripRow } from '../../compensation/cancel-trip/CancelTripRow';
import { TripCompensation } from '../../compensation/information/TripCompensation';
import { SendReceipt } from '../../tickets/receipt/SendReceipt';
import { SendTicketToUser } from '../../tickets/send/SendTicketToUser';
import { AddItineraryToCalendarButton } from '../../travel-planner/details/calendar/AddItineraryToCalendarButton';
import { OpenMapButton } from '../../travel-planner/details/map/OpenMapButton';
import { BicycleInformationContainer } from '../sections/BicycleInformationContainer';
import { ChangeTripModal } from '../sections/ChangeTripModal';
import { SleepCheckInInformation } from '../sections/SleepCheckInInformation';
import { VoiceOfNorwayContainer } from '../sections/VoiceOfNorwayContainer';
import { WheelchairHelpContacts } from '../sections/WheelchairHelpContacts';
import { tripScreenTexts } from '../tripScreenTexts';
import { getReturnTripQuery } from './getReturnTripQuery';
import { TripCO2eButton } from './TripCO2eButton';
import { getTripSections, isTripChangeable, isTripRestricted, isTripWithOwnBusesOnly } from './tripRules';

const analyticsEvents = createAnalyticsEvents('MY_TRIPS_ADD_TO_CALENDAR', 'MY_TRIPS_SHOW_CHANGE_TRIP_MODAL');

const ActionRow = (props: ComponentProps<typeof MenuNavigationButton>) => (
  <MenuNavigationButton textVariant="sm" fontWeight="normal" {...props} />
);

interface TripActionsProps {
  trip: ItineraryTrip;
  isCancelled: boolean;
  isStepfare: boolean;
  onOpenMap: () => void;
}

export function TripActions({ trip, isCancelled, isStepfare, onOpenMap }: TripActionsProps) {
  useRerenderEvery(60_000); // a trip can't be changed after its departure
  const { itinerary } = trip;
  const { spacing } = useTheme();
  const hasLiveMap = useFeatureFlag('show-live-map');
  const { hasTransportLocation, hasAudioGuide, hasWheelchair, hasBicycle, hasBed } = getTripSections(trip);
  const hasMapRow =
    !hasLiveMap || !isAnyLegTavoTrain(itinerary.legs) || tripConsistingOfTavoTrainAndOtherTransport(itinerary.legs);
  const isRestricted = isTripRestricted(trip);
  const userId = useUserId();
  const isReceived = Boolean(userId && trip.buyerUserId && trip.buyerUserId !== userId);
  const apart = { marginTop: spacing[4] };
  return (
    <>
      {hasTransportLocation ? <TransportLocationRow /> : null}
      {hasAudioGuide ? <VoiceOfNorwayContainer /> : null}
      {hasWheelchair ? <WheelchairHelpContacts /> : null}
      {hasBicycle ? <BicycleInformationContainer /> : null}
      {hasBed ? <SleepCheckInInformation /> : null}
      {hasMapRow ? <OpenMapButton onPress={onOpenMap} style={!hasTransportLocation && apart} /> : null}
      <ReturnTripRow trip={trip} style={!hasMapRow && apart} />
      <AddTripToCalendarButton trip={trip} />
      {isCancelled || isFullyCancelled(itinerary) ? null : (
        <TripCO2eButton itineraryId={itinerary.id} completed={isTripExpired(trip)} />
      )}
      {isReceived ? null : <SendReceipt orderId={trip.orderId} />}
      {isReceived || isCancelled || isStepfare || isTripExpired(trip) ? null : <SendTicketToUser trip={trip} />}
      {isRestricted || isTripWithOwnBusesOnly(trip) ? null : <CompensationRow trip={trip} />}
      {isTripChangeable(trip) && !isReceived && !isCancelled && !isRestricted && !isStepfare ? (
        <ChangeTripRow trip={trip} />
      ) : null}
      {isTripChangeable(trip) && !isCancelled ? <CancelTripRow trip={trip} /> : null}
    </>
  );
}

const handleTransportLocationLinkClick = () =>
  links.open(`${buildSettings.TAVO_NO_URL}/buss-for-tog`).catch(doNothingAndReturnUndefined);

/** Shows where replacement buses leave, which isn't at the platform. */
const TransportLocationRow = () => (
  <ActionRow
    icon={<BusOutline24Icon />}
    text={tripScreenTexts('location_title')}
    showLinkOutIcon
    onPress={handleTransportLocationLinkClick}
  />
);

function ReturnTripRow({ trip, style }: { trip: ItineraryTrip; style: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  const handleNavigateToReturnTripClick = () =>
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: {
        predefinedSearchQuery: getReturnTripQuery(trip.itinerary),
        fromHomeScreen: false,
        fromFavoritesScreen: false,
      },
    });
  if (!getReturnTripQuery(trip.itinerary)) return null;
  return (
    <ActionRow
      icon={<ChangeDirectionFill24Icon />}
      text={tripScreenTexts('buy_return')}
      onPress={handleNavigateToReturnTripClick}
      style={style}
    />
  );
}

const AddTripToCalendarButton = ({ trip: { itinerary } }: { trip: ItineraryTrip }) => (
  <AddItineraryToCalendarButton
    startTime={itinerary.departureTime}
    endTime={itinerary.arrivalTime}
    itinerary={itinerary}
    track={analyticsEvents.MY_TRIPS_ADD_TO_CALENDAR}
  />
);

function CompensationRow({ trip }: { trip: ItineraryTrip }) {
  const navigation = useNavigation();
  const information = useDisclosure();
  const hasClaimForm = useFeatureFlag('vis-nytt-refusjonsskjema');
  const handleRefundButtonPress = () => {
    if (hasClaimForm && tripContainsTavoLeg(trip)) {
      navigation.navigate(TripStackRoute.COMPENSATION_AND_DISCOUNT_STACK, {
        screen: CompensationAndDiscountStackRoute.WHAT_PROBLEM_SCREEN,
        params: { trip },
      });
    } else {
      information.onOpen();
    }
  };
  return (
    <>
      <ActionRow icon={<RefundKroneOutline24Icon />} text={text('compensation')} onPress={handleRefundButtonPress} />
      <TripCompensation trip={trip} isVisible={information.isOpen} onClose={information.onClose} />
    </>
  );
}

function ChangeTripRow({ trip: { itinerary, numberOfPassengers } }: { trip: ItineraryTrip }) {
  const modal = useDisclosure();
  const isSweden = useIsAppRegionSweden();
  const open = () => {
    modal.onOpen();
    analyticsEvents.MY_TRIPS_SHOW_CHANGE_TRIP_MODAL();
  };
  return (
    <>
      <ActionRow icon={<EditOutline24Icon />} text={tripScreenTexts('change_journey_title')} onPress={open} />
      <ChangeTripModal
        isOpen={modal.isOpen}
        onClose={modal.onClose}
        numberOfPassengers={numberOfPassengers}
        from={itinerary.from.displayName}
        to={itinerary.to.displayName}
        url={isSweden ? myPageAddresses.sweden : myPageAddresses.norway}
      />
    </>
  );
}
