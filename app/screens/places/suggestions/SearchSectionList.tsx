import type { ReactElement } from 'react';
import { SectionList, type StyleProp, type ViewStyle } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { GreyLine } from '../../../components/layout/GreyLine';
import { useIsLowWindow } from '../../../components/layout/useIsLowWindow';
import { SIZES } from '../../../components/SIZES';
import { Box } from '../../../design-system/Box';
import { SearchSectionHeader } from './SearchSectionHeader';

export interface SearchSection<Item> {
  title: string;
  data: Item[];
}

export interface SearchSectionListProps<Item> {
  sections: SearchSection<Item>[];
  renderItem: (item: Item) => ReactElement;
  keyExtractor: (item: Item, index: number) => string;
  listEmptyComponent?: ReactElement | undefined;
  listHeaderComponent?: ReactElement | undefined;
  listFooterComponent?: ReactElement | undefined;
  /** Space below the last row, so that it can scroll above the keyboard. */
  roomBelow?: number | undefined;
  style?: StyleProp<ViewStyle>;
}

const ROOM_FOR_KEYBOARD = 400;

const Line = () => (
  <Box style={{ paddingHorizontal: SIZES.MD }}>
    <GreyLine style={{ opacity: 0.4 }} />
  </Box>
);

/** The list with headings in the place search. Rows can be pressed while the keyboard is open; scrolling closes it. */
export const SearchSectionList = <Item,>({
  sections,
  renderItem,
  keyExtractor,
  listEmptyComponent,
  listHeaderComponent,
  listFooterComponent,
  roomBelow = ROOM_FOR_KEYBOARD,
  style,
}: SearchSectionListProps<Item>) => (
  <SectionList<Item, SearchSection<Item>>
    sections={sections}
    renderItem={({ item }) => renderItem(item)}
    renderSectionHeader={({ section }) => <SearchSectionHeader title={section.title} />}
    keyExtractor={keyExtractor}
    ItemSeparatorComponent={Line}
    ListEmptyComponent={listEmptyComponent}
    ListHeaderComponent={listHeaderComponent}
    ListFooterComponent={listFooterComponent}
    stickySectionHeadersEnabled={!useIsLowWindow()}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    nestedScrollEnabled // without this, Android scrolls only the surrounding sheet
    contentContainerStyle={[contentWidth, { paddingBottom: roomBelow }]}
    style={style}
  />
);
