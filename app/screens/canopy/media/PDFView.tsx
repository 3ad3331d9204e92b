import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { Column } from '../../../components/layout/Column';
import { useBottomInset } from '../../../components/layout/useBottomInset';
import { LoadedPdfPage } from '../../../components/pdf/LoadedPdfPage';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { mediaFiles } from '../../../platform/userFiles';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { TicketInspection } from '../../inspection/entry/TicketInspection';
import { useAllLocalContent } from './localContent';
import { mediaTexts } from './mediaTexts';

interface PDFViewParams {
  /** Local address of the file. */
  sourceUri: string;
  pdfId: string;
}

/** Whether the inspection button is shown at full size. It shrinks once the traveller has turned a page. */
const pdfViewShowInspectionButton = createAtom({
  key: GlobalStateKeys.IsLocalPDFViewInspectionVisible,
  owner: 'phone',
  default: true,
});

/** The PDF reader. Its inspection button keeps the ticket within reach. */
export function PDFView() {
  const navigation = useNavigation();
  const bottom = useBottomInset();
  const { sourceUri, pdfId } = useRouteParams<PDFViewParams>();
  const { localContents } = useAllLocalContent();
  const [title] = useState(localContents.find(({ id }) => id === pdfId)?.title ?? mediaTexts('title'));
  const [hasFailed, setHasFailed] = useState(!sourceUri);
  const activeTripsLoadable = useActiveTrips();
  const setIsButtonShown = useSetAtom(pdfViewShowInspectionButton);
  useEffect(() => {
    setIsButtonShown(true);
    return () => {
      if (sourceUri) mediaFiles.release(sourceUri);
    };
  }, [sourceUri, setIsButtonShown]);
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader onGoBack={navigation.goBack}>
        <AppHeaderTitle variant="sm" heading={title} />
      </AppHeader>
      {hasFailed || !sourceUri ? (
        <Column padding={3}>
          <StaticAlert variant="warning" accessibilityLiveRegion="polite">
            {mediaTexts('file_is_gone')}
          </StaticAlert>
        </Column>
      ) : (
        <LoadedPdfPage
          url={sourceUri}
          title={title}
          onError={() => setHasFailed(true)}
          onPageChanged={() => setIsButtonShown(false)}
        />
      )}
      <TicketInspection
        activeTripsLoadable={activeTripsLoadable}
        fromLocation="PDFView"
        scrollIsOnTopAtom={pdfViewShowInspectionButton}
        style={{ bottom: bottom + 12 }}
        ground="white"
      />
    </Box>
  );
}
