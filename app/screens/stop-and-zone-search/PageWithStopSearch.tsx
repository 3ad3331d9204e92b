import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { contentWidth } from '../../components/layout/contentWidth';
import { OwnScrolling } from '../../components/layout/OwnScrolling';
import { Box } from '../../design-system/Box';
import { Heading } from '../../design-system/Heading';
import { SafeAreaBox } from '../../design-system/SafeAreaBox';

interface PageWithStopSearchProps {
  above?: ReactNode;
  searchHeading?: string | undefined;
  /** Renders the search, which must report when it opens and closes. */
  renderSearch: (onSearchIsOpened: (isOpen: boolean) => void) => ReactNode;
  below?: ReactNode;
  footer?: ReactNode;
  /** True while an order is being made from this page. Nothing can be changed then. */
  isBusy?: boolean;
}

/** A page that hides everything else while its search is open. */
export function PageWithStopSearch({
  above,
  searchHeading,
  renderSearch,
  below,
  footer,
  isBusy = false,
}: PageWithStopSearchProps) {
  const page = useRef<ScrollViewInstance>(null);
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const open = (isOpen: boolean) => {
    if (isOpen) page.current?.scrollTo({ y: 0, animated: false });
    setIsSearchOpen(isOpen);
  };
  const makingWay = isSearchOpen ? ({ display: 'none' } as const) : undefined;
  const search = renderSearch(open);
  return (
    <Box
      flex={1}
      backgroundColor={isSearchOpen ? 'white' : 'cloudy'}
      style={{ pointerEvents: isBusy ? 'none' : 'auto' }}
    >
      <ScrollView
        ref={page}
        style={{ flex: 1 }}
        scrollEnabled={!isSearchOpen}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={isSearchOpen ? { flex: 1 } : { flexGrow: 1 }}
      >
        <OwnScrolling>
          <SafeAreaBox safeEdges={['left', 'right']} flex={isSearchOpen ? 1 : undefined} style={contentWidth}>
            <Box padding={isSearchOpen ? 0 : 3} gap={isSearchOpen ? 0 : 3} flex={isSearchOpen ? 1 : undefined}>
              {above ? <Box style={makingWay}>{above}</Box> : null}
              {search ? (
                <Box gap={1} flex={isSearchOpen ? 1 : undefined}>
                  {searchHeading ? (
                    <Heading variant="sm" fontWeight="bold" style={makingWay}>
                      {searchHeading}
                    </Heading>
                  ) : null}
                  {search}
                </Box>
              ) : null}
              <Box style={makingWay} gap={3}>
                {below}
              </Box>
            </Box>
          </SafeAreaBox>
        </OwnScrolling>
      </ScrollView>
      <Box style={makingWay}>{footer}</Box>
    </Box>
  );
}
