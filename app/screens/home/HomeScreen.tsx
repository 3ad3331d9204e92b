import { HomeScreenStackRoute } from '../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { Box, Button, Heading, Stack } from '../../design-system';

const text = createTextWithBundle({
  my_profile: { no: 'Min profil', sv: 'Min profil', en: 'My profile' },
  menu: { no: 'Meny', sv: 'Meny', en: 'Menu' },
  language: { no: 'Språk', sv: 'Språk', en: 'Language' },
  region: { no: 'Region', sv: 'Region', en: 'Region' },
});

import { homeScreenScrollIsOnTopAtom } from '../inspection/entry/scrollIsOnTop';
import { TicketInspection } from '../inspection/entry/TicketInspection';
import { useActiveTrips } from '../tickets/trips-state/activeTrips';
export function HomeScreen() {
  const navigation = useNavigation();
  return (
    <Box flex={1}>
      <Stack spacing={2} padding={3} flex={1} backgroundColor="white">
        <Heading variant="xl-display">Tavo</Heading>
        <Button variant="primary" onPress={() => navigation.navigate(HomeScreenStackRoute.LOGIN)}>
          {text('my_profile')}
        </Button>
        <Button variant="secondary" onPress={() => navigation.navigate(MainAppRoute.MENU_STACK)}>
          {text('menu')}
        </Button>
        <Button variant="secondary" onPress={() => navigation.navigate(HomeScreenStackRoute.CHANGE_LANGUAGE)}>
          {text('language')}
        </Button>
        <Button variant="secondary" onPress={() => navigation.navigate(HomeScreenStackRoute.CHANGE_REGION)}>
          {text('region')}
        </Button>
      </Stack>
      <TicketInspection
        activeTripsLoadable={useActiveTrips()}
        fromLocation="home-screen"
        scrollIsOnTopAtom={homeScreenScrollIsOnTopAtom}
      />
    </Box>
  );
}
