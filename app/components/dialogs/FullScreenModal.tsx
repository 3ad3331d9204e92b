import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { Heading } from '../../design-system/Heading';
import { useTheme } from '../../design-system/OrbelProvider';
import { CancelButtonCircular } from '../buttons/CancelButtonCircular';
import { Column } from '../layout/Column';
import { SIZES } from '../SIZES';
import { ModalLayer } from './ModalLayer';

interface FullScreenModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Replaces closing when Android's back button is pressed. */
  onBackButtonAndroidPressed?: () => void;
  hideCancelButton?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  contentContainerStyle?: StyleProp<ViewStyle>;
  headerText?: string;
  children?: ReactNode;
  buttonText?: string;
  onButtonPressed?: () => void;
  buttonDisabled?: boolean;
  isButtonLoading?: boolean;
}

/** A full-screen modal with a round close button and optionally a button at the bottom. */
export function FullScreenModal({
  isVisible,
  onClose,
  onBackButtonAndroidPressed = onClose,
  hideCancelButton = false,
  keyboardShouldPersistTaps = 'never',
  contentContainerStyle,
  headerText,
  children,
  ...button
}: FullScreenModalProps) {
  const { spacing } = useTheme();
  const { top, right } = useSafeAreaInsets();
  return (
    <ModalLayer
      isVisible={isVisible}
      enterFrom="bottom"
      backdropOpacity={0}
      onBackdropPress={onClose}
      onBackButtonPress={onBackButtonAndroidPressed}
    >
      <Box flex={1} backgroundColor="white" style={{ paddingTop: top + SIZES.XS }}>
        {hideCancelButton ? null : (
          <Box alignItems="flex-end" style={{ marginRight: spacing[2] + right }}>
            <CancelButtonCircular onPress={onClose} />
          </Box>
        )}
        <ScrollView
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          contentContainerStyle={[{ flexGrow: 1, justifyContent: 'space-between' }, contentContainerStyle]}
        >
          <Column flexGrow={1} paddingHorizontal={4} marginBottom={8}>
            {headerText ? (
              <Heading variant="lg" fontWeight="bold" marginBottom={2}>
                {headerText}
              </Heading>
            ) : null}
            {children}
          </Column>
        </ScrollView>
        <FootButton {...button} />
      </Box>
    </ModalLayer>
  );
}

type FootButtonProps = Pick<
  FullScreenModalProps,
  'buttonText' | 'onButtonPressed' | 'buttonDisabled' | 'isButtonLoading'
>;

function FootButton({ buttonText, onButtonPressed, buttonDisabled = false, isButtonLoading = false }: FootButtonProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  if (!buttonText || !onButtonPressed) return null;
  return (
    <Column paddingHorizontal={4} style={{ paddingBottom: Math.max(spacing[6], bottom + spacing[1]) }}>
      <Button
        variant="secondary"
        size="lg"
        isDisabled={buttonDisabled}
        isLoading={isButtonLoading}
        onPress={onButtonPressed}
      >
        {buttonText}
      </Button>
    </Column>
  );
}
