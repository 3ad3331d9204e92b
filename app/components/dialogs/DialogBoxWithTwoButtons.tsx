import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { CloseButton } from '../../design-system/CloseButton';
import { useTheme } from '../../design-system/OrbelProvider';
import { Text } from '../../design-system/Text';
import { ButtonPair } from '../buttons/ButtonPair';
import { contentWidth } from '../layout/contentWidth';
import { DialogBody } from './DialogBody';
import { dialogBoxTexts } from './dialogTexts';
import { Modal } from './Modal';

/** Further properties go to the modal and win over the dialog's own. */
interface DialogBoxWithTwoButtonsProps extends Omit<ComponentProps<typeof Modal>, 'onRequestClose'> {
  header?: string;
  text?: string;
  /** Without it the dialog has no close button, and can only be left by one of the two buttons. */
  onClose?: () => void;
  primaryButtonText: string;
  onPrimaryButtonPressed: () => void;
  primaryButtonIsLoading?: boolean;
  secondaryButtonText: string;
  /** Where the first button's answer can't be taken back any more. */
  secondaryButtonIsDisabled?: boolean;
  onSecondaryButtonPressed: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A dialog in the middle of the screen that asks for one of two answers. */
export function DialogBoxWithTwoButtons({
  isVisible,
  header,
  text,
  children,
  onClose,
  primaryButtonText,
  onPrimaryButtonPressed,
  primaryButtonIsLoading = false,
  secondaryButtonText,
  secondaryButtonIsDisabled = false,
  onSecondaryButtonPressed,
  containerStyle,
  ...modalProps
}: DialogBoxWithTwoButtonsProps) {
  const { spacing } = useTheme();
  return (
    <Modal
      isVisible={isVisible}
      onRequestClose={onClose}
      contentStyle={[contentWidth, { borderRadius: spacing[3], maxHeight: '95%' }, containerStyle]}
      {...modalProps}
    >
      {onClose ? (
        <Box alignItems="flex-end" marginTop={2} marginRight={2}>
          <CloseButton
            size="sm"
            color="darkGrey"
            accessibilityLabel={dialogBoxTexts('close_modal')}
            onPress={onClose}
          />
        </Box>
      ) : null}
      <Box paddingHorizontal={2} paddingBottom={3} paddingTop={onClose ? 0 : 3} flexShrink={1}>
        <DialogBody>
          <Box alignItems="center">
            {header ? (
              <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
                {header}
              </Text>
            ) : null}
            {text ? (
              <Text variant="sm" textAlign="center" marginTop={2}>
                {text}
              </Text>
            ) : null}
            {children}
          </Box>
        </DialogBody>
        <ButtonPair marginTop={4} marginHorizontal={1}>
          <Button
            variant="tertiary"
            size="lg"
            isDisabled={secondaryButtonIsDisabled}
            onPress={onSecondaryButtonPressed}
          >
            {secondaryButtonText}
          </Button>
          <Button variant="primary" size="lg" isLoading={primaryButtonIsLoading} onPress={onPrimaryButtonPressed}>
            {primaryButtonText}
          </Button>
        </ButtonPair>
      </Box>
    </Modal>
  );
}
