import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';
import { permissions } from '../../platform/permissions';
import type { PermissionStatus } from '../../platform/types';

function toTracked(status: PermissionStatus): 'notAsked' | 'granted' | 'denied' {
  if (status === 'denied') return 'notAsked';
  return status === 'granted' ? 'granted' : 'denied';
}

const track = (property: string, attribute: string) => (status: PermissionStatus) => {
  const value = toTracked(status);
  analytics.setUserProperty(property, value).catch(doNothingAndReturnUndefined);
  marketing.setUserAttribute(attribute, value);
};

function trackPermissions(): void {
  permissions
    .checkLocation()
    .then(track('locationPermission', 'Location Permission'))
    .catch(doNothingAndReturnUndefined);
  permissions.checkNotifications().then(track('pushPermission', 'Push Permission')).catch(doNothingAndReturnUndefined);
}

export const useTrackPermissions = () => trackPermissions;
