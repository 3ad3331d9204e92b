import { useEffect, useState } from 'react';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { AppRegion } from '../../../core/texts/AppRegion';
import { isSweden, useAppRegionContext } from '../../../core/texts/appRegionState';
import { getLanguage } from '../../../core/texts/currentLanguage';
import { Language } from '../../../core/texts/Language';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { Text } from '../../../design-system/Text';
import { useChristmasSpiritContext } from '../../places/place-search/christmasSpirit';
import { getShouldShowCTAForSwedishRegion, setShouldShowCTAForSwedishRegion } from './closedSwedishRegionPrompt';
import { fetchUserAppRegion } from './fetchUserAppRegion';
import { getGreeting } from './getGreeting';
import { HeaderButton } from './HeaderButton';
import { homeHeaderTexts } from './homeHeaderTexts';
import { TabTitle } from './TabTitle';

const MINUTE = 60_000;

/** A greeting. Travellers whose language is Swedish are asked whether to switch the app to Sweden. */
export function HomeHeader() {
  useRerenderEvery(MINUTE); // for the greeting, which depends on the time
  const isLandscape = useIsLandscape();
  const { christmasSpirit } = useChristmasSpiritContext();
  const { appRegion, setAppRegion } = useAppRegionContext();
  const isPromptWanted = getLanguage() === Language.Swedish && !isSweden(appRegion);
  const { hasPrompt, declinePrompt } = useRegionPrompt(isPromptWanted);
  return (
    <SafeAreaBox
      safeEdges={['top']}
      backgroundColor="seaMist"
      paddingTop={isLandscape ? 1 : 2}
      paddingBottom={isLandscape ? 1 : 3}
      paddingHorizontal={3}
    >
      <TabTitle origin="HomeScreen">
        {hasPrompt ? homeHeaderTexts('header_tavo_sweden') : getGreeting(christmasSpirit)}
      </TabTitle>
      {hasPrompt && (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={3} marginTop={2}>
          <HeaderButton
            isVisible={isPromptWanted}
            text={homeHeaderTexts('change_to_sweden')}
            onPress={() => setAppRegion(AppRegion.Sweden)}
          />
          <PressArea accessibilityRole="button" feedback="dim" hitSlop={12} onPress={declinePrompt}>
            <Text variant="sm" fontWeight="bold" color="dimGrey">
              {homeHeaderTexts('no_thanks')}
            </Text>
          </PressArea>
        </Box>
      )}
    </SafeAreaBox>
  );
}

/** Declining the prompt is remembered. */
function useRegionPrompt(isWanted: boolean) {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    let isCurrent = true;
    fetchUserAppRegion(); // the result isn't used yet
    if (isWanted) getShouldShowCTAForSwedishRegion().then((isStill) => isCurrent && setIsAllowed(isStill));
    return () => {
      isCurrent = false;
    };
  }, [isWanted]);
  const declinePrompt = () => {
    setIsAllowed(false);
    setShouldShowCTAForSwedishRegion(false);
  };
  return { hasPrompt: isWanted && isAllowed, declinePrompt };
}
