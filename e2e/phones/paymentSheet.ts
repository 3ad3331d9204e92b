import { globSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AppLife } from './appLife.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';
import type { App } from './startApp.ts';

const PACKAGE = '@adyen/react-native';
const { Event, ErrorCode } = createRequire(import.meta.url)(`${PACKAGE}/lib/commonjs/core/constants.js`);

/**
 * The address by which Android’s payment sheet gets the traveller back. Any other address of the app opens the app
 * instead.
 */
const SHEET = 'adyencheckout://com.tavo';

/**
 * Imitates the native half of the payment package: the sheet for card and Swish. The app only learns what is done
 * there.
 */
export interface PaymentSheet {
  /** What the sheet waits for: the traveller’s choice, the app’s answer, or the page of the bank or Swish. */
  step: 'closed' | 'choice' | 'answer' | 'page';
  /** Address of that page. */
  page: string | undefined;
  /** Chooses a payment method. Resolves to the page of the bank or Swish on which the payment continues, if any. */
  pay(paymentMethod: object): Promise<string | undefined>;
  /** Closes the sheet, as a traveller does. */
  cancel(): void;
  /** Passes a link to the sheet. Returns whether it was meant for it; then the app doesn’t get it. */
  takeLink(link: string): boolean;
  modules: Record<string, NativeModule>;
}

export function createPaymentSheet(system: System, life: AppLife, notify: App['notify']): PaymentSheet {
  const tell = (event: string, body: object) => notify('RCTDeviceEventEmitter', 'emit', event, body);
  const tellError = (errorCode: string) => tell(Event.onError, { message: errorCode, errorCode });
  let answer = (_page: string | undefined) => {};
  let endTask = () => {};

  /** On Android the sheet is a window of its own that covers the app. */
  const leave = () => {
    go('closed');
    life.setCovered('payment sheet', false);
  };
  const dropIn: NativeModule = {
    open() {
      go('choice');
      if (system === 'ios') return;
      endTask();
      endTask = life.startTask('ADYEN_DROPIN_TASK');
      life.setCovered('payment sheet', true);
    },
    handle: ({ url }: { url?: string }) => go('page', url),
    hide(isPaid: boolean) {
      endTask();
      if (sheet.step === 'closed') return;
      leave();
      if (system === 'ios') return;
      if (isPaid) tell(Event.onComplete, { resultCode: 'PresentToShopper' });
      else tellError('unknown');
    },
  };
  const getConstants = () => ({ supportedEvents: Object.values(Event) });
  const modules = findModules().map((name): [string, NativeModule] => [name, { getConstants }]);
  const sheet: PaymentSheet = {
    step: 'closed',
    page: undefined,
    modules: {
      ...Object.fromEntries(modules),
      AdyenDropIn: { getConstants, ...dropIn },
      // For components embedded in the app, which it doesn’t use.
      AdyenComponentBus: { getConstants, unsubscribe() {} },
      // Called by the package’s script when the sheet closes.
      SessionHelper: { hide: (isPaid: boolean) => sheet.step !== 'closed' && dropIn.hide?.(isPaid) },
    },
    pay(paymentMethod) {
      if (sheet.step !== 'choice') throw new Error(`The payment sheet is ${sheet.step}`);
      const page = new Promise<string | undefined>((resolve) => {
        answer = resolve;
      });
      go('answer');
      const returnUrl = system === 'android' ? { returnUrl: SHEET } : {};
      tell(Event.onSubmit, { paymentData: { paymentMethod, storePaymentMethod: false, ...returnUrl } });
      return page;
    },
    cancel() {
      leave();
      tellError(ErrorCode.canceled);
    },
    takeLink(link) {
      if (sheet.step === 'closed') return false;
      if (system === 'android' && !link.startsWith(SHEET)) {
        leave();
        tellError('unknown');
        return false;
      }
      go('answer');
      const redirectResult = new URL(link).searchParams.get('redirectResult');
      tell(Event.onAdditionalDetails, { details: { redirectResult } });
      return true;
    },
  };
  function go(step: PaymentSheet['step'], page?: string) {
    Object.assign(sheet, { step, page });
    if (step !== 'answer') answer(page);
  }
  return sheet;
}

/** Names of the package’s native modules. It throws on import if one is missing. */
const findModules = () =>
  globSync(`node_modules/${PACKAGE}/src/modules/**/*.ts`).flatMap((path) =>
    [...readFileSync(path, 'utf8').matchAll(/\bNativeModules\.(\w+)/g)].map(([, name = '']) => name),
  );
