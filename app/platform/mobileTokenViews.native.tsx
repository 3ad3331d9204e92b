import { NativeModules, requireNativeComponent } from 'react-native';
import type { MobileTokenViews } from './mobileTokenTypes';
import { mobileTokenViewsStandIn } from './mobileTokenViewsStandIn';

const wrap = (name: string) => {
  const NativeView = requireNativeComponent<{ style: object }>(name);
  return ({ size }: { size: number }) => <NativeView style={{ width: size, height: size }} />;
};

/** Drawn by the host, so that no script can fake them. */
export const { BarcodeInspectionView, VisualInspectionView }: MobileTokenViews = NativeModules.MobileToken
  ? {
      BarcodeInspectionView: wrap('MobileTokenBarcodeInspectionView'),
      VisualInspectionView: wrap('MobileTokenVisualInspectionView'),
    }
  : mobileTokenViewsStandIn;
