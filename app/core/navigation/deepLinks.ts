import {
  getActionFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { buildSettings } from '../../platform/buildSettings';
import { links } from '../../platform/links';
import { randomUuid } from '../../platform/randomUuid';
import { createGAFriendlyEventName, trackEventToGA } from '../analytics/trackEventToGA';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { type Destination, openFromOutside } from './openFromOutside';
import { HomeScreenStackRoute } from './routes/HomeScreenStackRoute';
import { LoyaltyProgramStackRoute } from './routes/LoyaltyProgramStackRoute';
import { MainAppRoute } from './routes/MainAppRoute';
import { SearchAndBuyStackRoute } from './routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from './routes/TabNavigatorRoute';
import { TaxiStackRoute } from './routes/TaxiStackRoute';
import { TicketsStackRoute } from './routes/TicketsStackRoute';
import { TravelPlannerStackRoute } from './routes/TravelPlannerStackRoute';
import { ZoneTicketModalStackRoute } from './routes/ZoneTicketModalStackRoute';

type Linking = LinkingOptions<ParamListBase>;

/** The framework's own type doesn't know which routes are nested in which. */
interface LinkedRoutes {
  [route: string]:
    | string
    | { path: string; parse: Record<string, (value: string) => unknown> }
    | { screens: LinkedRoutes };
}

/** Scheme and host of links that open the app, for example links with a pickup code. */
export const { UNIVERSAL_LINK_PREFIX } = buildSettings;

/** The home screen receives a ticket whenever `sessionId` changes, so the same code can be opened twice. */
export const createPickupcodeWithRandomId = (code: string) => ({ code, sessionId: randomUuid() });

const linkedRoutes: LinkedRoutes = {
  [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: {
    screens: {
      [TabNavigatorRoute.HOME_SCREEN_STACK]: {
        screens: {
          [HomeScreenStackRoute.HOME_SCREEN]: {
            path: 'hjem/:pickupcode?',
            parse: { pickupcode: createPickupcodeWithRandomId },
          },
        },
      },
      [TabNavigatorRoute.SEARCH_AND_BUY_STACK]: {
        screens: { [SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN]: 'sok-og-kjop' },
      },
    },
  },
  [MainAppRoute.TAXI_STACK]: { screens: { [TaxiStackRoute.TAXI_SELECTION_SCREEN]: 'taxi' } },
  [MainAppRoute.ZONE_TICKET_MODAL_STACK]: {
    screens: { [ZoneTicketModalStackRoute.ZONE_TICKET_SCREEN]: 'lokalbillett' },
  },
  [MainAppRoute.TRAVEL_PLANNER_STACK]: {
    screens: { [TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH]: 'reisesok' },
  },
  [MainAppRoute.LOYALTY_PROGRAM_STACK]: {
    screens: { [LoyaltyProgramStackRoute.LOYALTY_PROGRAM_LANDING]: 'canopy' },
  },
  [MainAppRoute.TICKETS_STACK]: { screens: { [TicketsStackRoute.LOADING_TICKET_SCREEN]: 'billett/:orderId' } },
  [MainAppRoute.OPERATOR_SELECTION]: 'periodebillett',
};

export const deepLinkingConfig = {
  initialRouteName: MainAppRoute.BOTTOM_TAB_NAVIGATOR,
  screens: linkedRoutes,
} as NonNullable<Linking['config']>;

type LinkedState = ReturnType<typeof getStateFromPath>;

type PathState = Parameters<NonNullable<Linking['getPathFromState']>>[0];

/** Counts the screens below the top one. Tabs lie side by side, so they don't count. */
function countScreensBelow({ index, routes, type }: PathState): number {
  const position = index ?? routes.length - 1;
  const inside = routes[position]?.state;
  return (type === 'tab' ? 0 : position) + (inside ? countScreensBelow(inside) : 0);
}

/** The navigation state for a path; undefined if the app has no such path. */
export function getLinkedState(path: string, config: Linking['config'] = deepLinkingConfig): LinkedState {
  // The query is cut off, or it would end up in the screen's parameters.
  const [plainPath = ''] = path.split(/[?#]/);
  return plainPath.replaceAll('/', '') ? getStateFromPath(plainPath, config) : undefined;
}

/** Like `getLinkedState`, but as arguments for `navigate`. */
export function getDestination(path: string): Destination | undefined {
  const state = getLinkedState(path);
  const action = state && getActionFromState(state, deepLinkingConfig);
  return action?.type === 'NAVIGATE' ? (action.payload as Destination) : undefined;
}

/** Configures how the navigation container turns links into screens. The host defines the scheme. */
export function getNavigationLinking(uriPrefix: string): Linking {
  const prefixes = [UNIVERSAL_LINK_PREFIX, `${uriPrefix}://`];
  links.setOwnPrefixes(prefixes);
  return {
    prefixes,
    config: deepLinkingConfig,
    // The app opens its launch link itself, once the container is ready.
    getInitialURL: () => null,
    getStateFromPath: (path, config) => getLinkedState(path, config as Linking['config']),
    // In a browser the path stays "/", so that a reload starts the app as on a phone. The number keeps the browser's
    // history in step when the app closes several screens at once.
    getPathFromState: (state) => `/?${countScreensBelow(state)}`,
    subscribe: (listener) =>
      links.subscribe((url) => {
        trackDeepLink(url);
        const prefix = prefixes.find((own) => url.startsWith(own));
        const destination = prefix && getDestination(url.slice(prefix.length));
        if (destination) openFromOutside(destination, () => listener(url));
        else listener(url);
      }),
  };
}

/** Logs which kind of link was opened. */
export function trackDeepLink(url: string): void {
  if (!url) return;
  try {
    const path = [`${UNIVERSAL_LINK_PREFIX}/`, 'brenk://', 'kvelmora://'].reduce(
      (rest, prefix) => rest.replace(prefix, ''),
      url,
    );
    const firstPart = path.split('/')[0] || 'empty';
    const name = firstPart.split('?')[0] || 'empty';
    trackEventToGA(createGAFriendlyEventName(`Deep_link_${name}`));
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, 'Error when trying to track deep link event', error);
  }
}
