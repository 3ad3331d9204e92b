import {
  AltTransportOutline24Icon,
  ErrorOutline24Icon,
  InformationOutline24Icon,
  SuccessOutline24Icon,
  WarningOutline24Icon,
} from '../../design-system/icons';
import type { MessageBoxType } from './MessageBoxType';

const ICONS = {
  ALTERNATIVE_TRANSPORT: AltTransportOutline24Icon,
  CONFIRMATION: SuccessOutline24Icon,
  CRITICAL: ErrorOutline24Icon,
  ERROR: ErrorOutline24Icon,
  IMPORTANT_MESSAGE: WarningOutline24Icon,
  INFO: InformationOutline24Icon,
  INFOv2: InformationOutline24Icon,
  SHORT_TRANSFER_NOTICE: InformationOutline24Icon,
} satisfies Record<MessageBoxType, unknown>;

export function MessageBoxIcon({ type }: { type: MessageBoxType }) {
  const Icon = ICONS[type];
  return Icon ? <Icon color="darkGrey" /> : null;
}
