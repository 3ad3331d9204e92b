import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentWidth } from '../../components/layout/contentWidth';
import { ScreenView } from '../../components/layout/ScreenView';
import { Box } from '../../design-system/Box';

/** A screen of the programme that scrolls below its header. */
export function CanopyPage({ children }: { children: ReactNode }) {
  const { left, right, bottom } = useSafeAreaInsets();
  return (
    <ScreenView>
      <ScrollView
        contentContainerStyle={{ flexGrow: 1, paddingLeft: left, paddingRight: right, paddingBottom: bottom }}
      >
        <Box flexGrow={1} padding={3} gap={3} style={contentWidth}>
          {children}
        </Box>
      </ScrollView>
    </ScreenView>
  );
}
