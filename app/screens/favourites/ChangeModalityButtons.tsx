import { useEffect, useRef } from 'react';
import { Animated, Platform, useWindowDimensions } from 'react-native';
import { colors } from '../../components/colors';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { Text } from '../../design-system/Text';
import { LegMode } from '../../travel/legs/LegMode';
import { TransportModeIcon } from '../../travel/legs/TransportModeIcon';
import { type StationTransportMode, stationTransportModes } from '../../travel/stations/StationTransportMode';
import { favoriteTexts } from './favoriteTexts';

interface ChangeModalityButtonsProps {
  selectedMode: StationTransportMode;
  onModeChanged: (mode: StationTransportMode) => void;
  removeInput: () => void;
}

/** Train or bus. Reports every press, even on the selected button. */
export function ChangeModalityButtons({ selectedMode, onModeChanged, removeInput }: ChangeModalityButtonsProps) {
  const half = useWindowDimensions().width / 2;
  const offset = selectedMode === LegMode.BUS ? half : 0;
  const position = useRef(new Animated.Value(offset)).current;
  useEffect(() => {
    const slide = Animated.spring(position, { toValue: offset, friction: 20, useNativeDriver: Platform.OS !== 'web' });
    slide.start();
    return () => slide.stop();
  }, [offset, position]);
  const choose = (mode: StationTransportMode) => {
    onModeChanged(mode);
    removeInput();
  };
  return (
    <Box backgroundColor="white">
      <Box flexDirection="row" accessibilityRole="tablist">
        {stationTransportModes.map((mode) => {
          const isSelected = mode === selectedMode;
          const color = isSelected ? 'darkGrey' : 'dimGrey';
          return (
            <PressArea
              key={mode}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              feedback="dim"
              onPress={() => choose(mode)}
              style={{ flex: 1 }}
            >
              <Box flexDirection="row" alignItems="center" justifyContent="center" gap={1} paddingVertical={2}>
                <TransportModeIcon mode={mode} color={color} />
                <Text variant="sm" color={color} fontWeight={isSelected ? 'bold' : 'normal'}>
                  {favoriteTexts(mode === LegMode.BUS ? 'bus' : 'train')}
                </Text>
              </Box>
            </PressArea>
          );
        })}
      </Box>
      <Animated.View
        style={{
          height: 3,
          width: half,
          backgroundColor: colors.actionGreen,
          transform: [{ translateX: position }],
        }}
      />
    </Box>
  );
}
