import { render } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactElement, ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { HomeScreenSettingsProvider } from '../core/home-settings/HomeScreenSettingsProvider';
import { appStore } from '../core/state/appStore';
import { OrbelProvider } from '../design-system/OrbelProvider';

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 48, right: 0, bottom: 24, left: 0 },
};

const App = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <SafeAreaProvider initialMetrics={PHONE}>
      <Provider store={appStore}>
        <OrbelProvider>
          <HomeScreenSettingsProvider>{children}</HomeScreenSettingsProvider>
        </OrbelProvider>
      </Provider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

/** Renders a component inside the app's providers, on a phone with a notch. */
export const renderWithApp = (element: ReactElement) => render(element, { wrapper: App });
