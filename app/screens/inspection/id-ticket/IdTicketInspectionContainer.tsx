import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { BarcodeInspectionView, VisualInspectionView } from '../../../platform/mobileTokenViews';
import type { IdTicketCustomerPurchasePackage } from '../../../travel/trips/id-tickets/idTicketContract';
import { CancelledMark } from '../CancelledMark';
import { ValidationDataFailed } from '../code/ValidationDataFailed';
import { inspectionTexts } from '../inspectionTexts';
import { TicketCircleCutout } from '../TicketCircleCutout';
import { activeTicketAnimation, discountedTicketAnimation, TicketAnimationView } from '../ticketAnimations';
import type { useTokenInspection } from './useTokenInspection';

interface IdTicketInspectionContainerProps {
  purchasePackage: IdTicketCustomerPurchasePackage;
  /** Lets the inspector look up the ticket if there are no codes. */
  referenceNumber: string;
  isActive: boolean;
  /** Undefined for cancelled tickets. */
  inspection: ReturnType<typeof useTokenInspection> | undefined;
}

type UserProfile = IdTicketCustomerPurchasePackage['userProfile'];

export const userProfileIsDiscounted = ({ type }: UserProfile): boolean => type !== 'ADULT';

const IdTicketInspectionAnimation = ({ userProfile }: { userProfile: UserProfile }) => (
  <TicketAnimationView
    animation={userProfileIsDiscounted(userProfile) ? discountedTicketAnimation : activeTicketAnimation}
  />
);

/** The white card with the passenger and the ticket's codes. */
export function IdTicketInspectionContainer({
  purchasePackage: { userProfile },
  referenceNumber,
  isActive,
  inspection,
}: IdTicketInspectionContainerProps) {
  const { colors } = useTheme();
  const isLandscape = useIsLandscape();
  return (
    <View style={[styles.card, isLandscape && { maxWidth: '65%' }]}>
      <View style={[styles.band, { backgroundColor: colors.silver }]}>
        {isActive ? <IdTicketInspectionAnimation userProfile={userProfile} /> : null}
        <Text variant="lg" fontWeight="bold" textAlign="center">
          {userProfile.description}
        </Text>
      </View>
      {inspection ? <Codes {...inspection} referenceNumber={referenceNumber} /> : <CancelledMark />}
      <TicketCircleCutout ground={colors.darkTeal} style={styles.cutout} />
    </View>
  );
}

/** Height of everything above and below the codes in landscape. */
const TAKEN_HEIGHT = 200;

type CodesProps = ReturnType<typeof useTokenInspection> & { referenceNumber: string };

function Codes({ state, retry, referenceNumber }: CodesProps) {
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
  const noCodes = <ValidationDataFailed ticket={undefined} referenceNumber={referenceNumber} onRetry={retry} />;
  if (state === 'failed') return noCodes;
  return (
    <FallbackBoundary fallback={noCodes}>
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

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', borderRadius: 18 },
  band: { borderTopLeftRadius: 18, borderTopRightRadius: 18, overflow: 'hidden', padding: 12 },
  codes: { alignItems: 'center', justifyContent: 'center', gap: 12, padding: 18 },
  cutout: { position: 'absolute', left: 0, right: 0, top: '50%' },
});
