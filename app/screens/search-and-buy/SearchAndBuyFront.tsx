import { useScrollToTop } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { Column } from '../../components/layout/Column';
import { OwnScrolling } from '../../components/layout/OwnScrolling';
import { reportIsAtTop } from '../../components/layout/reportIsAtTop';
import { SpokenTitle } from '../../components/layout/SpokenTitle';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { Fade } from '../../components/motion/Fade';
import { Box } from '../../design-system/Box';
import { SafeAreaBox } from '../../design-system/SafeAreaBox';
import { useTravelPlannerFrontSearchField } from '../../travel/search/useTravelPlannerFrontSearchField';
import { Header } from './header/Header';
import { HeaderLandscape } from './header/HeaderLandscape';
import { searchAndBuyTexts } from './searchAndBuyTexts';
import { TravelPlannerFrontSearchField } from './TravelPlannerFrontSearchField';

interface SearchAndBuyFrontProps extends ComponentProps<typeof TravelPlannerFrontSearchField> {
  /** The sections below the search field. Hidden while its suggestions are open. */
  children?: ReactNode;
  /** Called while the page scrolls. */
  onScrollIsOnTop?: (isOnTop: boolean) => void;
}

/** In dp. Higher than phones on their side, lower than tablets and laptops. */
const LOW_LANDSCAPE = 500;

/** The front page that both regions share. It scrolls until the traveller starts searching for a place. */
export function SearchAndBuyFront({ onToAndFromSelected, onScrollIsOnTop, children }: SearchAndBuyFrontProps) {
  const { height } = useWindowDimensions();
  const isLowLandscape = useIsLandscape() && height < LOW_LANDSCAPE;
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);
  useEffect(() => {
    if (isSearchFieldExpanded) page.current?.scrollTo({ y: 0, animated: false });
  }, [isSearchFieldExpanded]);
  return (
    <Box flex={1} backgroundColor={isSearchFieldExpanded ? 'white' : 'lightGrey'}>
      {isLowLandscape || isSearchFieldExpanded ? (
        <SpokenTitle keepsFocus>{searchAndBuyTexts('where_do_you_want_to_travel')}</SpokenTitle>
      ) : null}
      <SafeAreaBox safeEdges={['top']} backgroundColor="seaMist" />
      <ScrollView
        ref={page}
        scrollEnabled={!isSearchFieldExpanded}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        {...(onScrollIsOnTop && reportIsAtTop(onScrollIsOnTop))}
        contentContainerStyle={isSearchFieldExpanded ? { flex: 1 } : { flexGrow: 1 }}
      >
        <OwnScrolling>
          {isLowLandscape ? (
            <HeaderLandscape onToAndFromSelected={onToAndFromSelected} />
          ) : (
            <>
              <Header />
              <TravelPlannerFrontSearchField onToAndFromSelected={onToAndFromSelected} />
            </>
          )}
        </OwnScrolling>
        <Fade isVisible={!isSearchFieldExpanded} style={isSearchFieldExpanded && { height: 0 }}>
          <Column padding={3}>{children}</Column>
        </Fade>
      </ScrollView>
    </Box>
  );
}
