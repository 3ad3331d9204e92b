import BottomSheet from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../../../components/colors';
import { DrawerHandle } from '../../../components/dialogs/DrawerHandle';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';

const LOWEST = 190;
const HIGHEST = 450;
const SNAP_POINTS = [LOWEST, 300, 350, HIGHEST];

const Handle = () => (
  <Box paddingVertical={1}>
    <DrawerHandle onClose={doNothingAndReturnUndefined} />
  </Box>
);

const Background = ({ style }: Pick<ViewProps, 'style'>) => <View style={[style, styles.background]} />;

/** What of the sheet's content lies below the screen while the sheet is at its lowest. */
export const HIDDEN_BELOW_SCREEN = HIGHEST - LOWEST;

/** A sheet over the lower part of the map, as high as the traveller pulls it. */
export const MapBottomSheet = ({ children }: { children: ReactNode }) => (
  <BottomSheet
    snapPoints={SNAP_POINTS}
    enableDynamicSizing={false}
    // The list in it scrolls by itself; the handle moves the sheet.
    enableContentPanningGesture={false}
    handleComponent={Handle}
    backgroundComponent={Background}
    // A group of its own, without the package's English name and role.
    accessible={false}
    accessibilityLabel={null as never}
    accessibilityRole={null as never}
  >
    {children}
  </BottomSheet>
);

const styles = StyleSheet.create({
  background: { backgroundColor: colors.white, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
