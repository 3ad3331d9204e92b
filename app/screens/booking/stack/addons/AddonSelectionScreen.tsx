import { notBuilt } from '../../../../components/notBuilt';

export const AddonSelectionScreen = notBuilt('AddonSelectionScreen');
