import type { ComponentType } from 'react';
import { MenuNavigationButton } from '../../components/buttons/MenuNavigationButton';
import { Page } from '../../components/layout/Page';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import type { AppRoute } from '../../core/navigation/routes/AppRoute';
import { DeveloperStackRoute } from '../../core/navigation/routes/DeveloperStackRoute';
import { DiscountAgreementsStackRoute } from '../../core/navigation/routes/DiscountAgreementsStackRoute';
import { FeedbackStackRoute } from '../../core/navigation/routes/FeedbackStackRoute';
import { LoyaltyProgramStackRoute } from '../../core/navigation/routes/LoyaltyProgramStackRoute';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { OrbelStackRoute } from '../../core/navigation/routes/OrbelStackRoute';
import { TicketsStackRoute } from '../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useHasLoginEnded } from '../../core/session/endedLogin';
import { useLoginState } from '../../core/session/loginState';
import { useFeatureFlag } from '../../core/toggles/featureToggles';
import { DividerLine } from '../../design-system/DividerLine';
import {
  CanopyOutline24Icon,
  CodeOutline24Icon,
  ComponentsOutline24Icon,
  DownloadOutline24Icon,
  FamilyOutline24Icon,
  FavouriteOutline24Icon,
  InformationOutline24Icon,
  LadderfareOutline24Icon,
  NotificationOutline24Icon,
  PositionOutline24Icon,
  ProfileOutline24Icon,
  QuestionOutline24Icon,
  SettingsX1Outline24Icon,
  SmileOutline24Icon,
  TicketOutline24Icon,
} from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import { StaticAlert } from '../../design-system/StaticAlert';
import { buildSettings } from '../../platform/buildSettings';
import { useLoyaltyConsent } from '../../travel/canopy/loyaltyConsent';
import { ticketTexts } from '../../travel/trips/ticketTexts';
import { FeedbackOriginId } from '../feedback';
import { menuTexts } from './menuTexts';

const analyticsEvents = createAnalyticsEvents('LOYALTY_ENTRANCE_FROM_MENU_CLICKED');

interface Entry {
  route: AppRoute;
  params?: object;
  text: Parameters<typeof menuTexts>[0];
  Icon: ComponentType;
  /** Reports the press to analytics. */
  track?: () => void;
}

const loyaltyEntry: Entry = {
  route: MenuStackRoute.LOYALTY_PROGRAM,
  params: { screen: LoyaltyProgramStackRoute.LOYALTY_PROGRAM_LANDING },
  text: 'loyalty',
  Icon: CanopyOutline24Icon,
  track: () => {
    analyticsEvents.LOYALTY_ENTRANCE_FROM_MENU_CLICKED();
    remoteLogger.info(LogSource.LOYALTY_PROGRAM, 'menu-entrance-click');
  },
};

const downloadsEntry: Entry = {
  route: MainAppRoute.LOYALTY_PROGRAM_STACK,
  params: { screen: LoyaltyProgramStackRoute.LOCAL_MEDIA_CONTENT },
  text: 'local_media_content',
  Icon: DownloadOutline24Icon,
};

/** Entries sorted by how often they are used, in groups: first about the traveller, then about the app. */
function getEntries(isLoggedIn: boolean, isMember: boolean, hasTools: boolean): Entry[][] {
  const own: Entry[] = isLoggedIn
    ? [
        {
          route: MenuStackRoute.MY_TICKETS,
          params: { screen: TicketsStackRoute.MY_TRIPS },
          text: 'tickets',
          Icon: TicketOutline24Icon,
        },
        loyaltyEntry,
        {
          route: MenuStackRoute.DISCOUNT_AGREEMENTS,
          params: { screen: DiscountAgreementsStackRoute.DISCOUNT_AGREEMENTS_OVERVIEW_SCREEN },
          text: 'discount_agreements',
          Icon: LadderfareOutline24Icon,
        },
        { route: MenuStackRoute.FAVORITES, text: 'my_favorites', Icon: FavouriteOutline24Icon },
        { route: MenuStackRoute.NOTIFICATIONS, text: 'train_alerts', Icon: NotificationOutline24Icon },
        { route: MenuStackRoute.MY_PROFILE, text: 'my_profile', Icon: ProfileOutline24Icon },
        { route: MenuStackRoute.MY_PLACES, text: 'my_places', Icon: PositionOutline24Icon },
        { route: MenuStackRoute.OVERVIEW_SCREEN, text: 'family_and_friends', Icon: FamilyOutline24Icon },
        ...(isMember ? [downloadsEntry] : []),
      ]
    : [
        { route: MenuStackRoute.LOGIN, text: 'log_in', Icon: ProfileOutline24Icon },
        { route: MenuStackRoute.FAVORITES_NOT_LOGGED_IN, text: 'my_favorites', Icon: FavouriteOutline24Icon },
      ];
  const app: Entry[] = [
    { route: MenuStackRoute.MENU_SETTINGS, text: 'menu_settings', Icon: SettingsX1Outline24Icon },
    { route: MenuStackRoute.HELP_AND_CONTACT, text: 'help_and_contact', Icon: QuestionOutline24Icon },
    {
      route: MainAppRoute.FEEDBACK_STACK,
      params: {
        screen: FeedbackStackRoute.GIVE_FEEDBACK_SCREEN,
        params: { originId: FeedbackOriginId.MENU },
      },
      text: 'give_us_your_feedback_from_menu',
      Icon: SmileOutline24Icon,
    },
    { route: MenuStackRoute.PRIVACY, text: 'privacy_and_my_data', Icon: InformationOutline24Icon },
  ];
  const tools: Entry[] = [
    {
      route: MenuStackRoute.DEVELOPER,
      params: { screen: DeveloperStackRoute.DEVELOPER_SCREEN },
      text: 'developer',
      Icon: CodeOutline24Icon,
    },
    {
      route: MenuStackRoute.ORBEL,
      params: { screen: OrbelStackRoute.ORBEL_SCREEN },
      text: 'orbel_components',
      Icon: ComponentsOutline24Icon,
    },
  ];
  return hasTools ? [own, app, tools] : [own, app];
}

export function MenuScreen() {
  const navigation = useNavigation();
  const { colors, spacing } = useTheme();
  const [{ isLoggedIn }] = useLoginState();
  const hasLoginEnded = useHasLoginEnded();
  const isMember = useLoyaltyConsent() ?? false;
  const isForTesters = useFeatureFlag('show-developer-tools');
  const hasTools = isForTesters || buildSettings.ENV !== 'production';
  return (
    <Page>
      {hasLoginEnded ? (
        <StaticAlert variant="info" margin={3}>
          {ticketTexts('signed_out')}
        </StaticAlert>
      ) : null}
      {getEntries(isLoggedIn, isMember, hasTools).map((entries, index) => [
        index > 0 && <DividerLine key={`above ${entries[0]?.route}`} />,
        ...entries.map(({ route, params, text, Icon, track }) => (
          <MenuNavigationButton
            key={route}
            text={menuTexts(text)}
            icon={<Icon />}
            showArrow
            pressColor={colors.mint}
            destinationForTracking={track ? undefined : route}
            onPress={() => {
              navigation.navigate(route, params);
              track?.();
            }}
            style={{ paddingHorizontal: spacing[3] }}
          />
        )),
      ])}
    </Page>
  );
}
