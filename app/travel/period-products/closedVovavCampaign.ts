import { AsyncStorageAction, logAsyncStorageError } from '../../core/storage/keyValueStorage';
import { keyValueStore } from '../../platform/keyValueStore';

const CARD = '@HAS_CLOSED_VOVAV_CAMPAIGN_CARD:key';
const POPUP = '@HAS_CLOSED_VOVAV_CAMPAIGN_POPUP:key';

/** What can't be read counts as closed: better no advertisement than one that comes back for ever. */
async function isClosed(key: string): Promise<boolean> {
  try {
    const stored = await keyValueStore.getItem(key);
    return stored !== null && JSON.parse(stored) !== false;
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.GET, key, error);
    return true;
  }
}

const store = (key: string, value: boolean): Promise<void> =>
  keyValueStore
    .setItem(key, JSON.stringify(value))
    .catch((error) => logAsyncStorageError(AsyncStorageAction.SET, key, error));

export const getHasClosedVovavCampaignCard = () => isClosed(CARD);
export const hideVovavCampaignCard = () => store(CARD, true);
export const resetVovavCampaignCard = () => store(CARD, false);

export const getHasClosedVovavCampaignPopup = () => isClosed(POPUP);
export const hideVovavCampaignPopup = () => store(POPUP, true);
export const resetVovavCampaignPopup = () => store(POPUP, false);
