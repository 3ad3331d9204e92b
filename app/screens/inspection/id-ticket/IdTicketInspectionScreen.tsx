import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LightStatusBar } from '../../../components/layout/LightStatusBar';
import { usePages } from '../../../components/layout/usePages';
import { useNoSwipeBack } from '../../../core/navigation/backHandling';
import { closeScreen } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { CloseButton } from '../../../design-system/CloseButton';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import { useHeldTicket } from '../../../travel/trips/trips-state/useHeldTicket';
import { ArrowNavigator } from '../ArrowNavigator';
import { inspectionTexts } from '../inspectionTexts';
import { useBlockScreenshots, useFullBrightness, useSuppressApplePay } from '../screenLife';
import { useLeaveWhenGone } from '../useLeaveWhenGone';
import { IdTicketInspectionItem } from './IdTicketInspectionItem';
import { useTokenInspection } from './useTokenInspection';

/** Shows an ID ticket to an inspector: one page for each product, with codes that keep changing. */
export function IdTicketInspectionScreen() {
  const { contract, isCancelled } = useRouteParams<{ contract: IdTicketContract; isCancelled: boolean }>();
  if (!contract) return null;
  return isCancelled ? <ShownContract contract={contract} /> : <HeldContract contract={contract} />;
}

function HeldContract({ contract: given }: { contract: IdTicketContract }) {
  const { ticket: contract, isGone } = useHeldTicket(given);
  const navigation = useNavigation();
  useLeaveWhenGone(isGone, () => closeScreen(navigation));
  const inspection = useTokenInspection(contract);
  return <ShownContract contract={contract} inspection={isGone ? undefined : inspection} />;
}

interface ShownContractProps {
  contract: IdTicketContract;
  /** Undefined if the ticket is no longer valid. */
  inspection?: ReturnType<typeof useTokenInspection> | undefined;
}

function ShownContract({ contract, inspection }: ShownContractProps) {
  useBlockScreenshots();
  useFullBrightness();
  useSuppressApplePay();
  const navigation = useNavigation();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const width = useWindowDimensions().width - left - right;
  const { pager, index, goTo, onScroll } = usePages(width);
  useNoSwipeBack(index > 0); // a swipe goes to the previous product
  const packages = contract.customerPurchasePackages;
  const isPaged = packages.length > 1;
  return (
    <Box
      flex={1}
      backgroundColor="darkTeal"
      accessibilityIgnoresInvertColors // scanners can't read inverted codes
      style={{ paddingTop: top, paddingLeft: left, paddingRight: right, paddingBottom: isPaged ? 0 : bottom }}
    >
      <LightStatusBar />
      <View style={{ position: 'absolute', zIndex: 1, top: top + 6, right: right + 12 }}>
        <CloseButton color="white" accessibilityLabel={inspectionTexts('close')} onPress={navigation.goBack} />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={isPaged}
        tabIndex={isPaged ? 0 : -1} // scrollable by keyboard, since nothing in it can take the focus
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={onScroll}
        style={{ flex: 1 }}
      >
        {packages.map((purchasePackage, position) => (
          <IdTicketInspectionItem
            // biome-ignore lint/suspicious/noArrayIndexKey: two products of a contract can be alike
            key={position}
            purchasePackage={purchasePackage}
            referenceNumber={contract.enturId}
            width={width}
            inspection={inspection}
            accessibilityLabel={inspectionTexts('ticket_validation_screen')(position + 1, packages.length)}
            title={position === index ? inspectionTexts('ticket_title')(position + 1, packages.length) : undefined}
          />
        ))}
      </ScrollView>
      {isPaged ? (
        <ArrowNavigator
          currentIndex={index}
          totalItemCount={packages.length}
          onPreviousPress={() => goTo(index - 1)}
          onNextPress={() => goTo(index + 1)}
        />
      ) : null}
    </Box>
  );
}
