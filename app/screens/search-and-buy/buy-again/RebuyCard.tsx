import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Box } from '../../../design-system/Box';
import { CloseButton } from '../../../design-system/CloseButton';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import { expressPurchaseTexts as text } from '../expressPurchaseTexts';
import { LoadingOverCard } from './LoadingOverCard';

interface RebuyCardProps {
  icon: ReactElement;
  title: string;
  description: string;
  isBusy: boolean;
  onPress: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
}

const ROOM_FOR_CLOSE_BUTTON = 44;

/** Something that was bought before: one press buys it again. */
export function RebuyCard({ icon, title, description, isBusy, onPress, onRemove, style }: RebuyCardProps) {
  const dialog = useDisclosure();
  const remove = () => {
    onRemove();
    dialog.onClose();
  };
  return (
    <Box style={style}>
      <PressableCard
        variant="accent"
        borderRadius="sm"
        padding={2}
        isDisabled={isBusy}
        accessibilityLabel={`${title}. ${description}`}
        onPress={onPress}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap={1.5}
          style={{ paddingRight: ROOM_FOR_CLOSE_BUTTON, opacity: isBusy ? 0 : 1 }}
        >
          {icon}
          <Box flex={1}>
            <Text variant="sm" fontWeight="bold">
              {title}
            </Text>
            <Text variant="sm">{description}</Text>
          </Box>
        </Box>
      </PressableCard>
      {isBusy ? (
        <LoadingOverCard />
      ) : (
        <CloseButton
          size="xs"
          color="darkGrey"
          position="absolute"
          top={8}
          right={8}
          accessibilityLabel={`${text('remove')} ${title}`}
          onPress={dialog.onOpen}
        />
      )}
      <DialogBoxWithTwoButtons
        isVisible={dialog.isOpen}
        header={text('remove_dialog_heading')}
        text={text('remove_dialog_text')}
        onClose={dialog.onClose}
        primaryButtonText={text('remove')}
        onPrimaryButtonPressed={remove}
        secondaryButtonText={text('cancel')}
        onSecondaryButtonPressed={dialog.onClose}
      />
    </Box>
  );
}
