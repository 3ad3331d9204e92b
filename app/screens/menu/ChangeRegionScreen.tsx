import { useNavigation } from '../../core/navigation/useNavigation';
import { selectableAppRegions, useAppRegionContext } from '../../core/texts/appRegionState';
import { Button, Stack } from '../../design-system';
import { getRegionTextFromRegion } from './languageNames';

export function ChangeRegionScreen() {
  const navigation = useNavigation();
  const { appRegion, setAppRegion } = useAppRegionContext();
  return (
    <Stack spacing={2} padding={3} flex={1} backgroundColor="white">
      {selectableAppRegions.map((region) => (
        <Button
          key={region}
          variant="secondary"
          isDisabled={region === appRegion}
          onPress={() => {
            setAppRegion(region);
            navigation.goBack();
          }}
        >
          {getRegionTextFromRegion(region)}
        </Button>
      ))}
    </Stack>
  );
}
