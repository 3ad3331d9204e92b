import { Text } from '../../../../design-system/Text';

/** Lets a long pair of names break after the dash. */
const BREAK_HERE = '\u200B';

export const FromToText = ({ from, to }: { from: string; to: string }) => (
  <Text variant="md" fontWeight="bold">{`${from}–${BREAK_HERE}${to}`}</Text>
);
