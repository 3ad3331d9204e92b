import { Box, type BoxProps } from '../../design-system/Box';
import { StaticAlert } from '../../design-system/StaticAlert';
import { RetryButton } from '../buttons/RetryButton';
import { contentWidth } from '../layout/contentWidth';

interface LoadFailureProps extends Omit<BoxProps, 'children'> {
  heading?: string;
  message: string;
  /** Missing where the same question would bring the same answer. */
  onRetry: (() => void) | undefined;
  /** For a failure that stays in sight while it is tried again. */
  isRetrying?: boolean;
}

/** Stands where something should be that could not be had: an empty place would be taken for none. */
export const LoadFailure = ({ heading, message, onRetry, isRetrying, style, ...props }: LoadFailureProps) => (
  <Box gap={2} {...props} style={[contentWidth, style]}>
    <StaticAlert variant="error" heading={heading}>
      {message}
    </StaticAlert>
    {onRetry ? <RetryButton onRetry={onRetry} isRetrying={isRetrying} /> : null}
  </Box>
);
