import { ScrollView } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { commonButtonTexts } from '../buttons/commonButtonTexts';
import { colors } from '../colors';

const text = createTextWithBundle({
  nothing_to_show: {
    no: 'Det er ingenting å vise her',
    sv: 'Det finns inget att visa här',
    en: 'There is nothing to show here',
  },
});

/** For a screen that was opened without what it shows. */
export function NothingToShow() {
  const navigation = useNavigation();
  return (
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 24 }}
    >
      <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" isScreenTitle>
        {text('nothing_to_show')}
      </Text>
      {navigation.canGoBack() ? (
        <Button variant="secondary" size="lg" onPress={navigation.goBack}>
          {commonButtonTexts('go_back')}
        </Button>
      ) : null}
    </ScrollView>
  );
}
