import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';

/** Browsers keep the other tab's screen below this one. It must not be reachable by keyboard. */
export function TabContent({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isInUse = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  const content = useRef<ViewInstance>(null);
  useEffect(() => {
    (content.current as unknown as HTMLElement).inert = !isInUse;
  }, [isInUse]);
  return (
    <View ref={content} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
