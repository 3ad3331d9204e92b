import { analytics } from '../../platform/analytics';
import { featureCalls } from '../featureCalls';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { screenNameFromRouteMap } from './screenNameFromRouteMap';
import { createGAFriendlyEventName, trackEventToGA } from './trackEventToGA';

interface Route {
  name: string;
  params?: object | undefined;
}

/** While a flow's code is still loading, its placeholder is the focused route; the real screen follows. */
const isStillLoading = ({ params }: Route) => params !== undefined && 'screen' in params;

/** Reports the focused screen if it differs from the last tracked one, and remembers it in `lastTrackedRouteName`. */
export function trackScreenView(
  lastTrackedRouteName: { current?: string | undefined },
  navigation: { getCurrentRoute(): Route | undefined },
): void {
  const route = navigation.getCurrentRoute();
  if (!route || isStillLoading(route) || route.name === lastTrackedRouteName.current) return;
  lastTrackedRouteName.current = route.name;
  const screenName = getScreenNameFromRoute(route);
  trackScreenViewToGA(screenName);
  featureCalls.trackScreenViewToMoengange(screenName);
}

export function getScreenNameFromRoute(route?: Route): string {
  const name = String(route?.name);
  if (Object.hasOwn(screenNameFromRouteMap, name)) return screenNameFromRouteMap[name] ?? name;
  remoteLogger.error(LogSource.APP_GENERAL, `${name} not found in screenNameFromRouteMap, please add it.`);
  return name;
}

export function trackScreenViewToGA(screenName: string): void {
  const view = { screen_name: screenName, screen_class: screenName };
  analytics.logScreenView(view).catch(doNothingAndReturnUndefined);
  trackEventToGA(createGAFriendlyEventName(`Screen_${screenName}`));
}
