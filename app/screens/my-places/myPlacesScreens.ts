import { withRequiredLogin } from '../user-account/login/withRequiredLogin';
import * as list from './MyPlacesScreen';
import { myPlacesTexts } from './myPlacesTexts';

export const MyPlacesScreen = withRequiredLogin(list.MyPlacesScreen, () => myPlacesTexts('signed_out'));
