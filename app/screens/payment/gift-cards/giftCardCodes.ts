import { type Decoder, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = '@giftcards:autoSaveGiftCard';
const OWNERS_KEY = '@giftcards:owners';

const { array, object, string } = JsonDecoder;
const GiftCardCodesDecoder = array(string, 'GiftCardCodesDecoder');
const OwnersDecoder = array(object({ code: string, userId: string }, 'OwnerDecoder'), 'OwnersDecoder');

function logFailedRead(error: unknown): [] {
  remoteLogger.error(LogSource.PAYMENT, 'Failed to get giftcard codes', error);
  return [];
}

/** Rejects when the phone can't read its storage: an empty list would then overwrite the stored codes. */
async function read<Value>(key: string, decoder: Decoder<Value[]>): Promise<Value[]> {
  const stored = await keyValueStore.getItem(key);
  try {
    return stored === null ? [] : await decoder.decodeToPromise(JSON.parse(stored));
  } catch (error) {
    return logFailedRead(error);
  }
}

const readCodes = async () => (await read(KEY, GiftCardCodesDecoder)).filter(Boolean);

/**
 * The gift card codes that this traveller has entered on this phone, oldest first. Includes codes from earlier
 * versions, which have no owner. Empty if the owners can't be read: a code is as good as money.
 */
export async function getGiftCardCodes(): Promise<string[]> {
  try {
    const [owners, codes] = [await read(OWNERS_KEY, OwnersDecoder), await readCodes()];
    return codes.filter((code) => {
      const ofCode = owners.filter((owner) => owner.code === code);
      return ofCode.length === 0 || ofCode.some(({ userId }) => userId === appStore.get(userIdAtom));
    });
  } catch (error) {
    return logFailedRead(error);
  }
}

async function saveOwner(code: string): Promise<void> {
  const userId = appStore.get(userIdAtom);
  const owners = await read(OWNERS_KEY, OwnersDecoder);
  if (userId === null || owners.some((owner) => owner.code === code && owner.userId === userId)) return;
  await keyValueStore.setItem(OWNERS_KEY, JSON.stringify([...owners, { code, userId }]));
}

let lastSave: Promise<unknown> = Promise.resolve();

/** Puts a code at the end of the list. Saves run one after another, because two at once would lose a code. */
export function saveGiftCardCode(code: string): Promise<string> {
  const save = async () => {
    try {
      await saveOwner(code);
      const others = (await readCodes()).filter((other) => other !== code);
      await keyValueStore.setItem(KEY, JSON.stringify([...others, code]));
      return code;
    } catch (error) {
      remoteLogger.error(LogSource.PAYMENT, 'Could not save giftcard', error);
      return '';
    }
  };
  const saved = lastSave.then(save);
  lastSave = saved;
  return saved;
}
