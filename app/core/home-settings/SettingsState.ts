import { keyValueStore } from '../../platform/keyValueStore';
import { type DecodedValue, JsonDecoder } from '../decoding/JsonDecoder';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';

const KEY = '@homescreenSettings:key';

export const initialSettingsState = {
  isLadderfareVisible: true,
  isReisVisible: true,
  isSkyssDiscountVisible: true,
  isFavoritesVisible: true,
  isTaxiEntranceVisible: true,
  isLoyaltyProgramEntranceVisible: true,
  isChristmasCalendarEntranceVisible: true,
  isLoyaltyProgramContentVisible: true,
  isMyPlacesVisible: true,
};

const switchDecoder = JsonDecoder.failover(true, JsonDecoder.boolean);

export const SettingsStateDecoder = JsonDecoder.failover(
  initialSettingsState,
  JsonDecoder.object(
    {
      isLadderfareVisible: switchDecoder,
      isReisVisible: switchDecoder,
      isSkyssDiscountVisible: switchDecoder,
      isFavoritesVisible: switchDecoder,
      isTaxiEntranceVisible: switchDecoder,
      isLoyaltyProgramEntranceVisible: switchDecoder,
      isChristmasCalendarEntranceVisible: switchDecoder,
      isLoyaltyProgramContentVisible: switchDecoder,
      isMyPlacesVisible: switchDecoder,
    },
    'SettingsStateDecoder',
  ),
);

/** Which sections the home screen shows. */
export type SettingsState = DecodedValue<typeof SettingsStateDecoder>;

export async function getHomeScreenUserSettings(): Promise<SettingsState> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored ? await SettingsStateDecoder.decodeToPromise(JSON.parse(stored)) : initialSettingsState;
  } catch {
    return initialSettingsState;
  }
}

export const setHomeScreenUserSettings = (settings: SettingsState): Promise<void> =>
  keyValueStore.setItem(KEY, JSON.stringify(settings)).catch(doNothingAndReturnUndefined);

/** For the developers' reset. The running app keeps its current settings until the next start. */
export const clearUserStateFromAsyncStorage = () => setHomeScreenUserSettings(initialSettingsState);
