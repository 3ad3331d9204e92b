import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { Menu } from './Menu';
import { NotificationBell } from './NotificationBell';

/** Limits the font scale, so that the longest word fits beside the bell and the menu. */
const LARGEST_BESIDE_MENU = 1.25;

interface TabTitleProps {
  /** The screen that shows the title, for analytics. */
  origin: string;
  children: string;
}

/** The title of both tabs, with buttons for messages and the menu. */
export function TabTitle({ origin, children }: TabTitleProps) {
  const navigation = useNavigation();
  return (
    <Box flexDirection="row" alignItems="center">
      <Text
        variant="lg"
        maxFontSizeMultiplier={LARGEST_BESIDE_MENU}
        fontWeight="bold"
        color="darkTeal"
        accessibilityRole="header"
        isScreenTitle
        keepsFocus
        flex={1}
      >
        {children}
      </Text>
      <NotificationBell />
      <Menu
        origin={origin}
        onPress={() => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.MENU_SCREEN })}
      />
    </Box>
  );
}
