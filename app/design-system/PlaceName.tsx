import { Text, type TextProps } from './Text';

const LARGEST_GROWTH = 1.6;

/**
 * Limits the text size for names of stations, which can't be hyphenated, so that long ones such as "Nationaltheatret"
 * fit into a line.
 */
export const PlaceName = (props: TextProps) => <Text maxFontSizeMultiplier={LARGEST_GROWTH} {...props} />;
