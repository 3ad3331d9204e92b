import { Dimensions } from 'react-native';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { tripScreenTexts as text } from '../tripScreenTexts';

const { width, height } = Dimensions.get('window');
/** Taller phones get a larger font, in both orientations. */
const FONT_SIZE = (12 * Math.max(width, height)) / Math.min(width, height);

/** Start and end of a journey. A name with only digits is a zone. */
export const FromAndToStation = ({ from, to }: { from: string; to: string }) => (
  <Box>
    <Line label={text('from')} name={from} />
    <Line label={text('to')} name={to} />
  </Box>
);

const Line = ({ label, name }: { label: string; name: string }) => (
  <Text variant="lg" style={{ fontSize: FONT_SIZE, lineHeight: FONT_SIZE * 1.4 }}>
    {label}
    <Text fontWeight="bold" style={{ fontSize: FONT_SIZE }}>
      {` ${/^\d+$/.test(name) ? `${text('zone')} ` : ''}${name}`}
    </Text>
  </Text>
);
