import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { EmptyStateIllustration } from '../illustrations/EmptyStateIllustration';
import { placeSearchTexts } from '../placeSearchTexts';

export const NoSearchResultComponent = () => (
  <Box alignItems="center" padding={3}>
    <EmptyStateIllustration width={useIsLandscape() ? '20%' : '55%'} />
    <Text variant="md" fontWeight="bold" textAlign="center" numberOfLines={1} adjustsFontSizeToFit marginTop={2}>
      {placeSearchTexts('no_suggestion_match_header')}
    </Text>
    <Text variant="sm" textAlign="center" marginTop={1}>
      {placeSearchTexts('no_suggestion_match_text')}
    </Text>
  </Box>
);
