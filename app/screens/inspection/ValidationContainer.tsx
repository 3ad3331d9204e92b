import moment from 'moment-timezone';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '../../components/colors';
import { FallbackBoundary } from '../../components/FallbackBoundary';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { waitAtMost } from '../../core/lifecycle/waitAtMost';
import { hasValue, isLoading, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { ContentLoader } from '../../design-system/ContentLoader';
import { Text } from '../../design-system/Text';
import type { TicketValidation } from '../../travel/trips/trip';
import type { ValidationData } from '../../travel/trips/ValidationData';
import { ValidationDataFailed } from './code/ValidationDataFailed';
import { ValidationDataLoaded } from './code/ValidationDataLoaded';
import { ValidFromLine } from './code/ValidFrom';
import { getScannedTicket, type ScannedTicket } from './scan/scannedTickets';
import { TicketCircleCutout } from './TicketCircleCutout';
import { activeTicketAnimation, discountedTicketAnimation, TicketAnimationView } from './ticketAnimations';
import { passengerTypeIsDiscounted } from './validationKinds';

interface ValidationContainerProps {
  validationDataLoadable: LocalLoadable<ValidationData>;
  ticketValidation: TicketValidation;
  isActive: boolean;
  onRetry: () => void;
}

/** The white card with the passenger and today's picture or code. */
export function ValidationContainer({
  validationDataLoadable: loadable,
  ticketValidation,
  isActive,
  onRetry,
}: ValidationContainerProps) {
  const { height } = useWindowDimensions();
  const isLandscape = useIsLandscape();
  const scanned = useScannedTicket(ticketValidation.ticketId);
  const hasPicture = hasValue(loadable) && Boolean(loadable.content.validationImage);
  const failed = (
    <ValidationDataFailed
      ticket={ticketValidation}
      referenceNumber={ticketValidation.distributionReference?.id}
      onRetry={onRetry}
    />
  );
  return (
    <View style={{ flexGrow: isLandscape ? 0 : 1, justifyContent: 'center', marginTop: isLandscape ? 0 : 18 }}>
      <View style={[styles.card, isLandscape && { width: height, alignSelf: 'center' }]}>
        <View style={styles.band}>
          {isActive ? <InspectionAnimation validation={ticketValidation} /> : null}
          <Text variant="lg" fontWeight="bold" textAlign="center">
            {ticketValidation.passengerDescription}
          </Text>
        </View>
        {moment(ticketValidation.validFrom).isAfter(moment()) && !isActive && !hasPicture ? (
          <ValidFromLine validFrom={ticketValidation.validFrom} />
        ) : null}
        {hasValue(loadable) && scanned ? (
          <FallbackBoundary value={loadable.content} fallback={failed}>
            <ValidationDataLoaded
              validationData={loadable.content}
              ticketValidation={ticketValidation}
              isActive={isActive}
              scannedTicketFromStorage={scanned.record}
            />
          </FallbackBoundary>
        ) : isLoading(loadable) || !scanned ? (
          <View style={{ paddingVertical: 60 }}>
            <ContentLoader />
          </View>
        ) : (
          failed
        )}
        <TicketCircleCutout style={styles.cutout} />
      </View>
    </View>
  );
}

export const InspectionAnimation = ({ validation }: { validation: TicketValidation }) => (
  <TicketAnimationView
    animation={passengerTypeIsDiscounted(validation.passengerType) ? discountedTicketAnimation : activeTicketAnimation}
  />
);

/** Undefined until the scan record has been read. Gives up after a second, because the inspector is waiting. */
function useScannedTicket(ticketId: string) {
  const [scanned, setScanned] = useState<{ record: ScannedTicket | undefined }>();
  useEffect(() => {
    let isWanted = true;
    waitAtMost(getScannedTicket(ticketId), 1000).then((record) => isWanted && setScanned({ record }));
    return () => {
      isWanted = false;
    };
  }, [ticketId]);
  return scanned;
}

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', borderRadius: 18 },
  band: {
    backgroundColor: colors.blueGrey20,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    overflow: 'hidden',
    paddingVertical: 12,
    paddingHorizontal: 12,
  },
  cutout: { position: 'absolute', left: 0, right: 0, top: '50%' },
});
