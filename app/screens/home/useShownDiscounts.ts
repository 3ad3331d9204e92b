import { useHomeScreenSettingsContext } from '../../core/home-settings/useHomeScreenSettingsContext';
import { useReisStatus, useSkyssDiscountStatus } from '../../travel/period-discounts/rollingDiscountState';
import { useStepfarePeriods } from '../../travel/period-discounts/useStepfarePeriods';

/** The traveller's discounts, and which of them are shown on the home screen. */
export function useShownDiscounts() {
  const { isLadderfareVisible, isReisVisible, isSkyssDiscountVisible } = useHomeScreenSettingsContext().settingsState;
  const has = {
    stepfare: useStepfarePeriods('ACTIVE').stepfarePeriods.length > 0,
    reis: useReisStatus().hasReisInSession,
    skyss: useSkyssDiscountStatus().hasSkyssDiscountInSession,
  };
  return {
    has,
    shown: {
      ladderfareAgreementIsVisible: isLadderfareVisible && has.stepfare,
      reisOverviewVisible: isReisVisible && has.reis,
      skyssDiscountOverviewVisible: isSkyssDiscountVisible && has.skyss,
    },
  };
}
