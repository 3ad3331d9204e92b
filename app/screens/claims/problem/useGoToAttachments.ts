import { CompensationAndDiscountStackRoute } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';

/** Where every claim begins that isn't about a delay. */
export function useGoToAttachments() {
  const navigation = useNavigation();
  return () =>
    navigation.navigate(CompensationAndDiscountStackRoute.UPLOAD_EXPENSES_SCREEN, { uploadIsMandatory: false });
}
