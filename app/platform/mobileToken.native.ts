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
 * The native module. Functions can't be passed to it, so it requests calls to the backend by the event
 * "MOBILE_TOKEN_REQUEST". Errors have the fault's name as `code`, and data for a re-attestation in `userInfo`.
 */
interface NativeMobileToken extends MobileTokenClient, Pick<MobileTokenSdk, 'buildReattestation' | 'isEmulator'> {
  /** Must be called first. */
  start(tokenContextIds: string[], deviceAttestation: string): void;
  /** Null means that the request failed. The call that needed it then rejects with the request's id as `code`. */
  answerRequest(id: string, answer: object | null): void;
  /** Synchronous. */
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
  /** Errors of failed requests, by request id. */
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

/** Undefined if the phone can't hold a token. */
export const mobileToken: MobileTokenSdk | undefined = NativeModules.MobileToken
  ? createSdk(NativeModules.MobileToken)
  : getSubstitute();
