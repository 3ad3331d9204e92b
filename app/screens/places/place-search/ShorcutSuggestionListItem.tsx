import type { ReactElement } from 'react';
import { Text } from '../../../design-system/Text';
import { SearchItemContent } from '../suggestions/SearchItemContent';
import { SearchItemWrapper } from '../suggestions/SearchItemWrapper';

export interface ShortcutSuggestionItem {
  name: string;
  shortDescription?: string;
  /** Icons at the end of the row. */
  icons: ReactElement[];
  onPress: () => void;
  accessibilityLabel?: string;
}

const getSpokenText = ({ name, shortDescription }: ShortcutSuggestionItem) =>
  shortDescription ? `${name}. ${shortDescription}.` : `${name}.`;

export const ShorcutSuggestionListItem = ({ item }: { item: ShortcutSuggestionItem }) => (
  <SearchItemWrapper onPress={item.onPress} accessibilityLabel={item.accessibilityLabel ?? getSpokenText(item)}>
    <SearchItemContent
      name={
        <Text variant="md" numberOfLines={1}>
          {item.name}
        </Text>
      }
      shortDescription={item.shortDescription}
      icons={item.icons}
    />
  </SearchItemWrapper>
);
