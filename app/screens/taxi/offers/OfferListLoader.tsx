import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { taxiTexts } from '../taxiTexts';

export const OfferListLoader = () => (
  <Box flex={1} justifyContent="center" alignItems="center">
    <ContentLoader>{taxiTexts('updating_offers_text')}</ContentLoader>
  </Box>
);
