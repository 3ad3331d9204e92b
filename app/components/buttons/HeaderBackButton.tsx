import { useIsFocused } from '@react-navigation/native';
import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BackButton } from '../../design-system/BackButton';

/** The back button of the stacks' headers. */
export function HeaderBackButton() {
  const navigation = useNavigation();
  const isInUse = useIsFocused(); // the header of a screen below stays, out of sight
  const goBack = () => {
    navigation.goBack();
    analyticsEvents.BACK_BUTTON();
  };
  return <BackButton accessible={isInUse} size="sm" marginLeft={3} onPress={goBack} />;
}
