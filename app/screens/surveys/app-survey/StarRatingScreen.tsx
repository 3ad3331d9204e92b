import { colors } from '../../../components/colors';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { StarIcon } from '../StarIcon';
import { surveyTexts } from '../surveyTexts';
import type { StarQuestion } from './appSurveyData';
import { appSurveyTexts } from './appSurveyTexts';
import { SurveyPage } from './SurveyPage';
import { setStarRatingAnswer, useQuestion } from './useAnswers';

const STARS = [1, 2, 3, 4, 5];

export function StarRatingScreen() {
  const { pageId = 0 } = useRouteParams<{ pageId: number }>();
  const [question, answer] = useQuestion<StarQuestion>(pageId);
  return (
    <SurveyPage
      pageId={pageId}
      title={appSurveyTexts(question.title)}
      subtitle={appSurveyTexts(question.subtitle)}
      buttonText={appSurveyTexts('next_button')}
      isDisabled={question.rating === 0}
    >
      <Box
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="center"
        gap={2}
        padding={3}
        borderRadius="md"
        backgroundColor="lightGrey"
      >
        {STARS.map((value) => (
          <PressArea
            key={value}
            accessibilityRole="button"
            accessibilityLabel={surveyTexts('rate_to_star')(value)}
            accessibilityState={{ selected: value <= question.rating }}
            hitSlop={6}
            radius="sm"
            onPress={() => answer(setStarRatingAnswer(value))}
            style={(isPressed) => ({ opacity: isPressed ? 0.5 : 1 })}
          >
            <StarIcon
              size={36}
              stroke={colors.darkGreenContrast}
              fill={value <= question.rating ? colors.darkGreenContrast : colors.blueGrey05}
            />
          </PressArea>
        ))}
      </Box>
    </SurveyPage>
  );
}
