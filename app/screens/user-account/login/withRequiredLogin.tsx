import { Activity, type ComponentType, useEffect, useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { closeScreen } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { TicketAboveScreen } from '../../../core/session/ticketAboveScreen';
import { useUserId } from '../../../core/session/userIdAtom';
import { ticketTexts } from '../../../travel/trips/ticketTexts';
import { SignInAgain } from './SignInAgain';

/**
 * Wraps a screen that needs a signed-in traveller. When the login expires, the screen asks for a new one and keeps what
 * was typed. For another traveller it starts afresh or, if it was opened with personal parameters, closes.
 */
export function withRequiredLogin(Screen: ComponentType, getReason: () => string = () => ticketTexts('signed_out')) {
  return function ScreenWithRequiredLogin() {
    const navigation = useNavigation();
    const hasParams = Object.keys(useRouteParams()).length > 0;
    const userId = useUserId();
    const [owner, setOwner] = useState(userId);
    const [hasTicketAbove, setHasTicketAbove] = useState(false);
    const isAsking = userId === null && !hasTicketAbove;
    const isAnothers = userId !== null && userId !== owner;
    const mustClose = isAnothers && owner !== null && hasParams;
    if (isAnothers && !mustClose) setOwner(userId);
    useEffect(() => {
      if (mustClose) closeScreen(navigation);
    }, [mustClose, navigation]);
    return (
      <>
        {owner === null ? null : (
          <Activity mode={isAsking || isAnothers ? 'hidden' : 'visible'}>
            <TicketAboveScreen value={setHasTicketAbove}>
              <Screen key={owner} />
            </TicketAboveScreen>
          </Activity>
        )}
        {isAsking ? (
          <Page backgroundColor="lightGrey" padding={3}>
            <SignInAgain reason={getReason()} isScreenTitle />
          </Page>
        ) : null}
      </>
    );
  };
}
