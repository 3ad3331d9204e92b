import moment from 'moment-timezone';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '../../../../components/colors';
import { isSmallScreen } from '../../../../core/device/device';
import { PressArea } from '../../../../design-system/base/PressArea';
import { Picture } from '../../../../design-system/Picture';
import { Text } from '../../../../design-system/Text';
import { images } from '../../../../images';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isValidLaterToday } from '../../../../travel/trips/olderTicketRules';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { arc } from './arc';
import { getStartAngle } from './getStartAngle';

interface RoundInspectionButtonProps {
  ticket: Ticket;
  onClick: (ticket: Ticket) => void;
}

const getSizes = () =>
  isSmallScreen()
    ? { size: 70, radius: 30, stroke: 4, fontSize: 10 }
    : { size: 90, radius: 40, stroke: 6, fontSize: 12 };

const isToday = (time: string) => moment(time).format('DD MMM') === moment().format('DD MMM');

function getLook({ isBusTicket, validFrom, ...ticket }: Ticket) {
  const isReady = isBusTicket ? isToday(validFrom) : !isValidLaterToday({ validFrom, ...ticket });
  const [image, greenImage] = isBusTicket
    ? [images.inspectionQRcode, images.inspectionQRcodeDarkGreen]
    : [images.inspection, images.inspectionDarkGreen];
  return isReady
    ? ({ image: greenImage, color: colors.lightGreen80, labelColor: 'pine' } as const)
    : ({ image, color: colors.darkGrey, labelColor: 'darkGrey' } as const);
}

/** A round button that shows an older ticket to an inspector. The ring around it shows the remaining time. */
export function RoundInspectionButton({ ticket, onClick }: RoundInspectionButtonProps) {
  const { size, radius, stroke, fontSize } = getSizes();
  const { image, color, labelColor } = getLook(ticket);
  const centre = size / 2;
  return (
    <PressArea
      feedback="dim"
      accessibilityRole="button"
      accessibilityLabel={`${text('ticket_inspection')}. ${text('show_inspection')}`}
      onPress={() => onClick(ticket)}
      style={{ width: size, height: size }}
    >
      <Svg width={size} height={size}>
        <Path
          d={arc(centre, centre, radius, 0, 359)}
          fill="none"
          stroke={colors.blueGrey20}
          strokeWidth={stroke - 1}
          strokeDasharray="1"
        />
        <Path
          d={arc(centre, centre, radius, getStartAngle(ticket), 358)}
          fill="none"
          stroke={color}
          strokeWidth={stroke}
          strokeLinecap="round"
        />
      </Svg>
      <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
        <Picture source={image} resizeMode="contain" style={{ width: 24, height: 24 }} />
        <Text
          variant="xs"
          fontWeight="bold"
          textAlign="center"
          color={labelColor}
          allowFontScaling={false}
          style={{ fontSize, lineHeight: fontSize + 4 }}
        >
          {text('ticket_inspection')}
        </Text>
      </View>
    </PressArea>
  );
}
