import { useAtom } from 'jotai';
import { allowStatistics } from '../../platform/analytics';
import { host } from '../../platform/host';
import { keyValueStore } from '../../platform/keyValueStore';
import type { ConsentRecord } from '../../platform/types';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { AsyncStorageAction, logAsyncStorageError } from '../storage/keyValueStorage';

export type ConsentSettings = ConsentRecord;

export const CONSENT_SETTINGS_KEY = 'CONSENT_SETTINGS_KEY';

const { boolean, nullable, object } = JsonDecoder;
const StoredConsentsDecoder = nullable(
  object<ConsentSettings>(
    { analytics_storage: boolean, ad_storage: boolean, ad_user_data: boolean, ad_personalization: boolean },
    'ConsentSettingsDecoder',
  ),
);

/** Null until the traveller has chosen. */
export const consentSettingsAtom = createAtom<ConsentSettings | null>({
  key: GlobalStateKeys.ConsentSettingsAtom,
  owner: 'phone',
  default: null,
  persistence: asyncStorageWithSetSelfEffect(CONSENT_SETTINGS_KEY, StoredConsentsDecoder),
});

/**
 * Reads the stored choice without waiting for the atom. Damaged data counts as no choice, so the traveller is asked
 * again. Rejects when the phone can't read its storage.
 */
export async function readStoredConsents(): Promise<ConsentSettings | null> {
  const stored = await keyValueStore.getItem(CONSENT_SETTINGS_KEY);
  try {
    return stored ? await StoredConsentsDecoder.decodeToPromise(JSON.parse(stored)) : null;
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.GET, CONSENT_SETTINGS_KEY, error);
    return null;
  }
}

/** Like `readStoredConsents`, but null when the storage can't be read. */
const getConsentSettings = (): Promise<ConsentSettings | null> =>
  readStoredConsents().catch((error) => {
    logAsyncStorageError(AsyncStorageAction.GET, CONSENT_SETTINGS_KEY, error);
    return null;
  });

/** The traveller sees one marketing choice; the host has three. */
export const toConsentSettings = (statistics: boolean, marketing: boolean): ConsentSettings => ({
  analytics_storage: statistics,
  ad_storage: marketing,
  ad_user_data: marketing,
  ad_personalization: marketing,
});

/** Converts the host's settings back to the two choices that the traveller sees. */
export const readConsents = (settings: ConsentSettings | null) => ({
  statistics: settings?.analytics_storage ?? false,
  marketing: Boolean(settings?.ad_personalization && settings.ad_storage && settings.ad_user_data),
});

async function tellHost(settings: ConsentSettings): Promise<void> {
  await host.ConsentsUtil.setConsent(settings);
}

/** Blocks statistics until the stored choice has been read, and afterwards unless the traveller agreed. */
export const followStoredConsents = (): void =>
  allowStatistics(getConsentSettings().then((stored) => readConsents(stored).statistics));

export function useConsentSettings() {
  const [currentConsentSettings, setSettings] = useAtom(consentSettingsAtom);
  const acceptSelectedConsents = async (settings: ConsentSettings): Promise<void> => {
    setSettings(settings);
    const telling = tellHost(settings);
    // The host drops events sent before it knows about a yes, so wait for it. A no takes effect at once.
    const answer = settings.analytics_storage ? telling.catch(doNothingAndReturnUndefined) : Promise.resolve();
    allowStatistics(answer.then(() => settings.analytics_storage));
    await telling;
  };
  return {
    currentConsentSettings,
    acceptSelectedConsents,
    acceptAllConsents: () => acceptSelectedConsents(toConsentSettings(true, true)),
    acceptOnlyNecessaryConsents: () => acceptSelectedConsents(toConsentSettings(false, false)),
    resetConsents: () => {
      setSettings(null);
      allowStatistics(Promise.resolve(false));
    },
  };
}
