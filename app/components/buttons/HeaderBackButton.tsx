import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BackButton } from '../../design-system/BackButton';

/** The back button of the stacks' headers. */
export function HeaderBackButton() {
  const navigation = useNavigation();
  const goBack = () => {
    navigation.goBack();
    analyticsEvents.BACK_BUTTON();
  };
  return <BackButton size="sm" marginLeft={3} onPress={goBack} />;
}
