import { compensationPages } from '../../../platform/buildSettings';

/** An operator's compensation page and the name of its website. Both are empty if the app has none. */
export const getLinkAndInfoText = (operatorId: string): { address: string; site: string } =>
  Object.hasOwn(compensationPages, operatorId)
    ? compensationPages[operatorId as keyof typeof compensationPages]
    : { address: '', site: '' };
