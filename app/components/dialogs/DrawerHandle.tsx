import { isAndroid } from '../../core/device/device';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { PressArea } from '../../design-system/base/PressArea';
import { colors } from '../colors';
import { SIZES } from '../SIZES';
import { SwipeArea } from './SwipeArea';

const drawerHandleTexts = createTextWithBundle({
  close_modal: { no: 'Lukk skuff', sv: 'Stäng låda', en: 'Close drawer' },
});

/** The bar on top of a drawer; a press closes the drawer. */
export const DrawerHandle = ({ onClose }: { onClose: () => void }) => (
  <SwipeArea width="100%" alignItems="center" paddingVertical={1}>
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={drawerHandleTexts('close_modal')}
      onPress={onClose}
      hitSlop={5}
      feedback={isAndroid() ? 'ripple' : 'none'}
      rippleColor={colors.lightGreen20}
      style={(isPressed) => ({
        width: SIZES.XXXLG,
        height: SIZES.XS,
        borderRadius: 2,
        backgroundColor: isPressed && !isAndroid() ? colors.lightGreen20 : colors.blueGrey40,
      })}
    />
  </SwipeArea>
);
