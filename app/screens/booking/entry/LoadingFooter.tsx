import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { LightSpinner } from '../../../design-system/Spinners';
import { bookingEntryTexts } from './bookingEntryTexts';

/** Shown instead of the footer while the price is loading. */
export function LoadingFooter() {
  const { spacing } = useTheme();
  return (
    <SafeAreaBox
      safeEdges={['bottom']}
      fallbackInsets={{ bottom: { fallback: spacing[2] } }}
      backgroundColor="darkTeal"
      paddingTop={2}
      alignItems="center"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={bookingEntryTexts('loading_price')}
    >
      <LightSpinner height={spacing[5]} />
    </SafeAreaBox>
  );
}
