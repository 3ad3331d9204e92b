import { useState } from 'react';
import { Page } from '../../components/layout/Page';
import { FeedbackStackRoute } from '../../core/navigation/routes/FeedbackStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { feedbackTexts } from './feedbackTexts';
import { Emoji } from './form/Emoji';
import { FeedbackOriginId } from './form/FeedbackOriginId';
import type { EmojiEnum, GetFeedbackResponse } from './form/GetFeedbackResponse';
import { useCloseWithoutForm } from './useCloseWithoutForm';

interface WriteFeedbackParams {
  originId: FeedbackOriginId;
  getFeedbackResponse: GetFeedbackResponse;
}

export function WriteFeedbackScreen() {
  const { originId = FeedbackOriginId.DEFAULT, getFeedbackResponse } = useRouteParams<WriteFeedbackParams>();
  useCloseWithoutForm(getFeedbackResponse);
  return getFeedbackResponse ? <FeedbackRatingComponent form={getFeedbackResponse} originId={originId} /> : null;
}

interface FormProps {
  form: GetFeedbackResponse;
  originId: FeedbackOriginId;
}

const FeedbackRatingComponent = (props: FormProps) => (
  <Page paddingVertical={7} gap={7}>
    <Heading variant="xl-display" fontWeight="bold" textAlign="center" marginHorizontal={3}>
      {props.form.header}
    </Heading>
    <RatingComponent {...props} />
  </Page>
);

function RatingComponent({ form, originId }: FormProps) {
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<EmojiEnum>();
  if (form.rating.type !== 'EMOJI') return null;
  const choose = (emoji: EmojiEnum) => {
    setChosen(emoji);
    navigation.navigate(FeedbackStackRoute.FEEDBACK_TAGS_SCREEN, {
      feedbackResponse: form,
      currentRating: emoji,
      originId,
    });
  };
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-evenly" gap={2}>
      {form.rating.values.map((emoji) => (
        <EmojiComponent key={emoji} emoji={emoji} isChosen={emoji === chosen} onPress={() => choose(emoji)} />
      ))}
    </Box>
  );
}

interface EmojiComponentProps {
  emoji: EmojiEnum;
  isChosen: boolean;
  onPress: () => void;
}

const EmojiComponent = ({ emoji, isChosen, onPress }: EmojiComponentProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={feedbackTexts(emoji)}
    accessibilityState={{ selected: isChosen }}
    radius="md"
    onPress={onPress}
    style={(isPressed) => ({ minWidth: 90, alignItems: 'center', opacity: isPressed ? 0.5 : 1 })}
  >
    <Emoji active={isChosen} emoji={emoji} />
    <Text variant="sm" fontWeight={isChosen ? 'bold' : 'normal'} color={isChosen ? 'pine' : 'darkGrey'}>
      {feedbackTexts(emoji)}
    </Text>
  </PressArea>
);
