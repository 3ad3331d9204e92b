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

/** Other props are passed to the modal and override the dialog's own. */
interface DialogBoxWithTwoButtonsProps extends Omit<ComponentProps<typeof Modal>, 'onRequestClose'> {
  header?: string;
  text?: string;
  /** If missing, there is no close button and the traveller has to choose one of the two buttons. */
  onClose?: () => void;
  primaryButtonText: string;
  onPrimaryButtonPressed: () => void;
  primaryButtonIsLoading?: boolean;
  secondaryButtonText: string;
  /** For when the first button's action can't be undone any more. */
  secondaryButtonIsDisabled?: boolean;
  onSecondaryButtonPressed: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A dialog that asks for one of two answers. */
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
