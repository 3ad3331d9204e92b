import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePages } from '../../../components/layout/usePages';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { CloseButton } from '../../../design-system/CloseButton';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import { useActiveContract } from '../../../travel/trips/trips-state/useActiveContract';
import { ArrowNavigator } from '../ArrowNavigator';
import { inspectionTexts } from '../inspectionTexts';
import { useBlockScreenshots, useFullBrightness, useSuppressApplePay } from '../screenLife';
import { IdTicketInspectionItem } from './IdTicketInspectionItem';
import { useTokenInspection } from './useTokenInspection';

/** What the holder of an ID ticket shows to an inspector: a page for each product, with codes that change. */
export function IdTicketInspectionScreen() {
  const { contract } = useRouteParams<{ contract: IdTicketContract }>();
  return contract ? <ShownContract contract={contract} /> : null;
}

function ShownContract({ contract: given }: { contract: IdTicketContract }) {
  useBlockScreenshots();
  useFullBrightness();
  useSuppressApplePay();
  const contract = useActiveContract(given);
  const inspection = useTokenInspection(contract);
  const navigation = useNavigation();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const width = useWindowDimensions().width - left - right;
  const { pager, index, goTo, onScroll } = usePages(width);
  const packages = contract.customerPurchasePackages;
  const isPaged = packages.length > 1;
  return (
    <Box
      flex={1}
      backgroundColor="darkTeal"
      style={{ paddingTop: top, paddingLeft: left, paddingRight: right, paddingBottom: isPaged ? 0 : bottom }}
    >
      <View style={{ position: 'absolute', zIndex: 1, top: top + 6, right: right + 12 }}>
        <CloseButton color="white" accessibilityLabel={inspectionTexts('close')} onPress={navigation.goBack} />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={isPaged}
        tabIndex={isPaged ? 0 : -1} // nothing in it takes the focus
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
          />
        ))}
      </ScrollView>
      {isPaged ? (
        <View style={{ backgroundColor: '#FFFFFF', paddingBottom: bottom }}>
          <ArrowNavigator
            currentIndex={index}
            totalItemCount={packages.length}
            onPreviousPress={() => goTo(index - 1)}
            onNextPress={() => goTo(index + 1)}
          />
        </View>
      ) : null}
    </Box>
  );
}
