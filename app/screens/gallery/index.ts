import { notBuilt } from '../../components/notBuilt';

export const OrbelStack = notBuilt('OrbelStack');
