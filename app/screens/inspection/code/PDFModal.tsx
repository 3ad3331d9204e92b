import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../components/colors';
import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { LightStatusBar } from '../../../components/layout/LightStatusBar';
import { LoadedPdfPage } from '../../../components/pdf/LoadedPdfPage';
import { getRequestHeaders, type RequestHeaders } from '../../../core/http/requestHeaders';
import { PressArea } from '../../../design-system/base/PressArea';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { CloseFill24Icon } from '../../../design-system/icons';
import { buildSettings } from '../../../platform/buildSettings';
import { ownOrigin } from '../../../platform/ownOrigin';
import { RoundedActionButton } from '../../../travel/trips/card-parts/RoundedActionButton';
import { inspectionTexts } from '../inspectionTexts';

interface PDFModalProps {
  pdfUrl: string;
  setHasError: (hasError: boolean) => void;
}

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

/** The traveller's credentials go to the backend alone, whatever address a ticket names. */
const isOwnBackend = (url: string): boolean => {
  const own = originOf(buildSettings.BASE_URL) ?? originOf(ownOrigin);
  return own !== undefined && originOf(url) === own;
};

export function PDFModal({ pdfUrl, setHasError }: PDFModalProps) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const { top } = useSafeAreaInsets();
  const [headers, setHeaders] = useState<RequestHeaders>();
  useEffect(() => {
    if (isOwnBackend(pdfUrl)) getRequestHeaders().then(setHeaders, () => setHeaders({}));
    else setHeaders({});
  }, [pdfUrl]);
  const fail = () => {
    onClose();
    setHasError(true);
  };
  return (
    <View style={{ paddingVertical: 36 }}>
      <RoundedActionButton buttonText={inspectionTexts('pdf_available_text')} onPress={onOpen} />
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
          {headers ? (
            <LoadedPdfPage
              url={pdfUrl}
              headers={headers}
              title={inspectionTexts('pdf_available_text')}
              onError={fail}
            />
          ) : (
            <ContentLoader />
          )}
        </View>
      </FullScreenModalBasic>
    </View>
  );
}
