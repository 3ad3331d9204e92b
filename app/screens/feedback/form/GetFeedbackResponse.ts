import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';

export const EmojiEnum = { HAPPY: 'HAPPY', UNHAPPY: 'UNHAPPY', NEUTRAL: 'NEUTRAL' } as const;
export type EmojiEnum = (typeof EmojiEnum)[keyof typeof EmojiEnum];

const { array, boolean, enumeration, isExactly, object, optional, string } = JsonDecoder;

const EmojiDecoder = enumeration<EmojiEnum>(EmojiEnum, 'emojiValueDecoder');

const tagDecoder = object(
  {
    id: string,
    name: string,
    connectedRatingValues: lenientArray(EmojiDecoder, 'connectedRatingValuesDecoder'),
    /** Whether the tag shows a text field, and whether a text is required. */
    textInput: optional(object({ show: boolean, required: boolean }, 'textInputDecoder')),
  },
  'tagDecoder',
);

/** Drops unknown values, so that the rest of the form still works. */
export const GetFeedbackResponseDecoder = object(
  {
    header: string,
    rating: object(
      { type: isExactly('EMOJI'), values: lenientArray(EmojiDecoder, 'emojiValuesDecoder') },
      'emojiRatingDecoder',
    ),
    tag: object(
      {
        headers: array(
          object({ name: string, connectedRatingValue: EmojiDecoder }, 'tagHeaderDecoder'),
          'tagHeadersDecoder',
        ),
        values: array(tagDecoder, 'tagValuesDecoder'),
      },
      'tagDecoder',
    ),
  },
  'feedbackDecoder',
);

export type GetFeedbackResponse = DecodedValue<typeof GetFeedbackResponseDecoder>;
export type FeedbackTag = DecodedValue<typeof tagDecoder>;

/** If true, there are no tags to choose from, only a text to write. */
export const hasOnlyOneTagThatRequiresTextInput = (tags: FeedbackTag[]): boolean =>
  tags.length === 1 && tags[0]?.textInput?.required === true;
