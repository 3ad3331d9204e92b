import Pdf from 'react-native-pdf';
import { ContentLoader } from '../../design-system/ContentLoader';
import { colors } from '../colors';
import type { PdfPageProps } from './PdfPageProps';

export const PdfPage = ({ url, onError, onPageChanged }: PdfPageProps) => (
  <Pdf
    source={{ uri: url }}
    onError={onError}
    onPageChanged={(page) => page > 1 && onPageChanged?.()}
    renderActivityIndicator={() => <ContentLoader />}
    style={{ flex: 1, backgroundColor: colors.darkGreenContrast }}
  />
);
