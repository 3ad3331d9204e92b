import { canOpenAddress } from '../../platform/canOpenAddress';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { vippsTexts } from './vippsTexts';

export const canOpenVipps = (): Promise<boolean> => canOpenAddress('vipps://');

const VippsResult = {
  VippsSuccess: 100,
  VippsInvalidInput: 201,
  VippsTransactionCancelledUser: 202,
  VippsInvalidMerchantDetails: 301,
  VippsNoVippsUserProfile: 302,
  VippsMaxLoginAttemptsReached: 303,
  VippsUnsupportedAction: 304,
  VippsTransactionTimedOut: 401,
  VippsUserTransactionLimitReached: 402,
  VippsTransactionFailed: 403,
  VippsUserSelectedForFraudValidation: 451,
  VippsGeneralFailure: 999,
} as const;

interface VippsError {
  didError: true;
  /** Shown to the traveller. */
  message: string;
  /** The traveller cancelled the payment, so no money will be charged. */
  isCancelled?: boolean;
}

export type VippsCallbackResult = { success: true } | VippsError;

export const hasError = (result: VippsCallbackResult): result is VippsError => 'didError' in result;

/** Splits a link into path and query. The whole link may be percent-encoded. */
function readLink(link: string): { path: string; query: URLSearchParams } | undefined {
  try {
    const parts = /^[a-z][\w+.-]*:(?:\/\/[^/?#]*)?([^?#]*)(?:\?([^#]*))?/i.exec(decodeURIComponent(link));
    return parts ? { path: parts[1] ?? '', query: new URLSearchParams(parts[2] ?? '') } : undefined;
  } catch {
    return undefined;
  }
}

/** Whether Vipps sent the traveller back with this link. */
export const isVippsCallback = (link: string): boolean => readLink(link)?.path === '/order-confirmation/vipps';

/** Reads the result from a link. Any app can open such a link, so it never proves a payment. */
export function parseVippsUrlCallback(link: string, orderId: string): VippsCallbackResult {
  const query = readLink(link)?.query;
  const status = query?.get('status');
  if (!status) {
    const error = `Missing status from Vipps. Optional error: ${query?.get('errorMessage') ?? ''}`;
    remoteLogger.error(LogSource.PAYMENT, 'Callback response validity check', {
      orderId,
      error,
      logData: { source: 'VIPPS_CALLBACK_RESPONSE_VALIDITY_CHECK', orderId, status, error, url: link },
    });
    return { didError: true, message: vippsTexts('unable_to_parse_callback') };
  }
  switch (Number.parseInt(status, 10)) {
    case VippsResult.VippsSuccess:
      return { success: true };
    case VippsResult.VippsTransactionCancelledUser:
      return { didError: true, message: vippsTexts('cancelled_by_user'), isCancelled: true };
    default:
      return { didError: true, message: `${vippsTexts('general_error')} ${status}` };
  }
}
