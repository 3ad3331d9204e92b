import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { PressArea } from '../../../design-system/base/PressArea';
import { PositionOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { addressSearchTexts } from './addressSearchTexts';

/** For travellers who know where a place is, but not its name or address. */
export const ChooseInMapButton = ({ onPress }: { onPress: () => void }) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={addressSearchTexts('choose_address_from_map')}
    onPress={onPress}
    radius="xl"
    style={{ alignSelf: 'center' }}
  >
    {(isPressed) => (
      <Box
        flexDirection="row"
        alignItems="center"
        gap={1}
        paddingHorizontal={3}
        paddingVertical={2}
        borderRadius="xl"
        backgroundColor={isPressed ? 'lightGrey' : 'mint'}
        {...getBoxShadow('sm')}
      >
        <PositionOutline24Icon />
        <Text variant="sm" flexShrink={1}>
          {addressSearchTexts('choose_address_from_map')}
        </Text>
      </Box>
    )}
  </PressArea>
);
