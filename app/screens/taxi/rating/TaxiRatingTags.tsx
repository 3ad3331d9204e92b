import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Text } from '../../../design-system/Text';
import { ratingTexts } from './ratingTexts';

interface TaxiRatingTagsProps {
  text: string;
  tags: string[];
  selectedTags: string[];
  onPressTag: (tag: string) => void;
}

/** What others have complained of, to choose from. */
export const TaxiRatingTags = ({ text, tags, selectedTags, onPressTag }: TaxiRatingTagsProps) => (
  <Box gap={3}>
    {text ? (
      <Text
        isScreenTitle
        variant="xl-display"
        fontWeight="bold"
        color="white"
        textAlign="center"
        accessibilityRole="header"
      >
        {text}
      </Text>
    ) : null}
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={2}>
      {[...new Set(tags)].map((tag) => (
        <Tag key={tag} tag={tag} isSelected={selectedTags.includes(tag)} onPress={() => onPressTag(tag)} />
      ))}
    </Box>
  </Box>
);

const Tag = ({ tag, isSelected, onPress }: { tag: string; isSelected: boolean; onPress: () => void }) => (
  <PressArea
    feedback="dim"
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isSelected }}
    accessibilityLabel={isSelected ? `${tag}. ${ratingTexts('accessibility_chosen')}` : `${tag}.`}
    onPress={onPress}
    radius="xl"
  >
    <Box
      borderWidth={1}
      borderColor="white"
      borderRadius="xl"
      paddingHorizontal={3}
      paddingVertical={1}
      backgroundColor={isSelected ? 'white' : undefined}
    >
      <Text variant="sm" color={isSelected ? 'darkGrey' : 'white'}>
        {tag}
      </Text>
    </Box>
  </PressArea>
);
