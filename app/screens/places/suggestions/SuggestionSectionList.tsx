import type { ReactElement } from 'react';
import { SectionList, type StyleProp, type ViewStyle } from 'react-native';
import { GreyLine } from '../../../components/GreyLine';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

export interface SuggestionSection<Item> {
  title: string;
  data: Item[];
}

interface SuggestionSectionListProps<Item> {
  sections: SuggestionSection<Item>[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item) => ReactElement;
  listEmptyComponent?: ReactElement | undefined;
  listHeaderComponent?: ReactElement | undefined;
  style?: StyleProp<ViewStyle>;
}

/** So much that the last rows can be scrolled above the keyboard. */
const ROOM_FOR_KEYBOARD = 400;

/** A list of places under titles that stay in sight. */
export const SuggestionSectionList = <Item,>({
  sections,
  keyOf,
  renderItem,
  listEmptyComponent,
  listHeaderComponent,
  style,
}: SuggestionSectionListProps<Item>) => (
  <SectionList
    sections={sections}
    keyExtractor={keyOf}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    stickySectionHeadersEnabled
    renderItem={({ item }) => renderItem(item)}
    renderSectionHeader={({ section }) => <SearchSectionHeader title={section.title} />}
    ItemSeparatorComponent={Line}
    ListEmptyComponent={listEmptyComponent}
    ListHeaderComponent={listHeaderComponent}
    contentContainerStyle={{ paddingBottom: ROOM_FOR_KEYBOARD }}
    style={style}
  />
);

const Line = () => <GreyLine style={{ opacity: 0.4, marginHorizontal: 18 }} />;

export const SearchSectionHeader = ({ title }: { title: string }) => (
  <Box backgroundColor="white" paddingHorizontal={3} paddingTop={2} paddingBottom={1}>
    <Text variant="sm" fontWeight="bold" textTransform="uppercase" accessibilityRole="header">
      {title}
    </Text>
  </Box>
);
