import { CompensationAndDiscountStackRoute } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';

/** Opens the first step of a claim that isn't about a delay. */
export function useGoToAttachments() {
  const navigation = useNavigation();
  return () =>
    navigation.navigate(CompensationAndDiscountStackRoute.UPLOAD_EXPENSES_SCREEN, { uploadIsMandatory: false });
}
