import { EntranceSmallPressableCard } from '../../../components/buttons/EntranceSmallPressableCard';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import type { BoxProps } from '../../../design-system/Box';
import { navigateToTaxi } from '../../../travel/taxi/navigateToTaxi';
import { useTaxiEntranceLastUsed } from '../../../travel/taxi/useTaxiEntranceLastUsed';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { EntrancePressableCard } from './EntrancePressableCard';
import { EntranceWidePressableCard } from './EntranceWidePressableCard';
import { TaxiColorIcon } from './TaxiColorIcon';

interface TaxiButtonProps extends Omit<BoxProps, 'children'> {
  title?: string;
  description?: string;
  /** Run after each press. */
  analytics?: () => void;
  sizeVariant?: 'wide' | 'large' | 'small';
}

export function TaxiButton({
  title = searchAndBuyTexts('taxi_button_title'),
  description = searchAndBuyTexts('taxi_button_description'),
  analytics,
  sizeVariant = 'wide',
  ...props
}: TaxiButtonProps) {
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
  const onPress = () => {
    setTaxiEntrance('SEARCH-AND-BUY');
    navigateToTaxi(navigation, false, isLoggedIn);
    analytics?.();
  };
  const card = { icon: <TaxiColorIcon />, marginBottom: 2, onPress, ...props } as const;
  if (sizeVariant === 'small') {
    return (
      <EntranceSmallPressableCard {...card} description={description}>
        {title}
      </EntranceSmallPressableCard>
    );
  }
  if (sizeVariant === 'wide') {
    return (
      <EntranceWidePressableCard {...card} subtitle={description}>
        {title}
      </EntranceWidePressableCard>
    );
  }
  return (
    <EntrancePressableCard {...card} subtitle={description} trackingLabel="taxi">
      {title}
    </EntrancePressableCard>
  );
}
