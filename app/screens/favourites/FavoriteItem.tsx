import { useRef } from 'react';
import { Animated, Platform } from 'react-native';
import { DialogBoxWithTwoButtons } from '../../components/dialogs/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { Box } from '../../design-system/Box';
import { BusOutline24Icon, DeleteOutline24Icon, TrainOutline24Icon } from '../../design-system/icons';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';
import { TrashIllustration } from '../places/illustrations/TrashIllustration';
import type { Favorite } from './favoritesApi';
import { favoriteTexts as text } from './favoriteTexts';
import { getFavoriteTitle } from './getFavoriteTitle';

interface FavoriteItemProps {
  favorite: Favorite;
  /** Resolves to whether it worked. */
  onDeleteFavorite: (favorite: Favorite) => Promise<boolean>;
}

const LEAVING = { delay: 100, duration: 300, useNativeDriver: Platform.OS !== 'web' };
const RISE = -18;

export function FavoriteItem({ favorite, onDeleteFavorite }: FavoriteItemProps) {
  const question = useDisclosure();
  const presence = useRef(new Animated.Value(1)).current;
  const title = getFavoriteTitle(favorite);
  const isByBus = favorite.type === 'BUS';
  const confirm = () => {
    if (!question.isOpen) return;
    question.onClose();
    Animated.timing(presence, { ...LEAVING, toValue: 0 }).start(async () => {
      if (!(await onDeleteFavorite(favorite))) presence.setValue(1);
    });
  };
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View style={{ opacity: presence, transform: [{ translateY }] }}>
      <PressableCard
        variant="floating"
        padding={3}
        accessibilityLabel={`${title}. ${text('delete')}`}
        accessibilityHint={text(isByBus ? 'bus' : 'train')}
        onPress={question.onOpen}
      >
        <Box flexDirection="row" alignItems="center" gap={2}>
          {isByBus ? <BusOutline24Icon /> : <TrainOutline24Icon />}
          <Box flex={1}>
            <Text variant="sm" fontWeight="bold">
              {title}
            </Text>
          </Box>
          <DeleteOutline24Icon />
        </Box>
      </PressableCard>
      <DialogBoxWithTwoButtons
        isVisible={question.isOpen}
        onClose={question.onClose}
        primaryButtonText={text('delete')}
        onPrimaryButtonPressed={confirm}
        secondaryButtonText={text('cancel')}
        onSecondaryButtonPressed={question.onClose}
      >
        <TrashIllustration width={60} />
        <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" marginTop={2}>
          {text('delete_favorite')}
        </Text>
        <Text variant="sm" textAlign="center" marginTop={2}>
          {text('delete_favorite_text')}
        </Text>
      </DialogBoxWithTwoButtons>
    </Animated.View>
  );
}
