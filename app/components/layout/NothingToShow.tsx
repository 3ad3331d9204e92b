import { ScrollView } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { commonButtonTexts } from '../buttons/commonButtonTexts';
import { colors } from '../colors';
import { layoutTexts } from './layoutTexts';

/** For a screen that was opened without what it shows. */
export function NothingToShow() {
  const navigation = useNavigation();
  return (
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 24 }}
    >
      <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" isScreenTitle>
        {layoutTexts('nothing_to_show')}
      </Text>
      {navigation.canGoBack() ? (
        <Button variant="secondary" size="lg" onPress={navigation.goBack}>
          {commonButtonTexts('go_back')}
        </Button>
      ) : null}
    </ScrollView>
  );
}
