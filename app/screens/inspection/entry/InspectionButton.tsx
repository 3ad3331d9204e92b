import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { PressArea } from '../../../design-system/base/PressArea';
import { TicketControlOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import type { ColorName } from '../../../design-system/theme';
import { inspectionEntryTexts } from './inspectionEntryTexts';

interface InspectionButtonProps {
  onPress: () => void;
  /** Whether the screen is scrolled to the top. Further down, the button is smaller. */
  scrollIsOnTop: boolean;
  isOnHomeScreen?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Background colour of the screen, into which the content behind the button fades. */
  ground?: ColorName;
}

const HEIGHT = 48;

/** A floating button at the bottom of a screen that opens the ticket's code. */
export const InspectionButton = ({ onPress, scrollIsOnTop, style, ground = 'lightGrey' }: InspectionButtonProps) => {
  const { [ground]: fullGround } = useTheme().colors;
  return (
    <>
      <LinearGradient
        colors={[`${fullGround}00`, fullGround]}
        locations={[0, 0.3]}
        style={{
          position: 'absolute',
          bottom: 0,
          left: 0,
          right: 0,
          height: getTop(style) + 24,
          pointerEvents: 'none',
        }}
      />
      <PressArea
        onPress={onPress}
        accessibilityRole="button"
        accessibilityLabel={inspectionEntryTexts('show_ticket')}
        style={(isPressed) => [
          {
            position: 'absolute',
            bottom: 12,
            alignSelf: 'center',
            flexDirection: 'row',
            alignItems: 'center',
            gap: 6,
            minHeight: HEIGHT,
            paddingVertical: 6,
            paddingHorizontal: scrollIsOnTop ? 24 : 12,
            borderRadius: 30,
            boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
            backgroundColor: isPressed ? colors.darkGreen : colors.darkGreenContrast,
          },
          style,
        ]}
      >
        <TicketControlOutline24Icon color="white" />
        {scrollIsOnTop ? (
          <Text variant="md" flexShrink={1} fontWeight="bold" color="white">
            {inspectionEntryTexts('show_ticket')}
          </Text>
        ) : null}
      </PressArea>
    </>
  );
};

const getTop = (style: StyleProp<ViewStyle>) => HEIGHT + Number(StyleSheet.flatten(style)?.bottom ?? 12);
