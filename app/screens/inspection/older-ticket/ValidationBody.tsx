import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { hasValue, isLoading, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { ContentLoader } from '../../../design-system/ContentLoader';
import type { Ticket } from '../../../travel/trips/olderTicket';
import type { ValidationData } from '../../../travel/trips/ValidationData';
import { calculateQrCodeSize } from './calculateQrCodeSize';
import { DataUnavailable } from './DataUnavailable';
import { useActiveSeatReservation } from './useActiveSeatReservation';
import { ValidationContainerForImage } from './ValidationContainerForImage';
import { ValidationContainerForQR } from './ValidationContainerForQR';

export interface ValidationBodyProps {
  ticket: Ticket;
  loadable: LocalLoadable<ValidationData>;
  retry: () => void;
  isTicketScannedByStaff: boolean;
  onTicketScannedByStaff: () => void;
}

/** Today's picture. Pressing it shows the code, as does a missing picture. */
export function ValidationBody({ ticket, loadable, retry, ...scan }: ValidationBodyProps) {
  const [isQrWanted, setIsQrWanted] = useState(false);
  const [failedPicture, setFailedPicture] = useState<string>();
  const [qrCodeSize, setQrCodeSize] = useState(0);
  const activeSeatReservation = useActiveSeatReservation(ticket);
  const record = hasValue(loadable) ? loadable.content : undefined;
  const picture = record?.validationImage;
  const hasPicture = Boolean(picture) && picture !== failedPicture;
  const isQrVisible = record !== undefined && (isQrWanted || !hasPicture);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // The size must not change while somebody scans the code.
    if (isQrVisible && qrCodeSize > 0) return;
    setQrCodeSize(calculateQrCodeSize(Math.min(layout.width, layout.height), ticket));
  };
  const toggle = () => setIsQrWanted(!isQrWanted);
  const toggleQrCode = hasPicture ? toggle : undefined;
  return (
    <View onLayout={measure} style={{ flexGrow: 1, minHeight: 240, justifyContent: 'center' }}>
      {record ? (
        isQrVisible ? (
          <FallbackBoundary value={record} fallback={<DataUnavailable onRetry={retry} toggleQrCode={toggleQrCode} />}>
            <ValidationContainerForQR
              {...scan}
              data={record.qrCode ?? ''}
              qrCodeSize={qrCodeSize}
              onToggleQrCode={toggleQrCode}
            />
          </FallbackBoundary>
        ) : (
          <ValidationContainerForImage
            ticket={ticket}
            validationData={record}
            activeSeatReservation={activeSeatReservation}
            onToggleQrCode={toggle}
            onError={() => setFailedPicture(picture)}
          />
        )
      ) : isLoading(loadable) ? (
        <ContentLoader />
      ) : (
        <DataUnavailable onRetry={retry} />
      )}
    </View>
  );
}
