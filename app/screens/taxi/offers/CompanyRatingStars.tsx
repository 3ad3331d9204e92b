import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { Box } from '../../../design-system/Box';
import { FavouriteOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { taxiOfferTexts } from './taxiOfferTexts';

interface CompanyRatingStarsProps {
  starRating: number;
  totalRating: number;
}

export function CompanyRatingStars({ starRating, totalRating }: CompanyRatingStarsProps) {
  const stars = isUsingEnglishLanguage() ? String(starRating) : String(starRating).replace('.', ',');
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5} marginTop={1}>
      <FavouriteOutline24Icon color="darkGrey" />
      <Text variant="xs">
        {starRating ? <Text fontWeight="bold">{stars}</Text> : null}
        {starRating ? ` ${taxiOfferTexts('of_five_stars')}` : ''}
        {totalRating ? ` (${totalRating} ${taxiOfferTexts('number_of_ratings_text')})` : ''}
      </Text>
    </Box>
  );
}
