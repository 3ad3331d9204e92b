import { Box, type BoxProps } from '../../design-system/Box';
import { StaticAlert } from '../../design-system/StaticAlert';
import { RetryButton } from '../buttons/RetryButton';
import { contentWidth } from '../layout/contentWidth';

interface LoadFailureProps extends Omit<BoxProps, 'children'> {
  heading?: string;
  message: string;
  /** Undefined if trying again would fail in the same way. */
  onRetry: (() => void) | undefined;
  /** For failures that stay visible during the retry. */
  isRetrying?: boolean;
}

/** Shown in place of content that failed to load, so that it doesn't look as if there were none. */
export const LoadFailure = ({ heading, message, onRetry, isRetrying, style, ...props }: LoadFailureProps) => (
  <Box gap={2} {...props} style={[contentWidth, style]}>
    <StaticAlert variant="error" heading={heading}>
      {message}
    </StaticAlert>
    {onRetry ? <RetryButton onRetry={onRetry} isRetrying={isRetrying} /> : null}
  </Box>
);
