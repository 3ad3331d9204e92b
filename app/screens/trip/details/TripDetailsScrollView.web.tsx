import { ScrollView } from 'react-native';
import { colors } from '../../../components/colors';
import { RefreshControl } from '../../../components/layout/RefreshControl';
import { reportIsAtTop } from '../../../components/layout/reportIsAtTop';
import { useLoginState } from '../../../core/session/loginState';
import type { TripDetailsScrollViewProps } from './TripDetailsScrollViewProps';

/** A scroll view with pull-to-refresh. */
export function TripDetailsScrollView({
  isRefreshing,
  onRefresh,
  onScrollIsOnTop,
  backgroundColor = colors.blueGrey05,
  topColor = colors.white,
  children,
}: TripDetailsScrollViewProps) {
  const [{ isLoggedIn }] = useLoginState();
  return (
    <ScrollView
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={onRefresh}
          enabled={isLoggedIn && onRefresh !== undefined}
        />
      }
      {...reportIsAtTop(onScrollIsOnTop)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flex: 1, backgroundColor: topColor }}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: 100, backgroundColor }}
    >
      {children}
    </ScrollView>
  );
}
