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
  const isRedirect = message.startsWith(REDIRECT);
  const address = isRedirect ? message.slice(REDIRECT.length) : '';
  // The query can contain the payment's session, which must not be logged.
  const loggedAddress = address.split(/[?#]/)[0];
  if (isWebAddress(address)) {
    remoteLogger.info(LogSource.PAYMENT, 'Received redirect instruction', { redirectUrl: loggedAddress });
    return onRedirect(address);
  }
  const loggedMessage = isRedirect ? `${REDIRECT}${loggedAddress}` : message;
  remoteLogger.error(LogSource.PAYMENT, 'Received malformed message', { message: loggedMessage });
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
