import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../components/colors';
import { Box } from '../../design-system/Box';
import { IconButton } from '../../design-system/IconButton';
import { DropdownLeftFill24Icon, DropdownRightFill24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { inspectionTexts } from './inspectionTexts';

interface ArrowNavigatorProps {
  currentIndex: number;
  totalItemCount: number;
  onPreviousPress: () => void;
  onNextPress: () => void;
}

/** The page number between two arrows at the bottom of the screen, for example "2/5 billetter". */
export const ArrowNavigator = ({ currentIndex, totalItemCount, onPreviousPress, onNextPress }: ArrowNavigatorProps) => (
  <View style={{ backgroundColor: colors.lightGreen10, paddingBottom: useSafeAreaInsets().bottom }}>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" padding={2}>
      <Box width={48}>
        {currentIndex > 0 ? (
          <IconButton
            variant="ghost"
            size="md"
            icon={<DropdownLeftFill24Icon color="darkTeal" />}
            accessibilityLabel={inspectionTexts('previous_ticket')}
            onPress={onPreviousPress}
          />
        ) : null}
      </Box>
      <Text variant="md" color="darkTeal" accessibilityLiveRegion="polite">
        <Text variant="md" fontWeight="bold" color="darkTeal">{`${currentIndex + 1}/${totalItemCount}`}</Text>
        {` ${inspectionTexts('tickets')}`}
      </Text>
      <Box width={48} alignItems="flex-end">
        {currentIndex < totalItemCount - 1 ? (
          <IconButton
            variant="ghost"
            size="md"
            icon={<DropdownRightFill24Icon color="darkTeal" />}
            accessibilityLabel={inspectionTexts('next_ticket')}
            onPress={onNextPress}
          />
        ) : null}
      </Box>
    </Box>
  </View>
);
