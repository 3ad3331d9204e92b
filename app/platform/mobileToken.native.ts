import { NativeEventEmitter, NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';
import { mobileTokenStandIn } from './mobileTokenStandIn';
import {
  type MobileTokenClient,
  type MobileTokenError,
  MobileTokenFault,
  type MobileTokenSdk,
  type RemoteTokenService,
} from './mobileTokenTypes';

/**
 * What the phone's module does. Functions can't cross over to it, so that it asks for the backend's part by the event
 * "MOBILE_TOKEN_REQUEST". What fails has the name of its fault as its code, and data for a
 * re-attestation in its user info.
 */
interface NativeMobileToken extends MobileTokenClient, Pick<MobileTokenSdk, 'buildReattestation' | 'isEmulator'> {
  /** Before all other calls. */
  start(tokenContextIds: string[], deviceAttestation: string): void;
  /** Null when the request has failed. The call that it was for then fails with the request's id as its code. */
  answerRequest(id: string, answer: object | null): void;
  /** A blocking method. */
  parseRemoteError(body: unknown): Pick<MobileTokenError, 'name' | 'message' | 'reattestationData'> | null;
  setClockEnabled(isEnabled: boolean): Promise<void>;
}

interface TokenRequest {
  id: string;
  name: keyof RemoteTokenService;
  parameters: unknown[];
}

function createSdk(module: NativeMobileToken): MobileTokenSdk {
  const events = new NativeEventEmitter(module as object as ConstructorParameters<typeof NativeEventEmitter>[0]);
  /** Why requests have failed, by their ids. */
  const failures = new Map<string, unknown>();

  const settle = async <Value>(call: Promise<Value>): Promise<Value> => {
    try {
      return await call;
    } catch (error) {
      const { code = '', message, userInfo } = error as { code?: string; message?: string; userInfo?: object };
      const failure = failures.get(code);
      failures.delete(code);
      const isFault = (Object.values(MobileTokenFault) as string[]).includes(code);
      throw failure ?? (isFault ? Object.assign(new Error(message), { ...userInfo, name: code }) : error);
    }
  };

  return {
    createClient({ tokenContextIds, remoteTokenService, deviceAttestation }) {
      events.addListener('MOBILE_TOKEN_REQUEST', async (asked) => {
        const { id, name, parameters } = asked as TokenRequest;
        const request = remoteTokenService[name] as (...parameters: unknown[]) => Promise<object>;
        try {
          module.answerRequest(id, await request(...parameters));
        } catch (error) {
          failures.set(id, error);
          module.answerRequest(id, null);
        }
      });
      module.start(tokenContextIds, deviceAttestation);
      return {
        hasToken: (...call) => settle(module.hasToken(...call)),
        getToken: async (...call) => (await settle(module.getToken(...call))) ?? undefined,
        createToken: (...call) => settle(module.createToken(...call)),
        renewToken: (...call) => settle(module.renewToken(...call)),
        clearToken: (...call) => settle(module.clearToken(...call)),
        encodeAsSecureContainer: (...call) => settle(module.encodeAsSecureContainer(...call)),
        beginInspection: (...call) => settle(module.beginInspection(...call)),
        endInspection: (...call) => settle(module.endInspection(...call)),
      };
    },
    parseRemoteError(body) {
      const fault = module.parseRemoteError(body);
      return fault ? Object.assign(new Error(fault.message), fault) : undefined;
    },
    buildReattestation: (...call) => settle(module.buildReattestation(...call)),
    isEmulator: () => module.isEmulator(),
    clock: { setEnabled: (isEnabled) => module.setClockEnabled(isEnabled) },
    followExhaustedCodes(listener) {
      const subscription = events.addListener('onVisualCodesExhausted', listener);
      return () => subscription.remove();
    },
  };
}

const getSubstitute = () => (buildSettings.ENV === 'production' ? undefined : mobileTokenStandIn);

/** Undefined where the phone can't hold a token. */
export const mobileToken: MobileTokenSdk | undefined = NativeModules.MobileToken
  ? createSdk(NativeModules.MobileToken)
  : getSubstitute();
