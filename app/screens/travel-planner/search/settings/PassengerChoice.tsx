import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { PassengerSelectorStackRoute } from '../../../../core/navigation/routes/PassengerSelectorStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { DropdownRightFill18Icon } from '../../../../design-system/icons';
import { usePassengerSelectorButtonText } from '../../../../travel/passengers/usePassengerSelectorButtonText';
import { searchFormTexts } from '../searchFormTexts';
import { SettingsHeading } from './SettingsHeading';

/** Opens the screen for choosing passengers. Changes there take effect immediately. */
export function PassengerChoice() {
  const navigation = useNavigation();
  return (
    <Box gap={1.5} alignItems="flex-start">
      <SettingsHeading>{searchFormTexts('passenger_mode_choice')}</SettingsHeading>
      <Button
        variant="tertiary"
        size="sm"
        rightIcon={<DropdownRightFill18Icon />}
        onPress={() =>
          navigation.navigate(MainAppRoute.PASSENGER_SELECTOR_STACK, {
            screen: PassengerSelectorStackRoute.PASSENGER_SELECTOR_SCREEN,
          })
        }
      >
        {usePassengerSelectorButtonText(false)}
      </Button>
    </Box>
  );
}
