import { useAtomValue } from 'jotai';
import { MessageBoxType } from '../../../components/MessageBoxType';
import { StaticMessageBox } from '../../../components/StaticMessageBox';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import { isArriveBeforeSelection } from '../search-state/departureSelection';
import { journeyStateAtom } from '../search-state/searchAtoms';
import { travelPlannerTexts } from './travelPlannerTexts';

interface FooterComponentProps {
  isFetchingLaterItineraries: boolean;
  isFetchingLaterError: boolean;
  /** Missing when the list gives nothing to search on from. */
  onFetchLaterItineraries: (() => void) | undefined;
  onRefresh: () => void;
  onOpenSearchSettings: () => void;
}

function useFooterErrorMessage(): string {
  const { departureSearchTime } = useAtomValue(journeyStateAtom);
  return travelPlannerTexts(isArriveBeforeSelection(departureSearchTime) ? 'fetch_earlier_error' : 'fetch_later_error');
}

/** The way to more journeys, or why there are none. */
export function FooterComponent({
  isFetchingLaterItineraries,
  isFetchingLaterError,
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
        linkText={travelPlannerTexts('search_again')}
        onLinkTextPress={onRefresh}
        style={{ margin: spacing[3] }}
      />
    );
  }
  return (
    <Box alignItems="center" padding={3}>
      <Button
        variant="secondary"
        size="lg"
        isLoading={isFetchingLaterItineraries}
        onPress={onFetchLaterItineraries ?? onOpenSearchSettings}
      >
        {travelPlannerTexts(onFetchLaterItineraries ? 'fetch_later' : 'change_search')}
      </Button>
    </Box>
  );
}

/** Says so when nothing leaves on the day that was searched for. */
export function SectionFooter({ section }: { section: { data?: readonly unknown[] } }) {
  const { spacing } = useTheme();
  if (section.data?.length) return null;
  return (
    <StaticMessageBox
      type={MessageBoxType.INFO}
      markdown={travelPlannerTexts('no_results_for_search_date')}
      style={{ marginVertical: spacing[1], marginHorizontal: spacing[3] }}
    />
  );
}
