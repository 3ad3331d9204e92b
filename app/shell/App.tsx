import { NavigationContainer } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useMemo, useRef } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { KeyboardProvider } from '../components/layout/KeyboardProvider';
import { trackScreenView } from '../core/analytics/trackScreenView';
import { isAndroid, isIos } from '../core/device/device';
import { setReactNativeHasLoaded } from '../core/device/hostBridge';
import { HomeScreenSettingsProvider } from '../core/home-settings/HomeScreenSettingsProvider';
import { getNavigationLinking } from '../core/navigation/deepLinks';
import { isReadyRef, navigationRef } from '../core/navigation/navigationRef';
import { hasValue } from '../core/remoteData/LocalLoadable';
import { doNothingAndReturnUndefined } from '../core/storage/doNothingAndReturnUndefined';
import { OrbelProvider } from '../design-system/OrbelProvider';
import { GestureHandlerRootView } from '../platform/GestureHandlerRootView';
import { systemWindows } from '../platform/systemWindows';
import type { HostProps } from '../platform/types';
import { TaxiContextProvider } from '../screens/taxi';
import { ItineraryOfferProvider } from '../travel/offers/ItineraryOfferProvider';
import { BookingContextProvider } from '../travel/orders/BookingContextProvider';
import { ItineraryProvider } from '../travel/search/itinerary-context/ItineraryProvider';
import { useAppInitialNavigationState } from './firstTab';
import { hasFirstScreenAtom } from './hasFirstScreenAtom';
import { MainStack } from './MainStack';
import { navigateToInitialUrl } from './navigateToInitialUrl';
import { PlatformStatusBar } from './PlatformStatusBar';
import { SplashScreen } from './SplashScreen';
import { useLinksInBrowser } from './useLinksInBrowser';

/** Milliseconds for showing the first screen before other work begins. */
const TIME_TO_DRAW = 50;

/** The page title in browsers: the screen's own, or that of its header. */
const getPageTitle = (options: { pageTitle?: string; title?: string } = {}) =>
  [options.pageTitle ?? options.title, 'Tavo'].filter(Boolean).join(' – ');

/** Mounts the navigation once the first screen is known. */
export function App({ initialUrl, uriPrefix }: HostProps) {
  const initialState = useAppInitialNavigationState(initialUrl);
  const linking = useMemo(() => getNavigationLinking(uriPrefix), [uriPrefix]);
  const lastTrackedRouteName = useRef<string>(undefined);
  useLinksInBrowser(linking);
  const setHasFirstScreen = useSetAtom(hasFirstScreenAtom);

  const onReady = () => {
    if (isAndroid()) setReactNativeHasLoaded().catch(doNothingAndReturnUndefined);
    isReadyRef.current = true;
    trackScreenView(lastTrackedRouteName, navigationRef);
    navigateToInitialUrl(initialUrl);
    setTimeout(() => setHasFirstScreen(true), TIME_TO_DRAW);
  };

  if (!hasValue(initialState)) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }} onTouchStart={systemWindows.noticeTouch}>
      {/* Without initial metrics the first render would be empty and replace the splash screen with nothing. */}
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <PlatformStatusBar barStyle="dark-content" />
        <NavigationContainer
          linking={linking}
          initialState={initialState.content}
          ref={navigationRef}
          onReady={onReady}
          onStateChange={() => trackScreenView(lastTrackedRouteName, navigationRef)}
          documentTitle={{ formatter: getPageTitle }}
        >
          <OrbelProvider>
            <KeyboardProvider>
              <HomeScreenSettingsProvider>
                <ItineraryOfferProvider>
                  <BookingContextProvider>
                    <TaxiContextProvider>
                      <ItineraryProvider>
                        {isIos() && <SplashScreen />}
                        <MainStack />
                      </ItineraryProvider>
                    </TaxiContextProvider>
                  </BookingContextProvider>
                </ItineraryOfferProvider>
              </HomeScreenSettingsProvider>
            </KeyboardProvider>
          </OrbelProvider>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
