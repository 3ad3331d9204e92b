import { useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { LongTextField } from '../../../components/fields/LongTextField';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { PressArea } from '../../../design-system/base/PressArea';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { InfoContainer } from './InfoContainer';
import { StarContainer } from './ratingStars';
import { ratingTexts } from './ratingTexts';

interface TaxiRatingTagsContainerProps {
  message: string;
  setMessage: (message: string) => void;
  ratingScore: number;
  taxiratingDetails: TaxiRatingDetails | undefined;
  ratingTags: string[];
  handleOnSubmit: (tags: string[]) => void;
  isSending: boolean;
  hasFailed: boolean;
}

/** Asks what was wrong with a ride that got fewer than five stars. */
export function TaxiRatingTagsContainer({
  message,
  setMessage,
  ratingScore,
  taxiratingDetails,
  ratingTags,
  handleOnSubmit,
  isSending,
  hasFailed,
}: TaxiRatingTagsContainerProps) {
  const [selectedTags, setSelectedTags] = useState<string[]>([]);
  const toggle = (tag: string) =>
    setSelectedTags((tags) => (tags.includes(tag) ? tags.filter((one) => one !== tag) : [...tags, tag]));
  const hasText = taxiratingDetails !== undefined && selectedTags.includes(ratingTexts('other'));
  return (
    <Box flex={1}>
      <Box padding={3} gap={4}>
        <StarContainer ratingScore={ratingScore} />
        <TaxiRatingTags
          text={ratingTexts('rating_tags_header_text')}
          tags={ratingTags}
          selectedTags={selectedTags}
          onPressTag={toggle}
        />
        {hasText ? (
          <TextInputAndContactInfo message={message} setMessage={setMessage} taxiratingDetails={taxiratingDetails} />
        ) : null}
      </Box>
      <Box padding={3} gap={2}>
        {hasFailed ? <StaticAlert variant="error">{ratingTexts('not_sent')}</StaticAlert> : null}
        <Button
          variant="secondary"
          size="lg"
          accessibilityLabel={ratingTexts('send_feedback')}
          isLoading={isSending}
          onPress={() => handleOnSubmit(selectedTags)}
        >
          {ratingTexts('send_in_button_text')}
        </Button>
      </Box>
    </Box>
  );
}

interface TextInputAndContactInfoProps {
  message: string;
  setMessage: (message: string) => void;
  taxiratingDetails: TaxiRatingDetails;
}

function TextInputAndContactInfo({ message, setMessage, taxiratingDetails }: TextInputAndContactInfoProps) {
  const [isContactShown, setIsContactShown] = useState(false);
  return (
    <Box gap={1}>
      <LongTextField
        height={110}
        value={message}
        onChange={setMessage}
        placeholder={ratingTexts('input_field_rating_text')}
      />
      <PressArea feedback="dim" accessibilityRole="button" onPress={() => setIsContactShown(true)} hitSlop={6}>
        <Text variant="sm" color="white">
          {`${ratingTexts('input_field_rating_text_under')} `}
          <Text textDecorationLine="underline">{ratingTexts('contact_the_taxi_company')}</Text>
        </Text>
      </PressArea>
      <DialogBox isVisible={isContactShown} onClose={() => setIsContactShown(false)}>
        <Text variant="xl-display" fontWeight="bold" accessibilityRole="header">
          {ratingTexts('contact_info')}
        </Text>
        <InfoContainer {...taxiratingDetails} />
      </DialogBox>
    </Box>
  );
}

interface TaxiRatingTagsProps {
  text: string;
  tags: string[];
  selectedTags: string[];
  onPressTag: (tag: string) => void;
}

/** Common complaints to choose from. */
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
