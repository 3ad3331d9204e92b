import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { TicketsStackRoute as Route } from '../../core/navigation/routes/TicketsStackRoute';
import { useDataOwnerKey } from '../../core/session/useDataOwnerKey';
import { operatingSystem } from '../../platform/operatingSystem';
import { LoyaltyProgramStack } from '../canopy';
import { CancelOrderResultScreen } from '../compensation/cancel-order/CancelOrderResultScreen';
import { CancelOrderScreen } from '../compensation/cancel-order/CancelOrderScreen';
import { StepfareCompletedTripsScreen } from '../period-discounts/completed-trips/StepfareCompletedTripsScreen';
import { StepfareOverviewScreen } from '../period-discounts/overview/StepfareOverviewScreen';
import { withRequiredLogin } from '../user-account/login/withRequiredLogin';
import { CancelledTripsScreen } from './former-lists/CancelledTripsScreen';
import { CompletedTripsScreen } from './former-lists/CompletedTripsScreen';
import { TicketsScreen } from './former-lists/TicketsScreen';
import { ZoneContractDetails } from './id-ticket/ZoneContractDetails';
import { LoadingTicketScreen } from './link/LoadingTicketScreen';
import { MyTripsScreen } from './my-trips/MyTripsScreen';
import { TransferredTicketDetails } from './my-trips/transferred/TransferredTicketDetails';
import { TransferredTripsScreen } from './my-trips/transferred/TransferredTripsScreen';
import { myTripsScreenTexts } from './myTripsScreenTexts';
import { CancelTicketScreen } from './older-ticket/cancel/CancelTicketScreen';
import { ChangeTicketScreen } from './older-ticket/change/ChangeTicketScreen';
import { RefundTicketScreen } from './older-ticket/change/RefundTicketScreen';
import { PeriodTicketDetails } from './older-ticket/details/PeriodTicketDetails';
import { TicketDetailsScreen } from './older-ticket/details/TicketDetailsScreen';
import { TransferTicketScreen } from './older-ticket/move/TransferTicketScreen';
import { TicketReceiptScreen } from './older-ticket/receipt/TicketReceiptScreen';
import { SeasonOrZoneTicketDetails } from './season-or-zone/SeasonOrZoneTicketDetails';
import { WebViewScreen } from './web-page/WebViewScreen';

const Stack = createStackNavigator();

const titled =
  (key: Parameters<typeof myTripsScreenTexts>[0], more: StackNavigationOptions = {}) =>
  () => ({
    title: myTripsScreenTexts(key) as string,
    ...more,
  });
const withoutTitle = () => ({ title: '' });
const withoutHeader = () => ({ headerShown: false });

const screens: [route: Route, component: ComponentType, options: () => StackNavigationOptions][] = [
  [Route.V2_TICKETS, withRequiredLogin(TicketsScreen), titled('tickets_title_bar')],
  [Route.MY_TRIPS, withRequiredLogin(MyTripsScreen), titled('tickets_title_bar', { headerShadowVisible: false })],
  [Route.SEASON_OR_ZONE_TICKET_DETAILS, SeasonOrZoneTicketDetails, titled('ticket_details_title_bar')],
  [Route.TRANSFERRED_TICKET_DETAILS, TransferredTicketDetails, titled('ticket_details_title_bar')],
  [Route.CANCEL_ORDER, withRequiredLogin(CancelOrderScreen), titled('cancel_ticket_title_bar')],
  [Route.CANCEL_ORDER_RESULT, CancelOrderResultScreen, titled('cancel_ticket_title_bar')],
  [Route.PERIOD_TICKET_DETAILS, PeriodTicketDetails, titled('ticket_details_title_bar')],
  [Route.COMPLETED_TRIPS, withRequiredLogin(CompletedTripsScreen), titled('completed_trips_title_bar')],
  [Route.CANCELLED_TRIPS, withRequiredLogin(CancelledTripsScreen), titled('cancelled_trips_title_bar')],
  [Route.TRANSFERRED_TRIPS, withRequiredLogin(TransferredTripsScreen), titled('transferred_trips_title_bar')],
  [Route.TICKET_DETAILS, TicketDetailsScreen, titled('ticket_details_title_bar')],
  [Route.TICKET_RECEIPT, TicketReceiptScreen, titled('ticket_receipt_title_bar')],
  [Route.CANCEL_TICKET, withRequiredLogin(CancelTicketScreen), titled('cancel_ticket_title_bar')],
  [Route.CHANGE_TICKET, ChangeTicketScreen, titled('change_ticket')],
  [Route.TRANSFER_TICKET, withRequiredLogin(TransferTicketScreen), titled('transfer_ticket_title_bar')],
  [Route.TICKET_REFUND, RefundTicketScreen, titled('compensation_and_discount_title_no')],
  [Route.TICKET_REFUND_CONDITIONS, WebViewScreen, withoutTitle],
  [Route.TICKET_INFO, WebViewScreen, withoutTitle],
  [Route.SEAT_RESERVATION_FEEDBACK_INFO, WebViewScreen, withoutTitle],
  [Route.STEPFARE_OVERVIEW, StepfareOverviewScreen, withoutTitle],
  [Route.STEPFARE_COMPLETED_TRIPS, StepfareCompletedTripsScreen, withoutTitle],
  [Route.LOYALTY_PROGRAM, LoyaltyProgramStack, withoutHeader],
  [Route.ZONE_CONTRACT_DETAILS, ZoneContractDetails, titled('ticket_details_title_bar')],
  [Route.LOADING_TICKET_SCREEN, LoadingTicketScreen, withoutHeader],
];

/** In a browser, the keyboard could reach floating headers that are covered by others. */
const headerMode = operatingSystem.name === 'web' ? 'screen' : 'float';

/**
 * The traveller's tickets: lists, details and actions. When another traveller signs in, the list starts afresh and
 * every screen opened from it closes.
 */
export function TicketsStack() {
  const holderKey = useDataOwnerKey();
  return (
    <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({ headerMode })} screenLayout={screenLoader}>
      {screens.map(([name, component, options]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={options}
          navigationKey={name === Route.MY_TRIPS ? undefined : holderKey}
        />
      ))}
    </Stack.Navigator>
  );
}
