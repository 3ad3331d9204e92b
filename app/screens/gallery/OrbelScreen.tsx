import { useNavigation } from '../../core/navigation/useNavigation';
import { PressableCard } from '../../design-system/PressableCard';
import { Stack } from '../../design-system/Stack';
import { Text } from '../../design-system/Text';
import { galleryEntries } from './galleryEntries';
import { OrbelScreenContainer } from './OrbelScreenContainer';

export function OrbelScreen() {
  const navigation = useNavigation();
  return (
    <OrbelScreenContainer>
      <Stack spacing={2}>
        {galleryEntries.map(({ title, route }) => (
          <PressableCard key={route} variant="floating" onPress={() => navigation.navigate(route)}>
            <Text variant="md">{title}</Text>
          </PressableCard>
        ))}
      </Stack>
    </OrbelScreenContainer>
  );
}
