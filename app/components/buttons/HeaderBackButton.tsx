import { useIsFocused } from '@react-navigation/native';
import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BackButton } from '../../design-system/BackButton';

export function HeaderBackButton() {
  const navigation = useNavigation();
  const isInUse = useIsFocused(); // headers of covered screens stay mounted
  const goBack = () => {
    navigation.goBack();
    analyticsEvents.BACK_BUTTON();
  };
  return <BackButton accessible={isInUse} size="sm" marginLeft={3} onPress={goBack} />;
}
