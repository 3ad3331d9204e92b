import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Text } from '../../../design-system/Text';
import type { RatingQuestion } from './appSurveyData';
import { appSurveyTexts } from './appSurveyTexts';
import { SurveyPage } from './SurveyPage';
import { setRatingQuestionAnswer, useQuestion } from './useAnswers';

const HIGHEST = 5;
const RATINGS = [1, 2, 3, 4, HIGHEST];

export function RatingQuestionScreen() {
  const { pageId = 2 } = useRouteParams<{ pageId: number }>();
  const [question, answer] = useQuestion<RatingQuestion>(pageId);
  return (
    <SurveyPage
      pageId={pageId}
      title={appSurveyTexts(question.title)}
      subtitle={appSurveyTexts(question.subtitle)}
      buttonText={appSurveyTexts('next_button')}
      isDisabled={question.alternatives.some(({ rating }) => rating === -1)}
    >
      {question.alternatives.map(({ id, title, rating }) => (
        <RatingListComponent
          key={id}
          title={appSurveyTexts(title)}
          rating={rating}
          onRate={(value) => answer(setRatingQuestionAnswer(id, value))}
        />
      ))}
    </SurveyPage>
  );
}

interface RatingListProps {
  title: string;
  rating: number;
  onRate: (value: number) => void;
}

const RatingListComponent = ({ title, rating, onRate }: RatingListProps) => (
  <Box gap={2} padding={3} borderRadius="md" backgroundColor="lightGrey">
    <Text variant="sm" fontWeight="bold">
      {title}
    </Text>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-evenly" gap={1} accessibilityRole="radiogroup">
      {RATINGS.map((value) => (
        <RatingButton
          key={value}
          text={String(value)}
          label={[title, value, appSurveyTexts('title_of'), HIGHEST].join(' ')}
          isChosen={rating === value}
          onPress={() => onRate(value)}
        />
      ))}
      <RatingButton
        text={appSurveyTexts('rating_button_dont_know')}
        label={appSurveyTexts('rating_button_dont_know')}
        isChosen={rating === 0}
        onPress={() => onRate(0)}
      />
    </Box>
  </Box>
);

interface RatingButtonProps {
  text: string;
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

const RatingButton = ({ text, label, isChosen, onPress }: RatingButtonProps) => (
  <PressArea
    accessibilityRole="radio"
    accessibilityLabel={label}
    accessibilityState={{ checked: isChosen, selected: isChosen }}
    radius="sm"
    onPress={onPress}
  >
    <Box
      minWidth={34}
      minHeight={36}
      paddingHorizontal={1}
      alignItems="center"
      justifyContent="center"
      borderRadius="sm"
      backgroundColor={isChosen ? 'darkTeal' : 'white'}
    >
      <Text variant="sm" color={isChosen ? 'white' : 'darkGrey'}>
        {text}
      </Text>
    </Box>
  </PressArea>
);
