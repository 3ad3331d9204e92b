import { Provider } from 'jotai';
import { SWRConfigProvider } from '../core/remoteData/SWRConfigProvider';
import { appStore } from '../core/state/appStore';
import type { HostProps } from '../platform/types';
import { App } from './App';
import { AppLoader } from './AppLoader';
import { useInitialSetup } from './useInitialSetup';

/** The root component that the phone's host starts. */
export function Main(props: HostProps) {
  useInitialSetup(props.language, props.isNotchPhone);
  return (
    <Provider store={appStore}>
      <SWRConfigProvider>
        <AppLoader />
        <App {...props} />
      </SWRConfigProvider>
    </Provider>
  );
}
