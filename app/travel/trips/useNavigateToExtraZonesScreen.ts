import { ExtraZonesModalStackRoute } from '../../core/navigation/routes/ExtraZonesModalStackRoute';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../core/navigation/useNavigation';

export function useNavigateToExtraZonesScreen(): () => void {
  const navigation = useNavigation();
  return () =>
    navigation.navigate(MainAppRoute.EXTRA_ZONES_MODAL_STACK, { screen: ExtraZonesModalStackRoute.EXTRA_ZONES_SCREEN });
}
