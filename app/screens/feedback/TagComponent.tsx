import { colors } from '../../components/colors';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { Heading } from '../../design-system/Heading';
import { Text } from '../../design-system/Text';
import { type FeedbackTag, hasOnlyOneTagThatRequiresTextInput } from './form/GetFeedbackResponse';

interface TagComponentProps {
  heading: string | undefined;
  offeredTags: FeedbackTag[];
  chosenTags: FeedbackTag[];
  setChosenTags: (tags: FeedbackTag[]) => void;
}

/** The tags to choose from. If the only tag just requires a text, there is nothing to choose. */
export function TagComponent({ heading, offeredTags, chosenTags, setChosenTags }: TagComponentProps) {
  if (!heading || !offeredTags.length) return null;
  const toggle = (tag: FeedbackTag) =>
    setChosenTags(chosenTags.includes(tag) ? chosenTags.filter((one) => one !== tag) : [...chosenTags, tag]);
  return (
    <Box gap={3}>
      <Heading variant="xl-sans" fontWeight="bold">
        {heading}
      </Heading>
      {hasOnlyOneTagThatRequiresTextInput(offeredTags) ? null : (
        <Box flexDirection="row" flexWrap="wrap" gap={2}>
          {offeredTags.map((tag) => (
            <Tag key={tag.id} name={tag.name} isChosen={chosenTags.includes(tag)} onPress={() => toggle(tag)} />
          ))}
        </Box>
      )}
    </Box>
  );
}

interface TagProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

const Tag = ({ name, isChosen, onPress }: TagProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={name}
    accessibilityState={{ selected: isChosen }}
    hitSlop={4}
    radius="xl"
    onPress={onPress}
    style={(isPressed) => ({
      paddingHorizontal: 16,
      paddingVertical: 8,
      borderRadius: 30,
      borderWidth: 1,
      borderColor: isChosen ? colors.lightGreen20 : colors.blueGrey80,
      backgroundColor: isChosen ? colors.lightGreen20 : undefined,
      opacity: isPressed ? 0.5 : 1,
    })}
  >
    <Text variant="sm" color={isChosen ? 'darkTeal' : 'dimGrey'}>
      {name}
    </Text>
  </PressArea>
);
