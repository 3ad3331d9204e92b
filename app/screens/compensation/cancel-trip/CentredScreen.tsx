import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { contentWidth } from '../../../components/layout/contentWidth';
import { ScreenViewV2 } from '../../../components/layout/ScreenViewV2';

/** For a screen with little on it. With large letters or a phone held sideways that can still be more than fits. */
export const CentredScreen = ({ children }: { children: ReactNode }) => (
  <ScreenViewV2>
    <ScrollView contentContainerStyle={[contentWidth, { flexGrow: 1, justifyContent: 'center', padding: 24 }]}>
      {children}
    </ScrollView>
  </ScreenViewV2>
);
