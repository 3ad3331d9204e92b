import type { ComponentProps, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { Fade } from '../../components/motion/Fade';
import { Box } from '../../design-system/Box';
import { useTheme } from '../../design-system/OrbelProvider';
import { useTravelPlannerFrontSearchField } from '../../travel/search/useTravelPlannerFrontSearchField';
import { Header } from './header/Header';
import { HeaderLandscape } from './header/HeaderLandscape';
import { TravelPlannerFrontSearchField } from './TravelPlannerFrontSearchField';

interface SearchAndBuyFrontProps extends ComponentProps<typeof TravelPlannerFrontSearchField> {
  /** The sections below the search field; they make way for its suggestions. */
  children?: ReactNode;
  /** Told while the sections are scrolled. */
  onScrollIsOnTop?: (isOnTop: boolean) => void;
}

/** What the front pages of both regions share. */
export function SearchAndBuyFront({ onToAndFromSelected, onScrollIsOnTop, children }: SearchAndBuyFrontProps) {
  const isLandscape = useIsLandscape();
  const { spacing } = useTheme();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  return (
    <Box flex={1} backgroundColor={isSearchFieldExpanded ? 'white' : 'lightGrey'}>
      {isLandscape ? (
        <HeaderLandscape onToAndFromSelected={onToAndFromSelected} />
      ) : (
        <>
          <Header />
          <TravelPlannerFrontSearchField onToAndFromSelected={onToAndFromSelected} />
        </>
      )}
      <Fade isVisible={!isSearchFieldExpanded} style={isSearchFieldExpanded ? { height: 0 } : { flex: 1 }}>
        <ScrollView
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => onScrollIsOnTop?.(nativeEvent.contentOffset.y <= 0)}
          contentContainerStyle={{ padding: spacing[3] }}
        >
          {children}
        </ScrollView>
      </Fade>
    </Box>
  );
}
