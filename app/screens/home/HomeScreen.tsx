import { HomeScreenContainer } from './HomeScreenContainer';

export const HomeScreen = () => <HomeScreenContainer />;
