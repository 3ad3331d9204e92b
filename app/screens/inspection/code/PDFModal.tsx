import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../components/colors';
import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { LightStatusBar } from '../../../components/layout/LightStatusBar';
import { LoadedPdfPage, preloadPdfPage } from '../../../components/pdf/LoadedPdfPage';
import { useRetry } from '../../../core/remoteData/failedReads';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { PressArea } from '../../../design-system/base/PressArea';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { CloseFill24Icon } from '../../../design-system/icons';
import { ticketFiles } from '../../../platform/userFiles';
import { RoundedActionButton } from '../../../travel/trips/card-parts/RoundedActionButton';
import { inspectionTexts } from '../inspectionTexts';
import { loadTicketDocument } from './ticketDocument';

interface PDFModalProps {
  ticketId: string;
  pdfUrl: string;
  setHasError: (hasError: boolean) => void;
}

/**
 * Loads the PDF as soon as its button is visible, because the inspector may come in a tunnel. Opening it retries a
 * failed download.
 */
function useTicketDocument({ ticketId, pdfUrl }: PDFModalProps, isOpen: boolean, onError: () => void) {
  const [document, setDocument] = useState<LocalLoadable<string>>({ state: 'loading' });
  const [attempt, setAttempt] = useState(0);
  const fail = useEffectEvent(() => {
    setDocument({ state: 'hasNoValue' });
    if (isOpen) onError();
  });
  useEffect(() => {
    const request = new AbortController();
    let address: string | undefined;
    setDocument({ state: 'loading' });
    loadTicketDocument(ticketId, pdfUrl, request.signal).then(
      (loaded) => {
        if (request.signal.aborted) return ticketFiles.release(loaded);
        address = loaded;
        setDocument({ state: 'hasValue', content: loaded });
      },
      () => request.signal.aborted || fail(),
    );
    return () => {
      request.abort();
      if (address) ticketFiles.release(address);
    };
  }, [ticketId, pdfUrl, attempt]);
  const retry = () => document.state === 'hasNoValue' && setAttempt(attempt + 1);
  useRetry(document.state === 'hasNoValue', retry);
  return { address: document.state === 'hasValue' ? document.content : undefined, retry };
}

export function PDFModal(props: PDFModalProps) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const { top } = useSafeAreaInsets();
  const fail = () => {
    onClose();
    props.setHasError(true);
  };
  const { address, retry } = useTicketDocument(props, isOpen, fail);
  useEffect(preloadPdfPage, []);
  const open = () => {
    retry();
    onOpen();
  };
  return (
    <View style={{ paddingVertical: 36 }}>
      <RoundedActionButton buttonText={inspectionTexts('pdf_available_text')} onPress={open} />
      <FullScreenModalBasic
        isVisible={isOpen}
        onClose={onClose}
        style={{ backgroundColor: colors.darkGreenContrast, paddingTop: top }}
      >
        {isOpen ? <LightStatusBar /> : null}
        <PressArea
          onPress={onClose}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel={inspectionTexts('close')}
          style={{ alignSelf: 'flex-end', marginTop: 18, marginRight: 24, marginBottom: 12, zIndex: 1 }}
        >
          <CloseFill24Icon color="white" />
        </PressArea>
        <View accessibilityIgnoresInvertColors collapsable={false} style={{ flex: 1, paddingBottom: 36 }}>
          {address ? (
            <LoadedPdfPage url={address} title={inspectionTexts('pdf_available_text')} onError={fail} />
          ) : (
            <ContentLoader />
          )}
        </View>
      </FullScreenModalBasic>
    </View>
  );
}
