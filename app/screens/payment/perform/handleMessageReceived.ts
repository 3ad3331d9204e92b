import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isWebAddress } from './isWebAddress';

const REDIRECT = 'redirect:';

/** Reads what a payment page posts and calls the one callback that fits. */
export function handleMessageReceived<Result>(
  message: string,
  onOk: () => Result,
  onMalformed: () => Result,
  onCancel: () => Result,
  onRedirect: (address: string) => Result,
): Result {
  const responseCode = readResponseCode(message);
  if (responseCode === 'OK') return onOk();
  if (responseCode === 'Cancel') return onCancel();
  const address = message.startsWith(REDIRECT) ? message.slice(REDIRECT.length) : '';
  if (isWebAddress(address)) {
    // Its query may carry the payment's session.
    remoteLogger.info(LogSource.PAYMENT, 'Received redirect instruction', { redirectUrl: address.split(/[?#]/)[0] });
    return onRedirect(address);
  }
  remoteLogger.error(LogSource.PAYMENT, 'Received malformed message', { message });
  return onMalformed();
}

function readResponseCode(message: string): string {
  try {
    const { responseCode } = JSON.parse(message);
    return typeof responseCode === 'string' ? responseCode : message;
  } catch {
    return message;
  }
}
