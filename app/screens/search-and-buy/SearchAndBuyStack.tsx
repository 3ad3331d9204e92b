import { createStackNavigator } from '@react-navigation/stack';
import { notBuilt } from '../../components/notBuilt';
import { SearchAndBuyStackRoute } from '../../core/navigation/routes/SearchAndBuyStackRoute';
import { useIsAppRegionSweden } from '../../core/texts/appRegionState';
import { SearchAndBuyScreen, SearchAndBuySwedenScreen } from './SearchAndBuyScreen';

const Stack = createStackNavigator();
const DeparturesScreen = notBuilt('DeparturesScreen');

/** Sweden has a front page of its own, and nothing beside it. */
export function SearchAndBuyStack() {
  const isSweden = useIsAppRegionSweden();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {isSweden ? (
        <Stack.Screen name={SearchAndBuyStackRoute.SEARCH_AND_BUY_SWEDEN_SCREEN} component={SearchAndBuySwedenScreen} />
      ) : (
        <>
          <Stack.Screen name={SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN} component={SearchAndBuyScreen} />
          <Stack.Screen name={SearchAndBuyStackRoute.DEPARTURES_SCREEN} component={DeparturesScreen} />
        </>
      )}
    </Stack.Navigator>
  );
}
