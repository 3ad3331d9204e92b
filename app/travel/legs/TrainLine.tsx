import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors as palette } from '../../components/colors';
import { isAndroid } from '../../core/device/device';
import { truncate } from '../../core/texts/truncate';
import { Picture } from '../../design-system/Picture';
import { Text } from '../../design-system/Text';
import { images } from '../../images';

interface TrainLineProps {
  name?: string | undefined;
  /** Hexadecimal colours of six digits each, as the backend sends them. */
  colors: { background?: string | undefined; border?: string | undefined; text?: string | undefined };
  style?: StyleProp<ViewStyle>;
  /** Longer names are shortened to this many characters. */
  maxLength?: number;
  finalDestinationOfLine?: string;
  showDeviationIcon?: boolean;
}

/** The badge of a line in the line's own colours. */
export function TrainLine({
  name,
  colors,
  style,
  maxLength = 9,
  finalDestinationOfLine = '',
  showDeviationIcon = false,
}: TrainLineProps) {
  const border = getLineColor(colors.border);
  const badge = {
    backgroundColor: getLineColor(colors.background) ?? palette.white,
    borderColor: border ?? palette.white,
    borderWidth: border ? 1 : 0,
  };
  // Android needs both margins to place the text as iOS does.
  const [padding, margin] = isAndroid() ? [2, -2] : [0, 0];
  return (
    <View style={[{ flex: 1, flexDirection: 'row' }, style]}>
      {name ? (
        <>
          <View style={[{ alignItems: 'center', justifyContent: 'center', padding }, badge]}>
            <View style={{ margin, paddingHorizontal: 4 }}>
              <Text variant="sm" fontWeight="bold" fontSize={12} style={{ color: getTextColor(colors.text) }}>
                {truncate(name, maxLength)}
              </Text>
            </View>
          </View>
          {finalDestinationOfLine ? (
            <Text variant="sm" color="osloGrey" style={{ alignSelf: 'center', marginLeft: 4, paddingHorizontal: 4 }}>
              {finalDestinationOfLine}
            </Text>
          ) : null}
          {showDeviationIcon ? (
            <Picture source={images.smallWarning} style={{ position: 'absolute', top: -6, right: -8 }} />
          ) : null}
        </>
      ) : null}
    </View>
  );
}

const getLineColor = (digits: string | undefined) => (/^[\da-f]{6}$/i.test(digits ?? '') ? `#${digits}` : undefined);
const getTextColor = (digits: string | undefined) => getLineColor(digits) ?? palette.white;
