import { RefusalReasonCode } from '../api/adyenRecords';
import type { paymentModalTexts } from './paymentModalTexts';

type TextCode = Parameters<typeof paymentModalTexts>[0];

const textCodes: Record<string, TextCode> = {
  [RefusalReasonCode.EXPIRED_CARD]: 'card_expired',
  [RefusalReasonCode.BLOCKED_CARD]: 'card_blocked',
  [RefusalReasonCode.RESTRICTED_CARD]: 'card_blocked',
  [RefusalReasonCode.NOT_ENOUGH_BALANCE]: 'not_enough_balance',
  [RefusalReasonCode.CVC_DECLINED]: 'wrong_security_code',
};

/** The key of the text that tells the traveller why the payment was refused. */
export const getRefusalReasonTextCode = (code: string | undefined): TextCode =>
  textCodes[code ?? ''] ?? 'payment_refused';
