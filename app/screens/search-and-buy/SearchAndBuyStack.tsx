import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import { SearchAndBuyStackRoute } from '../../core/navigation/routes/SearchAndBuyStackRoute';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import { SearchAndBuyScreen } from './norway/SearchAndBuyScreen';
import { searchAndBuyTexts } from './searchAndBuyTexts';
import { SearchAndBuySwedenScreen } from './sweden/SearchAndBuySwedenScreen';

const Stack = createStackNavigator();

const StopPlaceSearchScreen = lazyScreen(
  () => import('../departures/DeparturesAndArrivalsStack'),
  'StopPlaceSearchScreen',
);

/** Sweden has a front page of its own, and no other screen here. */
export function SearchAndBuyStack() {
  const isSweden = useIsAppRegionSweden();
  return (
    <Stack.Navigator screenOptions={navigationOptionsWithDefaults({ headerShown: false })} screenLayout={screenLoader}>
      {isSweden ? (
        <Stack.Screen name={SearchAndBuyStackRoute.SEARCH_AND_BUY_SWEDEN_SCREEN} component={SearchAndBuySwedenScreen} />
      ) : (
        <>
          <Stack.Screen
            name={SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN}
            component={SearchAndBuyScreen}
            options={{ gestureEnabled: true, animation: 'none' }}
          />
          <Stack.Screen
            name={SearchAndBuyStackRoute.DEPARTURES_SCREEN}
            component={StopPlaceSearchScreen}
            options={{ title: searchAndBuyTexts('departures_and_arrivals') }}
          />
        </>
      )}
    </Stack.Navigator>
  );
}
