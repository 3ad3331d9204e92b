import { APP_STORE_URLS } from '../../../../core/device/appStoreUrls';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import type { Navigation } from '../../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { links } from '../../../../platform/links';
import type { RefusalKind } from '../../../../travel/trips/renewal/renewPeriodTicketAction';

/** Opens the first step of buying a new season ticket. */
export const navigateToOperatorSelectorScreen = (navigation: Navigation): void =>
  navigation.navigate(MainAppRoute.OPERATOR_SELECTION);

/** Handles the main button of the dialog that says why a ticket can't be renewed. */
export function handleRenewPeriodTicketFromOldApiDialogConfirmation(
  navigation: Navigation,
  kind: RefusalKind | undefined,
  reset: () => void,
): void {
  if (kind === 'oldApiTicket') navigateToOperatorSelectorScreen(navigation);
  if (kind === 'oldAppVersion') {
    links.open(APP_STORE_URLS.tavo).catch(doNothingAndReturnUndefined);
  }
  reset();
}
