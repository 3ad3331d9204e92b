import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { colors } from '../../../components/colors';
import { Page } from '../../../components/layout/Page';
import { useIsLowWindow } from '../../../components/layout/useIsLowWindow';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Fade } from '../../../components/motion/Fade';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';
import { images } from '../../../images';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';

const FADE = 1000;
const SHOWN_FOR = 2250;

/** Welcomes the traveller, then opens the home screen automatically. */
export function NewProfileFinishScreen() {
  const navigation = useNavigation();
  const { firstName } = useRouteParams<NewProfileParams>();
  const [isVisible, setIsVisible] = useState(false);
  const isLow = useIsLowWindow();
  const greeting = newProfileTexts('welcome_messsage');

  // Stops when a link or message opens another screen, which must stay open.
  useFocusEffect(
    useCallback(() => {
      setIsVisible(true);
      const hide = setTimeout(() => setIsVisible(false), SHOWN_FOR);
      const leave = setTimeout(
        () => openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN),
        SHOWN_FOR + FADE,
      );
      return () => {
        clearTimeout(hide);
        clearTimeout(leave);
      };
    }, [navigation]),
  );

  return (
    <Box flex={1} style={{ backgroundColor: colors.blueGrey }}>
      <Fade isVisible={isVisible} duration={FADE} style={{ flex: 1 }}>
        <Page isFullWidth backgroundColor="transparent" style={{ paddingTop: isLow ? 32 : 150 }}>
          <Text
            variant="xl-display"
            fontWeight="bold"
            color="white"
            textAlign="center"
            accessibilityRole="header"
            isScreenTitle
            marginHorizontal={3}
          >
            {firstName ? `${greeting} ${firstName}` : greeting}
          </Text>
          <Text variant="xl-display" color="white" textAlign="center">
            {newProfileTexts('every_trip_counts')}
          </Text>
          <Picture
            source={images.tavoStripes}
            // In landscape, stretching lets the stripes reach both edges.
            resizeMode={useIsLandscape() ? 'stretch' : 'contain'}
            style={{ flex: 1, width: '100%' }}
          />
        </Page>
      </Fade>
    </Box>
  );
}
