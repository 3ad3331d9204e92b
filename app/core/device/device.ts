import { Dimensions, PixelRatio } from 'react-native';
import { operatingSystem } from '../../platform/operatingSystem';

// Read once when the app starts: layouts that ask these don't follow a later rotation.
const { width, height } = Dimensions.get('window');
export const SCREEN_WIDTH_IN_PIXELS = width * PixelRatio.get();
export const SCREEN_HEIGHT_IN_PIXELS = height * PixelRatio.get();

/** The same in portrait and landscape. */
export const SHORTER_SIDE = Math.min(width, height);

let hasNotch = false;

export const isAndroid = () => operatingSystem.name === 'android';
export const isIos = () => operatingSystem.name === 'ios';
export const isIpad = () => isIos() && operatingSystem.isPad;
export const isOlderThanLollipop = () => isAndroid() && Number(operatingSystem.version) <= 20;

export const isLandscape = () => SCREEN_WIDTH_IN_PIXELS > SCREEN_HEIGHT_IN_PIXELS;
export const isTablet = () => width >= 600 && !isLandscape();
export const isSmallScreen = () => width <= 320 || height <= 600;
export const isMediumScreen = () => height < 650;
export const isMediumHeightScreen = () => height < 700;
export const isShortScreen = () => height < 812;
export const isMediumScreenWidthOrLess = () => width < 360;
/** Whether there is room for more content: the screen is tall enough and texts aren't enlarged. */
export const showExpandedView = () => PixelRatio.getFontScale() <= 1 && !isMediumScreen();

export const isNotchPhone = () => hasNotch;
export const setIsNotchPhone = (flag: boolean) => {
  hasNotch = flag;
};
