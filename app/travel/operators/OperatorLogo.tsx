import type { ReactElement } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from '../../design-system/Picture';
import { Text } from '../../design-system/Text';
import { images } from '../../images';
import { BrakarLogo } from './BrakarLogo';
import { KolumbusLogo } from './KolumbusLogo';
import { SjLogo } from './SjLogo';
import { VovavLogo } from './VovavLogo';

/** As the backend names them in older tickets. */
export const OPERATORS = {
  SJ_NORD: 'SJ_NORD',
  SJ: 'SJ',
  KOLUMBUS: 'KOLUMBUS',
  VOVAV: 'VOVAV',
  BRAKAR: 'BRAKAR',
} as const;

interface OperatorLogoProps {
  style?: StyleProp<ViewStyle>;
  operatorName?: string | undefined;
  isBusTicket?: boolean;
  /** Adds the operator's name to logos that don't contain it. */
  showName?: boolean;
}

/** The logo of a ticket's operator, or else a picture of the kind of ticket. */
export function OperatorLogo({ style, operatorName, isBusTicket = false, showName = false }: OperatorLogoProps) {
  if (operatorName === OPERATORS.SJ_NORD || operatorName === OPERATORS.SJ) return <SjLogo style={style} />;
  switch (operatorName?.toUpperCase()) {
    case OPERATORS.KOLUMBUS:
      return showName ? <Named name="Kolumbus" before={<KolumbusLogo />} /> : <KolumbusLogo />;
    case OPERATORS.VOVAV:
      return showName ? <Named name="Vovav" after={<VovavLogo />} /> : <VovavLogo style={style} />;
    case OPERATORS.BRAKAR:
      return showName ? <Named name="Brakar" after={<BrakarLogo />} /> : <BrakarLogo style={style} />;
    default:
      return (
        <Picture
          source={images.modalityTravelPlanner[isBusTicket ? 'bus' : 'train']}
          resizeMode="contain"
          style={[{ width: 20, height: 20 }, style as StyleProp<ImageStyle>]}
        />
      );
  }
}

const Named = ({ name, before, after }: { name: string; before?: ReactElement; after?: ReactElement }) => (
  <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center' }}>
    {before}
    <Text variant="md" fontWeight="bold" style={before ? { marginLeft: -2 } : { marginRight: 1 }}>
      {name}
    </Text>
    {after}
  </View>
);
