import { radioGroupKeys } from '../../design-system/base/radioGroupKeys';
import { CardColumn } from '../../design-system/CardColumn';
import { RadioCard } from '../../design-system/RadioCard';
import { Text } from '../../design-system/Text';

interface AnswerCardsProps<Answer> {
  question: string;
  answers: readonly (readonly [text: string, answer: Answer])[];
  /** Undefined until the traveller has answered. */
  answer: Answer | undefined;
  onAnswer: (answer: Answer) => void;
}

/** The possible answers to a question, one card each. */
export const AnswerCards = <Answer extends string | boolean>({
  question,
  answers,
  answer,
  onAnswer,
}: AnswerCardsProps<Answer>) => (
  <CardColumn accessibilityRole="radiogroup" accessibilityLabel={question} {...radioGroupKeys}>
    {answers.map(([text, value]) => (
      <RadioCard
        key={text}
        variant="floating"
        isSelected={answer === value}
        onChange={() => onAnswer(value)}
        accessibilityLabel={text}
      >
        <Text variant="md">{text}</Text>
      </RadioCard>
    ))}
  </CardColumn>
);
