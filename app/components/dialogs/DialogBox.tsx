import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { CloseButton } from '../../design-system/CloseButton';
import { Link } from '../../design-system/Link';
import { Text } from '../../design-system/Text';
import { contentWidth } from '../layout/contentWidth';
import { DialogBody } from './DialogBody';
import { Modal } from './Modal';

interface DialogBoxProps {
  isVisible: boolean;
  /** Called by the close button, the backdrop and the back button. Buttons don't hide the dialog by themselves. */
  onClose: () => void;
  /** Called when the dialog has disappeared. */
  onHide?: () => void;
  header?: string;
  text?: string;
  /** Style of the text. */
  contentStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  /** Replaces the buttons below. Stays visible while the content scrolls. */
  footer?: ReactNode;
  primaryButtonText?: string;
  onPrimaryButtonPressed?: () => void;
  primaryButtonDisabled?: boolean;
  primaryButtonIsLoading?: boolean;
  /** Text of a link below the button. */
  secondaryButtonText?: string;
  onSecondaryButtonPressed?: () => void;
}

/** A dialog with at most one button and one link. */
export function DialogBox({
  isVisible,
  onClose,
  onHide,
  header,
  text,
  contentStyle,
  children,
  footer,
  ...props
}: DialogBoxProps) {
  return (
    <Modal
      isVisible={isVisible}
      onRequestClose={onClose}
      onModalHide={onHide}
      avoidKeyboard
      modalStyle={{ marginHorizontal: 10 }}
      contentStyle={[contentWidth, { borderRadius: 18, maxHeight: '95%' }]}
    >
      <Box padding={2} paddingBottom={3} flexShrink={1}>
        <Box alignItems="flex-end">
          <CloseButton size="sm" color="darkGrey" onPress={onClose} />
        </Box>
        <DialogBody>
          {header ? (
            <Text variant="md" fontWeight="bold" textAlign="center" accessibilityRole="header">
              {header}
            </Text>
          ) : null}
          {text ? (
            <Text variant="md" textAlign="center" marginTop={header ? 1 : 0} style={contentStyle}>
              {text}
            </Text>
          ) : null}
          {children}
        </DialogBody>
        {footer ?? <DialogActions {...props} />}
      </Box>
    </Modal>
  );
}

type DialogActionsProps = Omit<
  DialogBoxProps,
  'isVisible' | 'onClose' | 'onHide' | 'header' | 'text' | 'children' | 'footer'
>;

const DialogActions = ({
  primaryButtonText,
  onPrimaryButtonPressed,
  primaryButtonDisabled = false,
  primaryButtonIsLoading = false,
  secondaryButtonText,
  onSecondaryButtonPressed,
}: DialogActionsProps) => (
  <>
    {primaryButtonText && onPrimaryButtonPressed ? (
      <Button
        variant="secondary"
        size="md"
        marginTop={4}
        isDisabled={primaryButtonDisabled}
        isLoading={primaryButtonIsLoading}
        onPress={onPrimaryButtonPressed}
      >
        {primaryButtonText}
      </Button>
    ) : null}
    {secondaryButtonText && onSecondaryButtonPressed ? (
      <Box flexDirection="row" justifyContent="center" marginTop={3}>
        <Link variant="secondary" size="sm" onPress={onSecondaryButtonPressed}>
          {secondaryButtonText}
        </Link>
      </Box>
    ) : null}
  </>
);
