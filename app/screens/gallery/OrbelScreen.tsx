/*
 * Lists the gallery's entries as cards, in the order of the entry list, and navigates to an
 * entry's route when its card is pressed. The route is also the React key, so no two entries may
 * share one.
 */
import { useNavigation } from '../../core/navigation/useNavigation';
import { CardColumn } from '../../design-system/CardColumn';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';
import { galleryEntries } from './galleryEntries';
import { OrbelScreenContainer } from './OrbelScreenContainer';

export function OrbelScreen() {
  const navigation = useNavigation();
  return (
    <OrbelScreenContainer>
      <CardColumn>
        {galleryEntries.map(({ title, route }) => (
          <PressableCard key={route} variant="floating" onPress={() => navigation.navigate(route)}>
            <Text variant="md">{title}</Text>
          </PressableCard>
        ))}
      </CardColumn>
    </OrbelScreenContainer>
  );
}
