import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = '@giftcards:autoSaveGiftCard';

const GiftCardCodesDecoder = JsonDecoder.array(JsonDecoder.string, 'GiftCardCodesDecoder');

/** The codes that were entered on this phone, the oldest first. */
export async function getGiftCardCodes(): Promise<string[]> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    const codes = stored === null ? [] : await GiftCardCodesDecoder.decodeToPromise(JSON.parse(stored));
    return codes.filter(Boolean);
  } catch (error) {
    remoteLogger.error(LogSource.PAYMENT, 'Failed to get giftcard codes', error);
    return [];
  }
}

let lastSave: Promise<unknown> = Promise.resolve();

/** Moves a code to the end of the list. One after another: two at once would each write a list without the other. */
export function saveGiftCardCode(code: string): Promise<string> {
  const save = async () => {
    try {
      const others = (await getGiftCardCodes()).filter((other) => other !== code);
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
