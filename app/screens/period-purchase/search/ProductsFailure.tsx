import { RetryButton } from '../../../components/buttons/RetryButton';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { getLoadableErrorMessage, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';

interface ProductsFailureProps {
  loadable: LocalLoadable<unknown>;
  onTryAgain: (() => void) | undefined;
}

/** Explains why there are no products. Offers to try again where that can help. */
export const ProductsFailure = ({ loadable, onTryAgain }: ProductsFailureProps) => (
  <Box gap={2}>
    <StaticMessageBox type={MessageBoxType.ERROR} markdown={getLoadableErrorMessage(loadable)} />
    {onTryAgain ? <RetryButton onRetry={onTryAgain} /> : null}
  </Box>
);
