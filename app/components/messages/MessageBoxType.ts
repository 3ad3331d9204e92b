import { useTheme } from '../../design-system/OrbelProvider';
import { type ColorName, theme } from '../../design-system/theme';
import { messageTypeTexts } from './messageBoxTexts';

export const MessageBoxType = {
  ALTERNATIVE_TRANSPORT: 'ALTERNATIVE_TRANSPORT',
  CONFIRMATION: 'CONFIRMATION',
  CRITICAL: 'CRITICAL',
  ERROR: 'ERROR',
  IMPORTANT_MESSAGE: 'IMPORTANT_MESSAGE',
  INFO: 'INFO',
  INFOv2: 'INFOv2',
  SHORT_TRANSFER_NOTICE: 'SHORT_TRANSFER_NOTICE',
} as const;
export type MessageBoxType = (typeof MessageBoxType)[keyof typeof MessageBoxType];

interface Look {
  background: ColorName;
  border: ColorName;
  badge: 'yellow' | 'light-yellow' | 'red' | 'light-green' | 'light-blue' | 'white';
}

/** The backgrounds match the design system's alerts. */
const LOOKS: Record<MessageBoxType, Look> = {
  ALTERNATIVE_TRANSPORT: { background: 'yellow.400', border: 'burntYellow', badge: 'yellow' },
  CONFIRMATION: { background: 'green.100', border: 'coralGreen', badge: 'light-green' },
  CRITICAL: { background: 'red.100', border: 'brightRed', badge: 'red' },
  ERROR: { background: 'red.100', border: 'salmon', badge: 'red' },
  IMPORTANT_MESSAGE: { background: 'yellow.100', border: 'golden', badge: 'light-yellow' },
  INFO: { background: 'blue.100', border: 'sky', badge: 'light-blue' },
  INFOv2: { background: 'blue.50', border: 'sky', badge: 'white' },
  SHORT_TRANSFER_NOTICE: { background: 'yellow.100', border: 'golden', badge: 'light-yellow' },
};

/** Background and border colour. The border is only visible if the box sets a border width. */
export function useBoxStylesForType(type: MessageBoxType) {
  const { colors } = useTheme();
  return { backgroundColor: colors[LOOKS[type].background], borderColor: colors[LOOKS[type].border] };
}

export const getAccessibilityLabelForMessageType = (type: MessageBoxType): string => messageTypeTexts(type);

export const getBackgroundColorFromMessageBoxType = (type: MessageBoxType): string =>
  theme.colors[LOOKS[type].background];

/** The colour scheme of a `Badge` for the type. */
export const getBackgroundColorString = (type: MessageBoxType): Look['badge'] => LOOKS[type].badge;

/** Converts the type of a message or tag in the travel planner. */
export function getMessageBoxTypeFromTravelPlanner(
  messageType: 'INFO' | 'INFOv2' | 'IMPORTANT' | 'CRITICAL' | 'ALTERNATIVE_TRANSPORT',
): MessageBoxType {
  return messageType === 'IMPORTANT' ? MessageBoxType.IMPORTANT_MESSAGE : MessageBoxType[messageType];
}
