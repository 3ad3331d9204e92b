import { type ReactNode, useEffect } from 'react';
import { Page } from '../../../../components/layout/Page';
import { getTavoErrorMessageOrDefaultText } from '../../../../core/http/TavoError';
import { HomeScreenStackRoute } from '../../../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { TabNavigatorRoute } from '../../../../core/navigation/routes/TabNavigatorRoute';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { navigationToPreviousStack } from '../../../../core/navigation/stackHelpers';
import { type Navigation, useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { CloseButton } from '../../../../design-system/CloseButton';
import { ContentLoader } from '../../../../design-system/ContentLoader';
import { Heading } from '../../../../design-system/Heading';
import { Text } from '../../../../design-system/Text';
import { BussAIllustration } from '../../../../images/BussAIllustration';
import { ErrorIllustration } from '../../../../images/resultIllustrations';
import { announce } from '../../../../platform/screenReader';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { spotReservationReceiptTexts as text } from './spotReservationReceiptTexts';
import { useSpotReservation } from './useSpotReservation';

interface SpotReservationReceiptParams {
  /** The offer for the confirmed departure. */
  offer: ItineraryOffer;
  /** Back to the departures. */
  onGoBack: () => void;
}

function openMyTravels(navigation: Navigation): void {
  const myTrips = { screen: TicketsStackRoute.MY_TRIPS, pop: true };
  const home = { screen: HomeScreenStackRoute.MY_TICKETS, params: myTrips, pop: true, initial: false };
  const tabs = { screen: TabNavigatorRoute.HOME_SCREEN_STACK, params: home };
  navigation.navigate(MainAppRoute.BOTTOM_TAB_NAVIGATOR, tabs, { pop: true });
}

/** Reserves a spot on a bus, and tells how that went. */
export function SpotReservationReceiptScreen() {
  const navigation = useNavigation();
  const { offer, onGoBack = navigation.goBack } = useRouteParams<SpotReservationReceiptParams>();
  const reservation = useSpotReservation(offer);
  return (
    <Page
      isTopmost
      justifyContent="center"
      padding={4}
      header={
        <Box alignItems="flex-end" padding={2}>
          <CloseButton
            size="sm"
            color="darkGrey"
            accessibilityLabel={text('close')}
            onPress={() => navigationToPreviousStack(navigation)}
          />
        </Box>
      }
    >
      {reservation.type === 'reserving' ? (
        <Box gap={3} alignItems="center">
          <Heading isScreenTitle variant="lg" fontWeight="bold" textAlign="center">
            {text('reserving_spot')}
          </Heading>
          <ContentLoader accessibilityLabel={text('reserving_spot')} />
        </Box>
      ) : null}
      {reservation.type === 'reserved' ? (
        <Outcome picture={<BussAIllustration />} heading={text('success_header')} body={text('success_body')}>
          <Button variant="primary" size="lg" onPress={() => openMyTravels(navigation)}>
            {text('navigate_to_my_travels_button')}
          </Button>
          <Button variant="secondary" size="lg" onPress={onGoBack}>
            {text('navigate_to_departures_button')}
          </Button>
        </Outcome>
      ) : null}
      {reservation.type === 'failed' ? (
        <Outcome
          picture={<ErrorIllustration width={120} />}
          heading={text('could_not_reserve_spot')}
          body={getTavoErrorMessageOrDefaultText(text('could_not_reserve_spot_explanation'), reservation.error)}
        >
          <Button variant="primary" size="lg" onPress={onGoBack}>
            {text('go_back_to_departures_btn')}
          </Button>
        </Outcome>
      ) : null}
    </Page>
  );
}

interface OutcomeProps {
  picture: ReactNode;
  heading: string;
  body: string;
  /** The buttons that lead on. */
  children: ReactNode;
}

function Outcome({ picture, heading, body, children }: OutcomeProps) {
  useEffect(() => announce(heading), [heading]);
  return (
    <Box gap={3}>
      <Box alignItems="center" gap={2}>
        {picture}
        <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
          {heading}
        </Heading>
        <Text variant="md" textAlign="center">
          {body}
        </Text>
      </Box>
      <Box gap={2}>{children}</Box>
    </Box>
  );
}
