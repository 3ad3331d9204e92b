/*
 * Draws an optional text and a link in a light blue box. The caller's style comes after the
 * built-in one and wins, so `{ marginTop: 0 }` removes the space of 48 above the box.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import { Link } from '../../design-system/Link';
import { Text } from '../../design-system/Text';
import { colors } from '../colors';

interface WebInfoBoxProps {
  url: string;
  urlText: string;
  infoText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Links to a web page for what the app can't do. */
export const WebInfoBox = ({ url, urlText, infoText, style }: WebInfoBoxProps) => (
  <Box gap={2} padding={3} style={[{ backgroundColor: colors.lightBlue40, borderRadius: 6, marginTop: 48 }, style]}>
    {infoText ? <Text variant="md">{infoText}</Text> : null}
    <Link variant="secondary" size="md" href={url}>
      {urlText}
    </Link>
  </Box>
);
