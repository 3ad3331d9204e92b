import {
  AltTransportOutline18Icon,
  ErrorOutline18Icon,
  InformationOutline18Icon,
  SuccessOutline18Icon,
  WarningOutline18Icon,
} from '../icons';

export type AlertVariant = 'success' | 'info' | 'error' | 'warning' | 'alt-transport';

const ICONS = {
  success: SuccessOutline18Icon,
  info: InformationOutline18Icon,
  error: ErrorOutline18Icon,
  warning: WarningOutline18Icon,
  'alt-transport': AltTransportOutline18Icon,
};

export function getDefaultIcon(variant?: AlertVariant) {
  const Icon = variant && ICONS[variant];
  return Icon && <Icon />;
}

/** Background colours of message boxes, normal and pressed. */
export const alertColors = {
  success: { ground: 'green.100', pressed: 'green.50' },
  info: { ground: 'blue.100', pressed: 'blue.50' },
  error: { ground: 'red.100', pressed: 'red.50' },
  warning: { ground: 'yellow.100', pressed: 'yellow.50' },
  'alt-transport': { ground: 'yellow.400', pressed: 'yellow.300' },
} as const;
