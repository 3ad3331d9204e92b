import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { BarcodeInspectionView, VisualInspectionView } from '../../../platform/mobileTokenViews';
import type { IdTicketCustomerPurchasePackage } from '../../../travel/trips/id-tickets/idTicketContract';
import { CancelledMark } from '../CancelledMark';
import { inspectionTexts } from '../inspectionTexts';
import { TicketCircleCutout } from '../TicketCircleCutout';
import { activeTicketAnimation, discountedTicketAnimation, TicketAnimationView } from '../ticketAnimations';
import type { useTokenInspection } from './useTokenInspection';

interface IdTicketInspectionContainerProps {
  purchasePackage: IdTicketCustomerPurchasePackage;
  isActive: boolean;
  /** None of a ticket that was cancelled. */
  inspection: ReturnType<typeof useTokenInspection> | undefined;
}

type UserProfile = IdTicketCustomerPurchasePackage['userProfile'];

export const userProfileIsDiscounted = ({ type }: UserProfile): boolean => type !== 'ADULT';

const IdTicketInspectionAnimation = ({ userProfile }: { userProfile: UserProfile }) => (
  <TicketAnimationView
    animation={userProfileIsDiscounted(userProfile) ? discountedTicketAnimation : activeTicketAnimation}
  />
);

/** The white card: for whom the ticket is, and the codes that prove it. */
export function IdTicketInspectionContainer({
  purchasePackage: { userProfile },
  isActive,
  inspection,
}: IdTicketInspectionContainerProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.card}>
      <View style={[styles.band, { backgroundColor: colors.silver }]}>
        {isActive ? <IdTicketInspectionAnimation userProfile={userProfile} /> : null}
        <Text variant="lg" fontWeight="bold" textAlign="center">
          {userProfile.description}
        </Text>
      </View>
      {inspection ? <Codes {...inspection} /> : <CancelledMark />}
      <TicketCircleCutout ground={colors.darkTeal} style={styles.cutout} />
    </View>
  );
}

/** In landscape, what lies above and below the codes. */
const TAKEN_HEIGHT = 200;

function Codes({ state, retry }: ReturnType<typeof useTokenInspection>) {
  const { height } = useWindowDimensions();
  const isLandscape = useIsLandscape();
  const largest = isLandscape ? Math.max(height - TAKEN_HEIGHT, 150) : 250;
  if (state === 'loading') {
    return (
      <Box paddingVertical={6}>
        <ContentLoader />
      </Box>
    );
  }
  if (state === 'failed') return <NoCodes onRetry={retry} />;
  return (
    <FallbackBoundary fallback={<NoCodes onRetry={retry} />}>
      <View style={[styles.codes, isLandscape && { flexDirection: 'row' }]}>
        <View accessible accessibilityRole="image" accessibilityLabel={inspectionTexts('qr_code')}>
          <BarcodeInspectionView size={Math.min(250, largest)} />
        </View>
        <View accessible accessibilityRole="image" accessibilityLabel={inspectionTexts('changing_picture')}>
          <VisualInspectionView size={Math.min(238, largest)} />
        </View>
      </View>
    </FallbackBoundary>
  );
}

const NoCodes = ({ onRetry }: { onRetry: () => void }) => (
  <Box alignItems="center" gap={3} style={{ padding: 36 }}>
    <Text variant="md" textAlign="center" accessibilityLiveRegion="polite">
      {inspectionTexts('missing_validation_season_ticket')}
    </Text>
    <Button variant="secondary" size="md" onPress={onRetry}>
      {inspectionTexts('validation_data_failed_button')}
    </Button>
  </Box>
);

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', borderRadius: 18 },
  band: { borderTopLeftRadius: 18, borderTopRightRadius: 18, overflow: 'hidden', padding: 12 },
  codes: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 18 },
  cutout: { position: 'absolute', left: 0, right: 0, top: '50%' },
});
