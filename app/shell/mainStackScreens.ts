import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { navigationOptionsWithDefaults } from '../components/layout/navigationOptions';
import { MainAppRoute } from '../core/navigation/routes/MainAppRoute';
import { AppRatingScreen } from '../screens/app-rating';
import { BookingStack, MultiModalBookingStack } from '../screens/booking';
import { LoyaltyProgramStack, PDFView } from '../screens/canopy';
import {
  DeparturesAndArrivalsStack,
  DeviationSwedenStack,
  departuresAndArrivalsStackOptions,
} from '../screens/departures';
import { ExtraZonesModalStack } from '../screens/extra-zones';
import { FeedbackStack } from '../screens/feedback';
import { FlexTicketStack } from '../screens/flex-tickets';
import { IdTicketInspectionScreen, TicketInspectionScreen } from '../screens/inspection';
import { MenuStack } from '../screens/menu';
import { OnboardingStack } from '../screens/onboarding';
import { PassengerSelectorStack } from '../screens/passengers';
import { DiscountAgreementsStack, RepeatSingleTicketPurchaseScreen } from '../screens/period-discounts';
import { RenewTicketStack } from '../screens/renewal';
import { RepeatPurchaseScreen } from '../screens/repeat-purchase';
import {
  OperatorSelectionScreen,
  SeasonTicketBusStack,
  SeasonTicketLocalOperatorsStack,
  SeasonTicketTrainStack,
  SeasonTicketTrainSwedenStack,
  VovavCampaignScreen,
} from '../screens/season-tickets';
import { SeatReservationStack } from '../screens/seat-reservation';
import { AppSurveyModalStack } from '../screens/surveys';
import { TaxiRatingScreen, TaxiStack } from '../screens/taxi';
import { TicketsStack } from '../screens/tickets';
import { TravelPlannerStack } from '../screens/travel-planner';
import { TripStack } from '../screens/trip';
import { NewProfileStack } from '../screens/user-account';
import { ZoneTicketModalStack } from '../screens/zone-tickets';
import { BottomTabNavigator } from './BottomTabNavigator';
import { shellTexts } from './shellTexts';

type Options = StackNavigationOptions | ((screen: { route: { params?: object } }) => StackNavigationOptions);

/** Keeps the screen behind visible, but only when it opens as a drawer. */
const getDeparturesOptions: Options = ({ route: { params = {} } }) =>
  'isBottomDrawer' in params && params.isBottomDrawer === true ? departuresAndArrivalsStackOptions : {};

const withHeader = (options: StackNavigationOptions = {}) => ({
  ...navigationOptionsWithDefaults(options),
  headerShown: true,
});

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
export type Screens = [route: MainAppRoute, component: ComponentType<any>, options?: Options][];

/** Screens with tickets or personal details. They close before another traveller could see them. */
export const personalScreens: Screens = [
  [MainAppRoute.TRIP_STACK, TripStack],
  [MainAppRoute.TICKETS_STACK, TicketsStack],
  [MainAppRoute.TICKET_INSPECTION_SCREEN, TicketInspectionScreen],
  [MainAppRoute.ID_TICKET_INSPECTION_SCREEN, IdTicketInspectionScreen],
  [MainAppRoute.APP_SURVEY_MODAL_STACK, AppSurveyModalStack],
  [MainAppRoute.TAXI_STACK, TaxiStack],
  [MainAppRoute.TAXI_RATING_SCREEN, TaxiRatingScreen],
  [MainAppRoute.FEEDBACK_STACK, FeedbackStack],
];

/** All other routes of the main stack. Stacks have their own headers; options here are for single screens. */
export const mainStackScreens: Screens = [
  [MainAppRoute.BOTTOM_TAB_NAVIGATOR, BottomTabNavigator],
  [MainAppRoute.TRAVEL_PLANNER_STACK, TravelPlannerStack],
  [MainAppRoute.MULTIMODAL_BOOKING_STACK, MultiModalBookingStack],
  [MainAppRoute.BOOKING_STACK, BookingStack],
  [MainAppRoute.NEW_PROFILE_STACK, NewProfileStack],
  [MainAppRoute.SEAT_RESERVATION_STACK, SeatReservationStack],
  [MainAppRoute.RENEW_TICKET_STACK, RenewTicketStack],
  [MainAppRoute.DEPARTURES_STACK, DeparturesAndArrivalsStack, getDeparturesOptions],
  [MainAppRoute.EXTRA_ZONES_MODAL_STACK, ExtraZonesModalStack],
  [MainAppRoute.ZONE_TICKET_MODAL_STACK, ZoneTicketModalStack],
  [MainAppRoute.SEASON_TICKET_LOCAL_OPERATORS_STACK, SeasonTicketLocalOperatorsStack],
  [MainAppRoute.SEASON_TICKET_TRAIN_STACK, SeasonTicketTrainStack],
  [MainAppRoute.SEASON_TICKET_BUS_STACK, SeasonTicketBusStack],
  [MainAppRoute.FLEX_TICKET_STACK, FlexTicketStack],
  [MainAppRoute.PDF_VIEW_MODAL_STACK, PDFView],
  [MainAppRoute.PASSENGER_SELECTOR_STACK, PassengerSelectorStack],
  [MainAppRoute.LOYALTY_PROGRAM_STACK, LoyaltyProgramStack],
  [MainAppRoute.APP_RATING_SCREEN, AppRatingScreen],
  [MainAppRoute.MENU_STACK, MenuStack],
  [MainAppRoute.OPERATOR_SELECTION, OperatorSelectionScreen],
  [MainAppRoute.REPEAT_PURCHASE, RepeatPurchaseScreen, () => withHeader({ title: shellTexts('repeat_purchase') })],
  [MainAppRoute.REPEAT_PURCHASE_SINGLE_TICKET, RepeatSingleTicketPurchaseScreen],
  [MainAppRoute.DISCOUNT_AGREEMENTS_STACK, DiscountAgreementsStack],
  [MainAppRoute.VOVAV_CAMPAIGN, VovavCampaignScreen, () => withHeader({ title: shellTexts('vovav_season_ticket') })],
  [MainAppRoute.ONBOARDING, OnboardingStack],
  [MainAppRoute.SEASON_TICKET_TRAIN_SWEDEN_STACK, SeasonTicketTrainSwedenStack],
  [MainAppRoute.DEVIATION_INFO_SWEDEN, DeviationSwedenStack],
];
