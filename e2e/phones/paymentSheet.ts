import { globSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AppLife } from './appLife.ts';
import type { NativeModule } from './nativeModules.ts';
import type { System } from './specs.ts';
import type { App } from './startApp.ts';

const PACKAGE = '@adyen/react-native';
const { Event, ErrorCode } = createRequire(import.meta.url)(`${PACKAGE}/lib/commonjs/core/constants.js`);

/** Where Android’s sheet hears of a payment’s way back. An app’s own address opens the app instead. */
const SHEET = 'adyencheckout://com.tavo';

/** The sheet to pay by card or Swish, as the package’s native half shows it: the app hears only of what is done there. */
export interface PaymentSheet {
  /** What it waits for: the traveller’s choice, the app’s answer, or the page of the bank or of Swish. */
  step: 'closed' | 'choice' | 'answer' | 'page';
  /** Where that page is. */
  page: string | undefined;
  /** Chooses how to pay. Gives the page of the bank or of Swish on which the payment goes on, if there is one. */
  pay(paymentMethod: object): Promise<string | undefined>;
  /** Closes it as a traveller does. */
  cancel(): void;
  /** Whether a link is for the sheet: the app then hears nothing of it. */
  takeLink(link: string): boolean;
  modules: Record<string, NativeModule>;
}

export function createPaymentSheet(system: System, life: AppLife, notify: App['notify']): PaymentSheet {
  const tell = (event: string, body: object) => notify('RCTDeviceEventEmitter', 'emit', event, body);
  const tellError = (errorCode: string) => tell(Event.onError, { message: errorCode, errorCode });
  let answer = (_page: string | undefined) => {};
  let endTask = () => {};

  /** On Android the sheet is a window of its own, and the app lies behind it. */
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
      // For components within the app, of which it has none.
      AdyenComponentBus: { getConstants, unsubscribe() {} },
      // The app’s half of the sheet calls this when it goes away.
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

/** The names under which the package looks for its native modules. It can’t be loaded where one is missing. */
const findModules = () =>
  globSync(`node_modules/${PACKAGE}/src/modules/**/*.ts`).flatMap((path) =>
    [...readFileSync(path, 'utf8').matchAll(/\bNativeModules\.(\w+)/g)].map(([, name = '']) => name),
  );
