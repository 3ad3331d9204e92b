import { useState } from 'react';
import Pdf from 'react-native-pdf';
import { useIsThere } from '../../core/lifecycle/useIsThere';
import { ContentLoader } from '../../design-system/ContentLoader';
import { colors } from '../colors';
import type { PdfPageProps } from './PdfPageProps';

/** So many loads can run beside each other. Their files stay until the next ones take their names. */
const FILES = 8;
let opened = 0;

/** The package goes on loading after it was closed. Whoever opens the document again gets a file and failures of their own. */
export function PdfPage({ url, headers, onError, onPageChanged }: PdfPageProps) {
  const [cacheFileName] = useState(() => {
    opened += 1;
    return `document-${opened % FILES}.pdf`;
  });
  const isOpen = useIsThere();
  return (
    <Pdf
      source={{ uri: url, headers, cacheFileName }}
      trustAllCerts={false}
      onError={() => isOpen.current && onError()}
      onPageChanged={(page) => page > 1 && onPageChanged?.()}
      renderActivityIndicator={() => <ContentLoader />}
      style={{ flex: 1, backgroundColor: colors.darkGreenContrast }}
    />
  );
}
