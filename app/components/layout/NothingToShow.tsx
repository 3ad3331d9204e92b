import { useNavigation } from '../../core/navigation/useNavigation';
import { commonButtonTexts } from '../buttons/commonButtonTexts';
import { EmptyScreen } from './EmptyScreen';
import { layoutTexts } from './layoutTexts';
import { Page } from './Page';

/** For screens that were opened without the data that they show. */
export function NothingToShow() {
  const navigation = useNavigation();
  return (
    <Page>
      <EmptyScreen
        heading={layoutTexts('nothing_to_show')}
        isScreenTitle
        {...(navigation.canGoBack() && { buttonText: commonButtonTexts('go_back'), onPress: navigation.goBack })}
      />
    </Page>
  );
}
