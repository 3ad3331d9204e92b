import type { NavigationState, PartialState } from '@react-navigation/native';
import { systemWindows } from '../../platform/systemWindows';
import { createSimpleStateStore } from '../session/createSimpleStateStore';
import { isReadyRef, navigationRef } from './navigationRef';
import { closeLayers } from './openLayers';
import { MainAppRoute } from './routes/MainAppRoute';
import { MultiModalBookingStackRoute } from './routes/MultiModalBookingStackRoute';
import { TaxiStackRoute } from './routes/TaxiStackRoute';
import { TripStackRoute } from './routes/TripStackRoute';
import { ZoneTicketModalStackRoute } from './routes/ZoneTicketModalStackRoute';
import { isTypedTextIn, isTypedTextInLayer } from './typedTexts';

/** The target of a link or push message, as arguments for `navigate`. */
export interface Destination {
  name: string;
  params?: { screen?: string; params?: object; pop?: boolean } | undefined;
  pop?: boolean | undefined;
}

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

/** Stacks whose later steps depend on choices made in earlier ones. */
const STACKS_OF_STEPS = new Set<string>([
  TripStackRoute.COMPENSATION_AND_DISCOUNT_STACK,
  MainAppRoute.BOOKING_STACK,
  MainAppRoute.MULTIMODAL_BOOKING_STACK,
  MainAppRoute.ZONE_TICKET_MODAL_STACK,
  MainAppRoute.SEASON_TICKET_LOCAL_OPERATORS_STACK,
  MainAppRoute.SEASON_TICKET_TRAIN_STACK,
  MainAppRoute.SEASON_TICKET_BUS_STACK,
  MainAppRoute.SEASON_TICKET_TRAIN_SWEDEN_STACK,
  MainAppRoute.FLEX_TICKET_STACK,
  MainAppRoute.NEW_PROFILE_STACK,
]);

/** On these screens the purchase is complete, so closing their stack loses nothing. */
const RECEIPTS = new Set<string | undefined>([
  MultiModalBookingStackRoute.FLEX_RIDE_RECEIPT,
  ZoneTicketModalStackRoute.SEND_TO_OTHERS_RECEIPT_SCREEN,
]);

function withInnerRoutes(route: Route): Route[] {
  const inner = route.state?.routes ?? [];
  return RECEIPTS.has(inner.at(-1)?.name) ? [] : [route, ...inner.flatMap(withInnerRoutes)];
}

/** The routes that navigating to the destination would close: all above a screen that is already open. */
function getRoutesInTheWay({ routes, type }: State, { name, params, pop = false }: Destination): Route[] {
  const position = routes.findLastIndex((route) => route.name === name);
  const isReached = type === 'tab' || pop || position === routes.length - 1;
  const route = isReached ? routes[position] : undefined;
  if (!route) return [];
  const above = type === 'tab' ? [] : routes.slice(position + 1);
  const inside =
    route.state && params?.screen ? getRoutesInTheWay(route.state, { ...params, name: params.screen }) : [];
  return [...above.flatMap(withInnerRoutes), ...inside];
}

const isUnfinished = ({ key = '', name, state }: Route): boolean =>
  isTypedTextIn(key) ||
  // Not the whole taxi stack, since it also shows taxis already ordered, where there is nothing to lose.
  name === TaxiStackRoute.TAXI_CONFIRMATION ||
  (STACKS_OF_STEPS.has(name) && (state?.routes.length ?? 0) > 1);

export function wouldDiscardInput(destination: Destination): boolean {
  const state = isReadyRef.current ? navigationRef.getRootState() : undefined;
  return isTypedTextInLayer() || (state ? getRoutesInTheWay(state, destination).some(isUnfinished) : false);
}

/** A destination that waits for the traveller's consent, because opening it would discard typed text or choices. */
export const pendingDestination = createSimpleStateStore<{ destination: Destination; open: () => void } | null>(
  null,
  'phone',
);

/** Opens the screen that a link or push message leads to. Asks first if that would discard something unfinished. */
export function openFromOutside(destination: Destination, navigate: () => void): void {
  const open = () => {
    pendingDestination.set(null);
    closeLayers();
    systemWindows.whenGone(navigate);
  };
  if (wouldDiscardInput(destination)) pendingDestination.set({ destination, open });
  else open();
}
