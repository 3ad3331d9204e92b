import { Box } from '../../design-system/Box';
import { radioGroupKeys } from '../../design-system/base/radioGroupKeys';
import { RadioCard } from '../../design-system/RadioCard';
import { Text } from '../../design-system/Text';

interface AnswerCardsProps<Answer> {
  question: string;
  answers: readonly (readonly [text: string, answer: Answer])[];
  /** Absent until there is one. */
  answer: Answer | undefined;
  onAnswer: (answer: Answer) => void;
}

/** The possible answers to one question, a card each. */
export const AnswerCards = <Answer extends string | boolean>({
  question,
  answers,
  answer,
  onAnswer,
}: AnswerCardsProps<Answer>) => (
  <Box gap={2} accessibilityRole="radiogroup" accessibilityLabel={question} {...radioGroupKeys}>
    {answers.map(([text, value]) => (
      <Box key={text}>
        <RadioCard
          variant="floating"
          isSelected={answer === value}
          onChange={() => onAnswer(value)}
          accessibilityLabel={text}
        >
          <Text variant="md">{text}</Text>
        </RadioCard>
      </Box>
    ))}
  </Box>
);
