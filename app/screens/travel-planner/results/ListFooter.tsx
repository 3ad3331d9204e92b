import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import { isArriveBeforeSelection } from '../../../travel/search/departureSelection';
import { useSearchTime } from '../../../travel/search/itinerary-context/useItineraries';
import { searchResultTexts } from './searchResultTexts';

interface FooterComponentProps {
  isFetchingLaterItineraries: boolean;
  isFetchingLaterError: boolean;
  isFetchingEarlierError: boolean;
  /** Undefined when there is no time to continue the search from. */
  onFetchLaterItineraries: (() => void) | undefined;
  onRefresh: () => void;
  onOpenSearchSettings: () => void;
}

function useFooterErrorMessage(): string {
  return searchResultTexts(isArriveBeforeSelection(useSearchTime()) ? 'fetch_earlier_error' : 'fetch_later_error');
}

/** The button for later journeys, or the reason why there are none. */
export function FooterComponent({
  isFetchingLaterItineraries,
  isFetchingLaterError,
  isFetchingEarlierError,
  onFetchLaterItineraries,
  onRefresh,
  onOpenSearchSettings,
}: FooterComponentProps) {
  const { spacing } = useTheme();
  const errorMessage = useFooterErrorMessage();
  if (isFetchingLaterError) {
    return (
      <StaticMessageBox
        type={MessageBoxType.ERROR}
        markdown={errorMessage}
        linkText={searchResultTexts('search_again')}
        onLinkTextPress={onRefresh}
        style={{ margin: spacing[3] }}
      />
    );
  }
  // After one page has failed, only a new search can load more.
  const [text, onPress] = isFetchingEarlierError
    ? (['search_again', onRefresh] as const)
    : onFetchLaterItineraries
      ? (['fetch_later', onFetchLaterItineraries] as const)
      : (['change_search', onOpenSearchSettings] as const);
  return (
    <Box alignItems="center" padding={3}>
      <Button variant="secondary" size="lg" isLoading={isFetchingLaterItineraries} onPress={onPress}>
        {searchResultTexts(text)}
      </Button>
    </Box>
  );
}

interface SectionFooterProps {
  section: { data?: readonly unknown[] };
  isSamePlace: boolean;
  arriveBy: boolean;
}

/** Explains an empty day: same start and destination, no arrival in time, or no departures. */
export function SectionFooter({ section, isSamePlace, arriveBy }: SectionFooterProps) {
  const { spacing } = useTheme();
  if (section.data?.length) return null;
  const reason = arriveBy ? 'no_arrival_in_time' : 'no_results_for_search_date';
  return (
    <StaticMessageBox
      type={MessageBoxType.INFO}
      markdown={searchResultTexts(isSamePlace ? 'same_place' : reason)}
      style={{ marginVertical: spacing[1], marginHorizontal: spacing[3] }}
    />
  );
}
