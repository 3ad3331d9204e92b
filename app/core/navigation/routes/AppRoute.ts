import type { AppSurveyModalStackRoute } from './AppSurveyModalStackRoute';
import type { BookingStackRoute } from './BookingStackRoute';
import type { CompensationAndDiscountStackRoute } from './CompensationAndDiscountStackRoute';
import type { DeparturesAndArrivalsStackRoute } from './DeparturesAndArrivalsStackRoute';
import type { DeveloperStackRoute } from './DeveloperStackRoute';
import type { DeviationSwedenStackRoute } from './DeviationSwedenStackRoute';
import type { DiscountAgreementsStackRoute } from './DiscountAgreementsStackRoute';
import type { ExtraZonesModalStackRoute } from './ExtraZonesModalStackRoute';
import type { FeedbackStackRoute } from './FeedbackStackRoute';
import type { FlexTicketStackRoute } from './FlexTicketStackRoute';
import type { HomeScreenStackRoute } from './HomeScreenStackRoute';
import type { LoyaltyProgramStackRoute } from './LoyaltyProgramStackRoute';
import type { MainAppRoute } from './MainAppRoute';
import type { MenuStackRoute } from './MenuStackRoute';
import type { MultiModalBookingStackRoute } from './MultiModalBookingStackRoute';
import type { NewProfileStackRoute } from './NewProfileStackRoute';
import type { OnboardingStackRoute } from './OnboardingStackRoute';
import type { OrbelStackRoute } from './OrbelStackRoute';
import type { PassengerSelectorStackRoute } from './PassengerSelectorStackRoute';
import type { RenewTicketStackRoute } from './RenewTicketStackRoute';
import type { SearchAndBuyStackRoute } from './SearchAndBuyStackRoute';
import type { SeasonTicketBusStackRoute } from './SeasonTicketBusStackRoute';
import type { SeasonTicketLocalOperatorsStackRoute } from './SeasonTicketLocalOperatorsStackRoute';
import type { SeasonTicketTrainStackRoute } from './SeasonTicketTrainStackRoute';
import type { SeasonTicketTrainSwedenStackRoute } from './SeasonTicketTrainSwedenStackRoute';
import type { SeatReservationStackRoute } from './SeatReservationStackRoute';
import type { TabNavigatorRoute } from './TabNavigatorRoute';
import type { TaxiStackRoute } from './TaxiStackRoute';
import type { TicketsStackRoute } from './TicketsStackRoute';
import type { TravelPlannerStackRoute } from './TravelPlannerStackRoute';
import type { TripStackRoute } from './TripStackRoute';
import type { ZoneTicketModalStackRoute } from './ZoneTicketModalStackRoute';

/** All screen names. Some exist in several stacks. */
export type AppRoute =
  | AppSurveyModalStackRoute
  | BookingStackRoute
  | CompensationAndDiscountStackRoute
  | DeparturesAndArrivalsStackRoute
  | DeveloperStackRoute
  | DeviationSwedenStackRoute
  | DiscountAgreementsStackRoute
  | ExtraZonesModalStackRoute
  | FeedbackStackRoute
  | FlexTicketStackRoute
  | HomeScreenStackRoute
  | LoyaltyProgramStackRoute
  | MainAppRoute
  | MenuStackRoute
  | MultiModalBookingStackRoute
  | NewProfileStackRoute
  | OnboardingStackRoute
  | OrbelStackRoute
  | PassengerSelectorStackRoute
  | RenewTicketStackRoute
  | SearchAndBuyStackRoute
  | SeasonTicketBusStackRoute
  | SeasonTicketLocalOperatorsStackRoute
  | SeasonTicketTrainStackRoute
  | SeasonTicketTrainSwedenStackRoute
  | SeatReservationStackRoute
  | TabNavigatorRoute
  | TaxiStackRoute
  | TicketsStackRoute
  | TravelPlannerStackRoute
  | TripStackRoute
  | ZoneTicketModalStackRoute;
