import type { AppLife } from './appLife.ts';
import { LINKS } from './builtApp.ts';
import type { NativeModule } from './nativeModules.ts';
import type { App } from './startApp.ts';

/** Other apps and pages that the app opens. */
export interface OtherApps {
  /** The address of the app or page that covers this one until `comeBack`. */
  opened: string | undefined;
  /** The text shared last. */
  shared: string | undefined;
  /** Returns to the app. Vipps passes a link that only its bridge receives. */
  comeBack(vippsLink?: string): void;
  modules: Record<string, NativeModule>;
}

export function createOtherApps(life: AppLife, notify: App['notify'], openLink: (url: string) => void): OtherApps {
  const open = async (url: string) => {
    apps.opened = url;
    life.setCovered('another app', true);
  };
  const linking: NativeModule = {
    canOpenURL: async () => true,
    openURL: async (url: string) => (/^com\.tavo:/.test(url) || url.startsWith(LINKS) ? openLink(url) : open(url)),
  };
  const apps: OtherApps = {
    opened: undefined,
    shared: undefined,
    comeBack(vippsLink) {
      apps.opened = undefined;
      if (vippsLink) notify('RCTDeviceEventEmitter', 'emit', 'VIPPS_CALLBACK', vippsLink);
      life.setCovered('another app', false);
    },
    modules: {
      IntentAndroid: linking,
      LinkingManager: linking,
      VippsBridge: { initiatePayment: open },
      ShareModule: {
        async share({ message }: { message: string }) {
          apps.shared = message;
          return { action: 'sharedAction' };
        },
      },
      ActionSheetManager: {
        showShareActionSheetWithOptions({ message }: { message: string }, _fail, end: (isSent: boolean) => void) {
          apps.shared = message;
          end(true);
        },
      },
    },
  };
  return apps;
}
