import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { Menu } from './Menu';
import { NotificationBell } from './NotificationBell';

/** How far the title grows: its longest word still fits beside the bell and the menu. */
const LARGEST_BESIDE_MENU = 1.25;

interface TabTitleProps {
  /** The screen that it stands on. */
  origin: string;
  children: string;
}

/** On top of both tabs, with the ways to the messages and to the menu. */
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
