import BottomSheet from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../../../components/colors';
import { DrawerHandle } from '../../../components/dialogs/DrawerHandle';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../../design-system/Box';

const SNAP_POINTS = [190, 300, 350, 450];

const Handle = () => (
  <Box paddingVertical={1}>
    <DrawerHandle onClose={doNothingAndReturnUndefined} />
  </Box>
);

const Background = ({ style }: Pick<ViewProps, 'style'>) => <View style={[style, styles.background]} />;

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
