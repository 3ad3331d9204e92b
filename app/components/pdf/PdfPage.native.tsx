import Pdf from 'react-native-pdf';
import { ContentLoader } from '../../design-system/ContentLoader';
import { colors } from '../colors';
import type { PdfPageProps } from './PdfPageProps';

export const PdfPage = ({ url, headers, onError, onPageChanged }: PdfPageProps) => (
  <Pdf
    source={{ uri: url, headers }}
    trustAllCerts={false}
    onError={onError}
    onPageChanged={(page) => page > 1 && onPageChanged?.()}
    renderActivityIndicator={() => <ContentLoader />}
    style={{ flex: 1, backgroundColor: colors.darkGreenContrast }}
  />
);
