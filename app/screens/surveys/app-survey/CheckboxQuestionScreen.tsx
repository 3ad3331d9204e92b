import { LongTextField } from '../../../components/fields/LongTextField';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Checkbox } from '../../../design-system/Checkbox';
import { Text } from '../../../design-system/Text';
import { type CheckboxQuestion, getCountOfChecked } from './appSurveyData';
import { appSurveyTexts } from './appSurveyTexts';
import { SurveyPage } from './SurveyPage';
import { setCheckboxQuestionAnswer, useQuestion } from './useAnswers';

export function CheckboxQuestionScreen() {
  const { pageId = 1 } = useRouteParams<{ pageId: number }>();
  const [question, answer] = useQuestion<CheckboxQuestion>(pageId);
  const count = getCountOfChecked(question);
  return (
    <SurveyPage
      pageId={pageId}
      title={appSurveyTexts(question.title)}
      subtitle={appSurveyTexts(question.subtitle)}
      buttonText={appSurveyTexts('next_button')}
      isDisabled={count === 0}
    >
      {question.alternatives.map(({ id, title, checked, showTextInput, freeText }) => (
        <Box key={id} gap={2}>
          <Checkbox
            name={appSurveyTexts(title)}
            accessibilityLabel={appSurveyTexts(title)}
            isChecked={checked}
            isDisabled={!checked && count >= question.maxAllowedAlternatives}
            onChange={() => answer(setCheckboxQuestionAnswer(id, !checked))}
          >
            <Text variant="sm">{appSurveyTexts(title)}</Text>
          </Checkbox>
          {checked && showTextInput ? (
            <LongTextField
              takesFocus
              placeholder={appSurveyTexts('free_text_placeholder')}
              label={appSurveyTexts(title)}
              value={freeText}
              onChange={(written) => answer(setCheckboxQuestionAnswer(id, true, written))}
            />
          ) : null}
        </Box>
      ))}
    </SurveyPage>
  );
}
