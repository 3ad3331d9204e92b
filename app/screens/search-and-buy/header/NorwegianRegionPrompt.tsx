import { useEffect, useState } from 'react';
import { AppRegion } from '../../../core/texts/AppRegion';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import { isUsingNorwegianLanguage } from '../../../core/texts/currentLanguage';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { HeaderButton } from '../../home/header/HeaderButton';
import { searchAndBuyTexts } from '../searchAndBuyTexts';
import { getShouldShowCTAForNorwegianRegion, hideCTAForNorwegianRegion } from './closedNorwegianRegionPrompt';

/** Asks a traveller who reads Norwegian in the Swedish region whether the app should show Norway. */
export function NorwegianRegionPrompt() {
  const { appRegion, setAppRegion } = useAppRegionContext();
  const isLikelyNorwegian = isSweden(appRegion) && isUsingNorwegianLanguage();
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (isLikelyNorwegian) getShouldShowCTAForNorwegianRegion().then((isWanted) => isWanted && setIsShown(true));
  }, [isLikelyNorwegian]);
  if (!isShown) return null;

  const decline = async () => {
    await hideCTAForNorwegianRegion();
    setIsShown(false);
  };
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={2} marginTop={2} marginHorizontal={3}>
      <HeaderButton
        isVisible
        text={searchAndBuyTexts('change_to_norway')}
        onPress={() => setAppRegion(AppRegion.Norway)}
      />
      <Button variant="tertiary" size="sm" accessibilityLabel={searchAndBuyTexts('no_thanks')} onPress={decline}>
        {searchAndBuyTexts('no_thanks')}
      </Button>
    </Box>
  );
}
