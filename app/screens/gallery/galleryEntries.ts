import { OrbelStackRoute } from '../../core/navigation/routes/OrbelStackRoute';

/** The entries of the gallery's index, in display order. */
export const galleryEntries: readonly { title: string; route: OrbelStackRoute }[] = [
  { title: 'Accordion', route: OrbelStackRoute.ACCORDION_SCREEN },
  { title: 'Alert', route: OrbelStackRoute.ALERT_SCREEN },
  { title: 'Alert Card', route: OrbelStackRoute.ALERT_CARD_SCREEN },
  { title: 'App-header', route: OrbelStackRoute.APPHEADER_SCREEN },
  { title: 'Badge', route: OrbelStackRoute.BADGE_SCREEN },
  { title: 'Button', route: OrbelStackRoute.BUTTON_SCREEN },
  { title: 'Card', route: OrbelStackRoute.CARD_SCREEN },
  { title: 'Checkbox', route: OrbelStackRoute.CHECKBOX_SCREEN },
  { title: 'Choice Button', route: OrbelStackRoute.CHOICE_BUTTON_SCREEN },
  { title: 'Choice chip', route: OrbelStackRoute.CHOICE_CHIP_SCREEN },
  { title: 'Input', route: OrbelStackRoute.INPUT_SCREEN },
  { title: 'LineTag', route: OrbelStackRoute.LINETAG_SCREEN },
  { title: 'Link', route: OrbelStackRoute.LINK_SCREEN },
  { title: 'Loader', route: OrbelStackRoute.LOADER_SCREEN },
  { title: 'Media Controller', route: OrbelStackRoute.MEDIA_CONTROLLER_SCREEN },
  { title: 'NumericStepper', route: OrbelStackRoute.NUMERIC_STEPPER_SCREEN },
  { title: 'Nudge', route: OrbelStackRoute.NUDGE_SCREEN },
  { title: 'Radio', route: OrbelStackRoute.RADIO_SCREEN },
  { title: 'Timepicker', route: OrbelStackRoute.TIMEPICKER_SCREEN },
  { title: 'Toast', route: OrbelStackRoute.TOAST_SCREEN },
  { title: 'Typography', route: OrbelStackRoute.TYPOGRAPHY_SCREEN },
];
