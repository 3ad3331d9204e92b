import { APP_STORE_URLS } from '../../../core/device/appStoreUrls';
import { vippsTexts } from '../../../core/vipps/vippsTexts';
import { links } from '../../../platform/links';
import { showSystemAlert } from '../../../platform/systemAlert';

const showAlert = (onNo?: () => void, onStoreOpened?: () => void) =>
  showSystemAlert({
    title: 'Vipps',
    message: vippsTexts('show_in_app_store'),
    yes: vippsTexts('yes'),
    no: vippsTexts('no'),
    onYes: () => void links.open(APP_STORE_URLS.vipps).then(onStoreOpened, () => {}),
    onNo,
  });

/** Offers to install Vipps from the app store. */
export const showInstallAppAlert = (): void => showAlert();

/** Like `showInstallAppAlert`, but then goes back, unless the store couldn't be opened. */
export const showInstallAppAlertAndGoBack = (onDone: () => void): void => showAlert(onDone, onDone);
