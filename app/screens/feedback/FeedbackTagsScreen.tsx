import { useState } from 'react';
import { WhyDisabled } from '../../components/buttons/WhyDisabled';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { LongTextField } from '../../components/fields/LongTextField';
import { Page } from '../../components/layout/Page';
import { useOneAtATime } from '../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { FeedbackStackRoute } from '../../core/navigation/routes/FeedbackStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { createSameTravellerCheck } from '../../core/session/createSameTravellerCheck';
import { useUserProfile } from '../../core/session/loginState';
import { Button } from '../../design-system/Button';
import { feedbackTexts as text } from './feedbackTexts';
import { FeedbackOriginId } from './form/FeedbackOriginId';
import { postFeedback } from './form/feedbackApi';
import {
  type EmojiEnum,
  type FeedbackTag,
  type GetFeedbackResponse,
  hasOnlyOneTagThatRequiresTextInput,
} from './form/GetFeedbackResponse';
import { getFeedbackUserData } from './form/getFeedbackUserData';
import { TagComponent } from './TagComponent';
import { useCloseWithoutForm } from './useCloseWithoutForm';

interface FeedbackTagsParams {
  feedbackResponse: GetFeedbackResponse;
  currentRating?: EmojiEnum;
  originId: FeedbackOriginId;
}

/** Asks what the rating is about, with tags and a text. */
export function FeedbackTagsScreen() {
  const { feedbackResponse, currentRating, originId = FeedbackOriginId.DEFAULT } = useRouteParams<FeedbackTagsParams>();
  useCloseWithoutForm(feedbackResponse);
  return feedbackResponse ? (
    <FeedbackTags form={feedbackResponse} currentRating={currentRating} originId={originId} />
  ) : null;
}

interface FeedbackTagsProps {
  form: GetFeedbackResponse;
  currentRating: EmojiEnum | undefined;
  originId: FeedbackOriginId;
}

function FeedbackTags({ form, currentRating, originId }: FeedbackTagsProps) {
  const heading = form.tag.headers.find((header) => header.connectedRatingValue === currentRating)?.name;
  const offeredTags = form.tag.values.filter(
    (tag) => currentRating && tag.connectedRatingValues.includes(currentRating),
  );
  const [chosenTags, setChosenTags] = useState(hasOnlyOneTagThatRequiresTextInput(offeredTags) ? offeredTags : []);
  const [message, setMessage] = useState('');

  const isTextRequired = chosenTags.some(({ textInput }) => textInput?.required);
  // A tag that requires a text always gets a text field.
  const hasField = isTextRequired || chosenTags.some(({ textInput }) => textInput?.show);
  const isTextMissing = isTextRequired && message.trim() === '';
  const { isSending, send } = useSendFeedback(originId);

  return (
    <Page isBusy={isSending} padding={4} gap={4} paddingBottom={2}>
      <TagComponent heading={heading} offeredTags={offeredTags} chosenTags={chosenTags} setChosenTags={setChosenTags} />
      {hasField ? (
        <LongTextField
          takesFocus
          endsWithReturn
          value={message}
          onChange={setMessage}
          placeholder={text('feedback_text_input_placeholder')}
        />
      ) : null}
      {isTextMissing ? <WhyDisabled>{text('text_required_but_empty')}</WhyDisabled> : null}
      <Button
        variant="secondary"
        size="lg"
        isLoading={isSending}
        isDisabled={chosenTags.length === 0 || isTextMissing}
        accessibilityLabel={getButtonLabel(currentRating, chosenTags, isTextMissing)}
        onPress={() =>
          send({
            rating: { type: form.rating.type, value: currentRating },
            tags: chosenTags,
            message: hasField && message ? message : undefined,
          })
        }
      >
        {text('send_feedback')}
      </Button>
    </Page>
  );
}

/** A disabled button's label says what is missing. */
function getButtonLabel(rating: EmojiEnum | undefined, chosenTags: FeedbackTag[], isTextMissing: boolean) {
  if (!rating) return text('current_rating_missing');
  if (isTextMissing) return text('text_required_but_empty');
  return chosenTags.length > 0 ? text('send_feedback') : undefined;
}

interface Answers {
  rating: { type: string; value: EmojiEnum | undefined };
  tags: FeedbackTag[];
  message: string | undefined;
}

/** Sends the feedback. After a failure everything stays, so that the traveller can press again. */
function useSendFeedback(originId: FeedbackOriginId) {
  const navigation = useNavigation();
  const [userProfile] = useUserProfile();
  const { showAlert } = useAlertState();
  const { isBusy, run } = useOneAtATime();
  const send = async (answers: Answers) => {
    const isSameTraveller = createSameTravellerCheck();
    try {
      await postFeedback({ ...answers, originId }, await getFeedbackUserData(userProfile));
      const isHappy = answers.rating.value === 'HAPPY';
      if (!navigation.isFocused() || !isSameTraveller()) return;
      // Resets the stack, so that going back can't send the feedback twice.
      const name = FeedbackStackRoute.COMPLETED_FEEDBACK_SCREEN;
      const thanks = { key: name, name, params: { originId, isHappy } };
      navigation.reset({ ...navigation.getState(), index: 0, routes: [thanks] });
    } catch (error) {
      remoteLogger.info(LogSource.APP_GENERAL, 'Could not send feedback', error);
      if (isSameTraveller()) showAlert({ defaultText: text('something_went_wrong'), error });
    }
  };
  return { isSending: isBusy, send: (answers: Answers) => run(() => send(answers)) };
}
