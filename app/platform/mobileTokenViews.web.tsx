import type { MobileTokenViews } from './mobileTokenTypes';
import { mobileTokenViewsStandIn } from './mobileTokenViewsStandIn';

export const { BarcodeInspectionView, VisualInspectionView }: MobileTokenViews = mobileTokenViewsStandIn;
