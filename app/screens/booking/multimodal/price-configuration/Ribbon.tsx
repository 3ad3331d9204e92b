import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '../../../../components/colors';
import { CampaignFill30Icon, LadderfareFill30Icon } from '../../../../design-system/icons';
import { type ItineraryOffer, isItineraryOfferStepfareDiscounted } from '../../../../travel/offers/ItineraryOffer';
import type { PriceConfiguration } from '../../../../travel/offers/SegmentOffers';

interface RibbonProps {
  priceConfigurationsForGroup: PriceConfiguration[];
  isActive: boolean;
  itineraryOffer: ItineraryOffer;
}

const SPECIAL_OFFERS = ['TAVO_TRAIN_SPECIAL_OFFER', 'TAVO_SHORT_TRAIN_SPECIAL_OFFER'];

/** The corner ribbon of a group: a special offer, or a single ticket that earns the period discount. */
export function Ribbon({ priceConfigurationsForGroup, isActive, itineraryOffer }: RibbonProps) {
  const place = isActive ? { top: 0, right: 0 } : { top: -1, right: -1 };
  if (priceConfigurationsForGroup.some(({ type }) => SPECIAL_OFFERS.includes(type))) {
    return (
      <RibbonBase style={place} icon={<CampaignFill30Icon color="pine" />} backgroundColor={colors.lightGreen20} />
    );
  }
  const isSingleTicket = priceConfigurationsForGroup.some(
    ({ enturGrouping }) => enturGrouping === 'TAVO_SINGLE_TICKET',
  );
  if (!isSingleTicket || !isItineraryOfferStepfareDiscounted(itineraryOffer)) return null;
  return (
    <RibbonBase style={place} icon={<LadderfareFill30Icon color="ocean" />} backgroundColor={colors.lightBlue40} />
  );
}

interface RibbonBaseProps {
  style: StyleProp<ViewStyle>;
  icon: ReactElement;
  backgroundColor: string;
}

const RibbonBase = ({ style, icon, backgroundColor }: RibbonBaseProps) => (
  <View
    style={[
      {
        position: 'absolute',
        width: 70,
        height: 70,
        overflow: 'hidden',
        borderTopRightRadius: 10,
        pointerEvents: 'none',
      },
      style,
    ]}
  >
    <Svg width={70} height={70} viewBox="0 0 80 80" preserveAspectRatio="xMaxYMin">
      <Path d="M78 0H0l82 80V4a4 4 0 00-4-4z" fill={backgroundColor} />
    </Svg>
    <View style={{ position: 'absolute', top: 7, right: 7 }}>{icon}</View>
  </View>
);
