import { colors } from '../../../components/colors';
import { Button, type ButtonProps } from '../../../design-system/Button';
import { PressArea } from '../../../design-system/base/PressArea';
import { PositionOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { getMyPlaceTitle, UserPlaceType } from '../../../travel/places/userPlaceTitles';
import { ChristmasHatIcon } from '../illustrations/ChristmasHatIcon';
import { PlaceIconOutline24 } from '../illustrations/PlaceIconOutline24';
import { placeSearchTexts } from '../placeSearchTexts';

const ShortcutButton = (props: ButtonProps) => <Button size="sm" variant="tertiary" marginLeft={1} {...props} />;

export const MyPositionComponent = ({ onPress }: { onPress: () => void }) => (
  <ShortcutButton leftIcon={<PositionOutline24Icon />} onPress={onPress}>
    {placeSearchTexts('my_position')}
  </ShortcutButton>
);

interface PlaceButtonProps {
  place: UserPlace;
  onPress: () => void;
}

export function MyPlaceButton({ place, onPress }: PlaceButtonProps) {
  const { userPlaceType } = place;
  const title = getMyPlaceTitle(place);
  return (
    <ShortcutButton
      leftIcon={userPlaceType === UserPlaceType.CUSTOM ? undefined : <PlaceIconOutline24 type={userPlaceType} />}
      accessibilityLabel={title}
      onPress={onPress}
    >
      {title}
    </ShortcutButton>
  );
}

export const NorthPoleChristmasButton = ({ place, onPress }: PlaceButtonProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={place.title}
    onPress={onPress}
    style={(isPressed) => ({
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 36,
      marginLeft: 6,
      paddingHorizontal: 12,
      borderRadius: 18,
      backgroundColor: colors.lightGreen10,
      opacity: isPressed ? 0.5 : 1,
    })}
  >
    <ChristmasHatIcon />
    <Text variant="sm">{place.title}</Text>
  </PressArea>
);
