import { ScrollView } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { commonButtonTexts } from '../buttons/commonButtonTexts';
import { colors } from '../colors';
import { EmptyState } from './EmptyState';
import { layoutTexts } from './layoutTexts';

/** For a screen that was opened without what it shows. */
export function NothingToShow() {
  const navigation = useNavigation();
  return (
    <ScrollView style={{ backgroundColor: colors.white }} contentContainerStyle={{ flexGrow: 1 }}>
      <EmptyState
        heading={layoutTexts('nothing_to_show')}
        isScreenTitle
        {...(navigation.canGoBack() && { buttonText: commonButtonTexts('go_back'), onPress: navigation.goBack })}
      />
    </ScrollView>
  );
}
