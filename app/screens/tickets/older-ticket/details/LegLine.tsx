import type { ReactElement } from 'react';
import { View } from 'react-native';
import { colors } from '../../../../components/colors';
import { Picture } from '../../../../design-system/Picture';
import { images } from '../../../../images';

interface LegLineProps {
  lineBackgroundColor?: string;
  isBusTicket?: boolean;
  icon?: ReactElement;
}

const SIZE = 31;

/** The vehicle's icon and the line below it, beside the details of a ride. */
export const LegLine = ({ lineBackgroundColor = colors.lightGreen80, isBusTicket = false, icon }: LegLineProps) => {
  const backgroundColor = isBusTicket ? colors.blueGrey80 : lineBackgroundColor;
  return (
    <View style={{ width: SIZE, alignItems: 'center' }}>
      <View style={{ width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' }}>
        {icon ?? (
          <Picture
            source={images.modalityTravelPlanner[isBusTicket ? 'bus' : 'train']}
            resizeMode="contain"
            style={{ width: SIZE, height: SIZE }}
          />
        )}
      </View>
      <View style={{ flex: 1, width: 4, backgroundColor }} />
      <View style={{ width: 20, height: 4, backgroundColor }} />
    </View>
  );
};
