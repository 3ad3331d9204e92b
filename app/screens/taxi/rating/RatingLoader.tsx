import { ActivityIndicator } from 'react-native';
import { Box } from '../../../design-system/Box';
import { loaderText } from '../../../design-system/designSystemTexts';

/** A loader for the dark background of the rating. */
export const RatingLoader = () => (
  <Box flexGrow={1} justifyContent="center">
    <ActivityIndicator
      size="large"
      color="white"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={loaderText('loading')}
    />
  </Box>
);
