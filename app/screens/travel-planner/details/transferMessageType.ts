/*
 * Picks the box for a transfer message: the short transfer notice for WARN, and plain information
 * for any other severity.
 */
import { MessageBoxType } from '../../../components/MessageBoxType';
import { TransferMessagSeverity } from '../../../core/travel/TransferMessage';

export const getMessageBoxTypeFromTransferMessageSeverity = (severity: TransferMessagSeverity): MessageBoxType =>
  severity === TransferMessagSeverity.WARN ? MessageBoxType.SHORT_TRANSFER_NOTICE : MessageBoxType.INFO;
