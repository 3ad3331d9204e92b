import type { ComponentProps } from 'react';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { handleGrantNotificationPermission } from '../../../core/storage/permissionState';
import type { PermissionStatus } from '../../../platform/types';
import { pushSubscriptionTexts } from '../pushSubscriptionTexts';

type DialogOptions = Pick<ComponentProps<typeof DialogBoxWithTwoButtons>, 'enterFrom' | 'animationTiming'>;

interface NotificationPermissionModalProps extends DialogOptions {
  isOpen: boolean;
  onClose: () => void;
  status: PermissionStatus;
  text: string;
}

/** Explains why notifications are needed, before the phone's own dialog appears. */
export const NotificationPermissionModal = ({
  isOpen,
  onClose,
  status,
  text,
  ...dialogOptions
}: NotificationPermissionModalProps) => (
  <DialogBoxWithTwoButtons
    isVisible={isOpen}
    onClose={onClose}
    header={pushSubscriptionTexts('allow_notifications_title')}
    text={text}
    primaryButtonText={pushSubscriptionTexts('allow')}
    onPrimaryButtonPressed={() => {
      handleGrantNotificationPermission(status, onClose).catch(doNothingAndReturnUndefined);
    }}
    secondaryButtonText={pushSubscriptionTexts('later')}
    onSecondaryButtonPressed={onClose}
    {...dialogOptions}
  />
);
