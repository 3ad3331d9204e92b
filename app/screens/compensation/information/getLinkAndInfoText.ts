import { compensationPages } from '../../../platform/buildSettings';

/** An operator's page about compensation and the name of its website; empty for one that the app has no page of. */
export const getLinkAndInfoText = (operatorId: string): { address: string; site: string } =>
  Object.hasOwn(compensationPages, operatorId)
    ? compensationPages[operatorId as keyof typeof compensationPages]
    : { address: '', site: '' };
