import { lazyScreen } from '../../core/navigation/lazyScreen';

export const MessageInbox = lazyScreen(() => import('./inbox/inboxScreen'), 'MessageInbox');
export { useRefetchMoengagePushMessages } from './inbox/useMoengagePushMessages';
export { useUnseenPushMessages } from './inbox/useUnseenPushMessages';
export { followTappedPushes } from './push/followTappedPushes';
export { updatePushToken } from './push/updatePushToken';
export { useAppSetupPush } from './push/useAppSetupPush';
