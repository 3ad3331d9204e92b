/*
 * Builds the gallery's stack navigator from a table that maps each route to its screen component.
 * The index screen navigates by the same route values, and the entry list it shows also supplies
 * the header titles here. A new sample screen therefore needs a route, a row in the table and an
 * entry in that list; without the entry it is registered but has no card, and its header shows the
 * general title.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { OrbelStackRoute } from '../../core/navigation/routes/OrbelStackRoute';
import { AccordionScreen } from './AccordionScreen';
import { AlertCardScreen } from './AlertCardScreen';
import { AlertScreen } from './AlertScreen';
import { AppHeaderScreen } from './AppHeaderScreen';
import { BadgeScreen } from './BadgeScreen';
import { ButtonScreen } from './ButtonScreen';
import { CardScreen } from './CardScreen';
import { CheckboxScreen } from './CheckboxScreen';
import { ChoiceButtonScreen } from './ChoiceButtonScreen';
import { ChoiceChipScreen } from './ChoiceChipScreen';
import { galleryEntries } from './galleryEntries';
import { galleryTexts } from './galleryTexts';
import { InputScreen } from './InputScreen';
import { LineTagScreen } from './LineTagScreen';
import { LinkScreen } from './LinkScreen';
import { LoaderScreen } from './LoaderScreen';
import { MediaControllerScreen } from './MediaControllerScreen';
import { NudgeScreen } from './NudgeScreen';
import { NumericStepperScreen } from './NumericStepperScreen';
import { OrbelScreen } from './OrbelScreen';
import { RadioScreen } from './RadioScreen';
import { TimePickerScreen } from './TimePickerScreen';
import { ToastScreen } from './ToastScreen';
import { TypographyScreen } from './TypographyScreen';

/**
 * Here the name means the navigator, not the design system's layout component that the screens
 * import as Stack.
 */
const Stack = createStackNavigator();

/**
 * The Record type demands a component for every route, so a route without a screen fails to
 * compile. Order matters too: the screens are registered as listed, and React Navigation opens the
 * first one when no initial route is given, which makes the index the start.
 */
const screens: Record<OrbelStackRoute, ComponentType> = {
  [OrbelStackRoute.ORBEL_SCREEN]: OrbelScreen,
  [OrbelStackRoute.ACCORDION_SCREEN]: AccordionScreen,
  [OrbelStackRoute.ALERT_SCREEN]: AlertScreen,
  [OrbelStackRoute.ALERT_CARD_SCREEN]: AlertCardScreen,
  [OrbelStackRoute.APPHEADER_SCREEN]: AppHeaderScreen,
  [OrbelStackRoute.BADGE_SCREEN]: BadgeScreen,
  [OrbelStackRoute.BUTTON_SCREEN]: ButtonScreen,
  [OrbelStackRoute.CARD_SCREEN]: CardScreen,
  [OrbelStackRoute.CHECKBOX_SCREEN]: CheckboxScreen,
  [OrbelStackRoute.CHOICE_BUTTON_SCREEN]: ChoiceButtonScreen,
  [OrbelStackRoute.CHOICE_CHIP_SCREEN]: ChoiceChipScreen,
  [OrbelStackRoute.INPUT_SCREEN]: InputScreen,
  [OrbelStackRoute.LINETAG_SCREEN]: LineTagScreen,
  [OrbelStackRoute.LINK_SCREEN]: LinkScreen,
  [OrbelStackRoute.LOADER_SCREEN]: LoaderScreen,
  [OrbelStackRoute.MEDIA_CONTROLLER_SCREEN]: MediaControllerScreen,
  [OrbelStackRoute.NUDGE_SCREEN]: NudgeScreen,
  [OrbelStackRoute.NUMERIC_STEPPER_SCREEN]: NumericStepperScreen,
  [OrbelStackRoute.RADIO_SCREEN]: RadioScreen,
  [OrbelStackRoute.TIMEPICKER_SCREEN]: TimePickerScreen,
  [OrbelStackRoute.TOAST_SCREEN]: ToastScreen,
  [OrbelStackRoute.TYPOGRAPHY_SCREEN]: TypographyScreen,
};

/**
 * The index route has no entry of its own, so it falls through to the translated gallery name,
 * while ALERT_SCREEN, for example, gives 'Alert'.
 */
const getTitle = (route: string) =>
  galleryEntries.find((entry) => entry.route === route)?.title ?? galleryTexts('orbel_components');

/**
 * The title set on each screen is merged over the navigator's shared options, so the defaults
 * apply to everything else.
 */
export const OrbelStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({})}>
    {Object.entries(screens).map(([route, screen]) => (
      <Stack.Screen key={route} name={route} component={screen} options={{ title: getTitle(route) }} />
    ))}
  </Stack.Navigator>
);
