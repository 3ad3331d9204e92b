/*
 * Draws an alert whose right icon is a close button if `onClose` is given. The alert doesn't hide
 * itself, so the owner must stop rendering it when `onClose` is called.
 */
import { type AlertProps, BaseAlert } from './BaseAlert';
import { CloseButton } from './CloseButton';
import { designSystemTexts } from './designSystemTexts';
import { getAlertBody } from './StaticAlert';

interface ClosableAlertProps extends AlertProps {
  /** If missing, there is no close button. */
  onClose?: (() => void) | undefined;
}

export const ClosableAlert = ({ children, onClose, ...props }: ClosableAlertProps) => (
  <BaseAlert
    {...props}
    rightIcon={
      onClose && (
        <CloseButton
          size="xs"
          color="darkGrey"
          marginRight="-1.5"
          marginTop="-1"
          hitSlop={8}
          accessibilityLabel={designSystemTexts('close')}
          onPress={onClose}
        />
      )
    }
  >
    {getAlertBody(children)}
  </BaseAlert>
);
