import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { taxiOfferTexts } from './taxiOfferTexts';

export const OfferListLoader = () => (
  <Box flex={1} justifyContent="center" alignItems="center">
    <ContentLoader>{taxiOfferTexts('updating_offers_text')}</ContentLoader>
  </Box>
);
