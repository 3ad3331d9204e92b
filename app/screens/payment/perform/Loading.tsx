/*
 * Fills the available space with a centred loader whose text asks for the payment in Vipps or just
 * says that something loads.
 */
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { paymentTexts } from '../paymentTexts';

export const Loading = ({ waitingForVipps }: { waitingForVipps: boolean }) => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <ContentLoader>{paymentTexts(waitingForVipps ? 'performing_vipps_payment' : 'loading')}</ContentLoader>
  </Box>
);
