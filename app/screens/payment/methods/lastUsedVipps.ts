import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = '@app:IS_VIPPS_LAST_USED_PAYMENT_METHOD';

export async function getIsVippsLastUsedPaymentMethod(): Promise<boolean> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored === null ? false : await JsonDecoder.boolean.decodeToPromise(JSON.parse(stored));
  } catch (error) {
    remoteLogger.error(LogSource.PAYMENT, `Failed to get ${KEY}`, error);
    return false;
  }
}

export async function setIsVippsLastUsedPaymentMethod(isVipps: boolean): Promise<void> {
  try {
    await keyValueStore.setItem(KEY, JSON.stringify(isVipps));
  } catch (error) {
    remoteLogger.error(LogSource.PAYMENT, `Failed to set ${KEY}`, error);
  }
}
