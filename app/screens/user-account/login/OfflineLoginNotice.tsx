import { useHasInternet } from '../../../core/lifecycle/networkState';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { StaticAlert } from '../../../design-system/StaticAlert';

const text = createTextWithBundle({
  offline: {
    no: 'Du er uten nett. Logg inn når du er på nett igjen.',
    sv: 'Du saknar nät. Logga in när du är uppkopplad igen.',
    en: 'You are offline. Log in once you are online again.',
  },
});

/** Why no sign-in gets through now, also one that was under way when the network went. */
export const OfflineLoginNotice = () =>
  useHasInternet() ? null : (
    <StaticAlert variant="warning" accessibilityLiveRegion="polite">
      {text('offline')}
    </StaticAlert>
  );
