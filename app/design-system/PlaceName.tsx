import { Text, type TextProps } from './Text';

const LARGEST_GROWTH = 1.6;

/** Names of stations can't be hyphenated: they grow as far as long ones, such as "Nationaltheatret", fit into a line. */
export const PlaceName = (props: TextProps) => <Text maxFontSizeMultiplier={LARGEST_GROWTH} {...props} />;
