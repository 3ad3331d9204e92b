import { useState } from 'react';
import { LongTextField } from '../../../components/fields/LongTextField';
import { RadioButton } from '../../../components/fields/RadioButton';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Text } from '../../../design-system/Text';
import type { FreeTextQuestion } from './appSurveyData';
import { appSurveyTexts } from './appSurveyTexts';
import { SurveyPage } from './SurveyPage';
import { setFreeTextQuestionAnswer, useQuestion } from './useAnswers';

export function FreeTextQuestionScreen() {
  const { pageId = 5 } = useRouteParams<{ pageId: number }>();
  const [question, answer] = useQuestion<FreeTextQuestion>(pageId);
  const { freeText } = question;
  const [hasMore, setHasMore] = useState(freeText === undefined ? undefined : freeText !== '');
  return (
    <SurveyPage
      pageId={pageId}
      title={appSurveyTexts(question.title)}
      buttonText={appSurveyTexts('send_button')}
      isPrimary
      isDisabled={hasMore === undefined || (hasMore && !freeText)}
      // If the answer was changed to "no", the text isn't sent.
      onNext={() => !hasMore && freeText && answer(setFreeTextQuestionAnswer())}
    >
      {[false, true].map((choice) => (
        <RadioButton
          key={String(choice)}
          size={24}
          accessibilityRole="radio"
          accessibilityState={{ selected: hasMore === choice, checked: hasMore === choice }}
          value={hasMore === choice}
          onValueChange={() => setHasMore(choice)}
          style={{ alignItems: 'center' }}
        >
          <Text variant="sm" fontWeight="bold">
            {appSurveyTexts(choice ? 'free_text_yes' : 'free_text_no')}
          </Text>
        </RadioButton>
      ))}
      {hasMore ? (
        <LongTextField
          takesFocus
          placeholder={appSurveyTexts('free_text_placeholder')}
          label={appSurveyTexts(question.title)}
          value={freeText}
          onChange={(written) => answer(setFreeTextQuestionAnswer(written))}
        />
      ) : null}
    </SurveyPage>
  );
}
