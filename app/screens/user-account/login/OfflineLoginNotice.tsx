import { useHasInternet } from '../../../core/lifecycle/networkState';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { loginTexts } from './loginTexts';

/** Why no sign-in gets through now, also one that was under way when the network went. */
export const OfflineLoginNotice = () =>
  useHasInternet() ? null : (
    <StaticAlert variant="warning" accessibilityLiveRegion="polite">
      {loginTexts('offline')}
    </StaticAlert>
  );
