import { notBuilt } from '../../components/notBuilt';

export const MyPlacesScreen = notBuilt('MyPlacesScreen');
