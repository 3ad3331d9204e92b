import { notBuilt } from '../../components/notBuilt';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export * from './marketingCalls';
export const MessageInbox = notBuilt('MessageInbox');

/** Push messages and campaigns are still to come: nothing is registered, fetched or reported. */
export const updatePushToken = (_userId: string): void => {};
export const useAppSetupPush = (): void => {};
export const useMoengage = (): void => {};
export const useTrackCurrentOperator = (): void => {};
export const useTrackPermissions = () => doNothingAndReturnUndefined;
export const useRefetchMoengagePushMessages = () => doNothingAndReturnUndefined;
export const useUnseenPushMessages = () => NO_MESSAGES;

const NO_MESSAGES = {
  seenPushMessageIds: [] as string[],
  pushMessages: [] as never[],
  reloadPushMessages: doNothingAndReturnUndefined,
  setPushMessagesAsSeen: doNothingAndReturnUndefined,
};
