import Pdf from 'react-native-pdf';
import { colors } from '../../../components/colors';
import { ContentLoader } from '../../../design-system/ContentLoader';
import type { PdfPageProps } from './PdfPageProps';

export const PdfPage = ({ url, headers, onError }: PdfPageProps) => (
  <Pdf
    source={{ uri: url, headers }}
    trustAllCerts={false}
    onError={onError}
    renderActivityIndicator={() => <ContentLoader />}
    style={{ flex: 1, backgroundColor: colors.darkGreenContrast }}
  />
);
