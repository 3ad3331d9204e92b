import { ownScreen } from '../user-account/login/ownScreen';
import * as list from './MyPlacesScreen';
import { myPlacesTexts } from './myPlacesTexts';

export const MyPlacesScreen = ownScreen(list.MyPlacesScreen, () => myPlacesTexts('signed_out'));
