import { isAndroid } from '../../core/device/device';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { drawerHandleTexts } from './dialogTexts';
import { SwipeArea } from './SwipeArea';

/** Height of the pressable area, large enough for a finger or an unsteady pointer. */
const HEIGHT = 24;

const Bar = ({ isPressed = false }) => (
  <Box
    style={{
      width: SIZES.XXXLG,
      height: SIZES.XS,
      borderRadius: 2,
      backgroundColor: isPressed && !isAndroid() ? colors.lightGreen20 : colors.blueGrey40,
    }}
  />
);

/** A handle that can't be pressed, only pulled. */
export const SheetHandle = () => (
  <Box alignItems="center" justifyContent="center" style={{ height: HEIGHT }}>
    <Bar />
  </Box>
);

/** The bar on top of a drawer; a press closes the drawer. */
export const DrawerHandle = ({ onClose }: { onClose: () => void }) => (
  <SwipeArea width="100%" alignItems="center">
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={drawerHandleTexts('close_modal')}
      onPress={onClose}
      hitSlop={5}
      feedback={isAndroid() ? 'ripple' : 'none'}
      rippleColor={colors.lightGreen20}
      style={{ height: HEIGHT, justifyContent: 'center' }}
    >
      {(isPressed) => <Bar isPressed={isPressed} />}
    </PressArea>
  </SwipeArea>
);
