import { useAtomValue, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { StyleProp, ViewStyle } from 'react-native';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { analyticsEvents } from '../../../core/analytics/analyticsEvents';
import { BackButton } from '../../../design-system/BackButton';
import { Box } from '../../../design-system/Box';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { CloseButton } from '../../../design-system/CloseButton';
import { Heading } from '../../../design-system/Heading';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { isRoundTripType } from '../../../travel/search/journeyState';
import { isSelectedPlace } from '../../../travel/search/placeInputSelection';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { useIsSingleTripOrSelectingOutbound } from '../../../travel/search/roundTripSelections';
import { fromAtom, journeyStateAtom, toAtom } from '../../../travel/search/searchAtoms';
import { useChooseOutboundAgain } from '../../../travel/search/useChooseOutboundAgain';
import { useScrollAnimationValue } from '../results/scrollValues';
import { HeaderSummary } from './HeaderSummary';
import { searchFormTexts } from './searchFormTexts';
import { useNavigatedBackDuringRoundTrip } from './useNavigatedBackDuringRoundTrip';

interface SearchHeaderProps {
  /** Without this callback there is no back button. */
  onGoBack?: () => void;
  onOpenSearchSettings: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says what to choose next, and sums up the search once the form has scrolled away. */
export function SearchHeader({ onGoBack, onOpenSearchSettings, style }: SearchHeaderProps) {
  useNavigatedBackDuringRoundTrip();
  const journeyState = useAtomValue(journeyStateAtom);
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  const chooseOutboundAgain = useChooseOutboundAgain();
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const hasPlaces = [useAtomValue(fromAtom), useAtomValue(toAtom)].every(isSelectedPlace);
  const [scroll] = useScrollAnimationValue();
  const actionText = useActionText();
  return (
    <SafeAreaBox
      safeEdges={['top', 'left', 'right']}
      backgroundColor="seaMist"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={54}
      paddingHorizontal={3}
      style={style}
    >
      {onGoBack ? (
        <BackButton
          size="sm"
          zIndex="docked"
          onPress={() => {
            analyticsEvents.BACK_BUTTON({ origin: 'multimodal-booking-avganger' });
            onGoBack();
            if (isRoundTripType(journeyState)) setSelections(RESET);
          }}
        />
      ) : (
        <Box />
      )}
      {hasPlaces && scroll ? (
        <>
          <HeaderActionText />
          {isOutbound && <HeaderSummary onOpenSearchSettings={onOpenSearchSettings} />}
        </>
      ) : (
        <SpokenTitle keepsFocus>{actionText}</SpokenTitle>
      )}
      {!isOutbound && <CloseButton size="sm" zIndex="docked" onPress={chooseOutboundAgain} />}
    </SafeAreaBox>
  );
}

function useActionText(): string {
  const isRoundTrip = isRoundTripType(useAtomValue(journeyStateAtom));
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const roundTripKey = isOutbound ? 'select_outbound' : 'select_return';
  return searchFormTexts(isRoundTrip ? roundTripKey : 'select_departure');
}

function HeaderActionText() {
  return (
    <Box position="absolute" left={0} right={0} alignItems="center">
      <Heading
        isScreenTitle
        maxFontSizeMultiplier={LARGEST_IN_BAR}
        variant="sm"
        fontWeight="bold"
        color="darkTeal"
        textAlign="center"
      >
        {useActionText()}
      </Heading>
    </Box>
  );
}
