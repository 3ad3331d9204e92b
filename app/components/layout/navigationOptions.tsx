import { HeaderTitle } from '@react-navigation/elements';
import {
  CardStyleInterpolators,
  Header,
  type StackHeaderProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid, isIos, isLandscape, isMediumHeightScreen } from '../../core/device/device';
import { useFocusOnOpen } from '../../design-system/base/useFocusOnOpen';
import { LARGEST_IN_BAR } from '../../design-system/base/useTextGrowth';
import { growText } from '../../platform/fontScale';
import { HeaderBackButton } from '../buttons/HeaderBackButton';
import { colors } from '../colors';
import { layoutTexts } from './layoutTexts';

/** Includes the status bar on phones. */
function getHeaderHeight(): number {
  if (isAndroid()) return isLandscape() ? 65 : 83;
  if (!isIos()) return 60;
  if (isLandscape()) return 45;
  return isMediumHeightScreen() ? 80 : 105;
}

const baseHeaderStyle = { borderBottomWidth: 1, borderBottomColor: colors.blueGrey20, height: getHeaderHeight() };
export const whiteHeaderStyle = { ...baseHeaderStyle, backgroundColor: colors.white };
export const blueGreyHeaderStyle = { ...baseHeaderStyle, backgroundColor: colors.blueGrey05 };

const titleStyle = {
  fontSize: 16,
  fontFamily: 'TavoSans-Regular',
  color: colors.darkGrey,
  fontWeight: '400',
  maxWidth: 250,
} as const;
const headerTitleStyle = growText(titleStyle, { maxFontSizeMultiplier: LARGEST_IN_BAR });

/** Two lines of this size fit into the bar. */
const largestInTwoLines = { maxFontSizeMultiplier: 1.25 };

/** The framework replaced this option with a display mode. */
type ScreenOptions = StackNavigationOptions & { headerBackTitleVisible?: boolean };

const styleInTwoLines = growText({ ...titleStyle, lineHeight: 20, textAlign: 'center' }, largestInTwoLines);
/** Letters that fit into one line on a narrow phone with large texts. */
const LONGEST_IN_ONE_LINE = 22;

function ScreenTitle({ style, ...props }: ComponentProps<typeof HeaderTitle>) {
  const isLong = String(props.children).length > LONGEST_IN_ONE_LINE;
  return (
    <HeaderTitle
      {...props}
      {...{ ref: useFocusOnOpen(), ...(isLong && { numberOfLines: 2, ...largestInTwoLines }) }}
      style={isLong ? [style, styleInTwoLines] : style}
    />
  );
}

/** Height of the back button. */
const LOWEST_CONTENT = 44;

/** Makes the header higher if the fixed height is too low, because of a high status bar or a start in landscape. */
function RoomyHeader({ options, ...props }: StackHeaderProps) {
  const minHeight = useSafeAreaInsets().top + LOWEST_CONTENT;
  return <Header {...props} options={{ ...options, headerStyle: [options.headerStyle, { minHeight }] }} />;
}

/** Adds the app's defaults to a stack's screen options. The given options win. */
export const navigationOptionsWithDefaults = ({
  headerBackTitleVisible = false,
  ...options
}: ScreenOptions): StackNavigationOptions => ({
  headerBackButtonDisplayMode: headerBackTitleVisible ? 'default' : 'minimal',
  headerTitleStyle,
  header: (props) => <RoomyHeader {...props} />,
  headerTitle: (props) => <ScreenTitle {...props} />,
  headerLeft: () => <HeaderBackButton />,
  headerBackAccessibilityLabel: layoutTexts('go_back'),
  cardStyle: { backgroundColor: colors.white, flex: 1 },
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  headerStyle: whiteHeaderStyle,
  headerTitleAlign: 'center',
  ...options,
});
