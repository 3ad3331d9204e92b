import { StatusBar, type StatusBarProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../components/colors';

/** The status bar of full-screen routes. It is always transparent on phones, so the colour is drawn behind it. */
export function PlatformStatusBar({
  backgroundColor = colors.transparent,
  ...props
}: StatusBarProps & { backgroundColor?: string }) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <StatusBar {...props} />
      {backgroundColor !== colors.transparent && (
        <View style={{ position: 'absolute', top: 0, left: 0, right: 0, height: top, zIndex: 1, backgroundColor }} />
      )}
    </>
  );
}
