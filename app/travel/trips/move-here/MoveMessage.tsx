import { Text } from '../../../design-system/Text';

/** What a dialog about a move has to say. */
export const MoveMessage = ({ heading, message }: { heading: string; message?: string }) => (
  <>
    <Text variant="lg" fontWeight="bold" textAlign="center" marginTop={1} accessibilityRole="header">
      {heading}
    </Text>
    {message ? (
      <Text variant="sm" textAlign="center" marginTop={1}>
        {message}
      </Text>
    ) : null}
  </>
);
