import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import {
  FavouriteFill24Icon,
  FavouriteFill30Icon,
  FavouriteOutline24Icon,
  FavouriteOutline30Icon,
} from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { ratingTexts } from './ratingTexts';

const STARS = [1, 2, 3, 4, 5];

/** Shows the stars of a rating. */
export const StarContainer = ({ ratingScore }: { ratingScore: number }) => (
  <Box flexDirection="row" justifyContent="center" gap={1}>
    {STARS.map((star) =>
      star <= ratingScore ? (
        <FavouriteFill24Icon key={star} color="white" />
      ) : (
        <FavouriteOutline24Icon key={star} color="white" />
      ),
    )}
  </Box>
);

interface FeedbackStarsProps {
  setStarScore: (score: number) => void;
  score: number;
}

/** Lets the traveller choose the stars. */
const FeedbackStars = ({ setStarScore, score }: FeedbackStarsProps) => (
  <Box flexDirection="row" justifyContent="space-between">
    {STARS.map((star) => {
      const isFilled = star <= score;
      const name = `${star} ${ratingTexts(star === 1 ? 'accessibility_star' : 'accessibility_stars')}`;
      return (
        <PressArea
          key={star}
          feedback="dim"
          accessibilityRole="button"
          accessibilityLabel={isFilled ? `${name} ${ratingTexts('accessibility_chosen')}` : name}
          onPress={() => setStarScore(star)}
          hitSlop={6}
          radius="xl"
        >
          <Box padding={1}>
            {isFilled ? <FavouriteFill30Icon color="pine" /> : <FavouriteOutline30Icon color="pine" />}
          </Box>
        </PressArea>
      );
    })}
  </Box>
);

interface FeedbackStarContainerProps {
  header: string;
  onClickStar: (score: number) => void;
  score: number;
}

export const FeedbackStarContainer = ({ header, onClickStar, score }: FeedbackStarContainerProps) => (
  <Box backgroundColor="white" borderRadius="lg" padding={3} gap={3}>
    <Text variant="md" fontWeight="bold" textAlign="center">
      {header}
    </Text>
    <FeedbackStars setStarScore={onClickStar} score={score} />
  </Box>
);
