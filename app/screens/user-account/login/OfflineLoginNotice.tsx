import { useHasInternet } from '../../../core/lifecycle/networkState';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { loginTexts } from './loginTexts';

/** Says that signing in needs a network. Also explains why a running sign-in is stuck. */
export const OfflineLoginNotice = () =>
  useHasInternet() ? null : (
    <StaticAlert variant="warning" accessibilityLiveRegion="polite">
      {loginTexts('offline')}
    </StaticAlert>
  );
