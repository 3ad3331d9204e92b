import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** The part of a dialog that scrolls if large texts or a low window leave too little space. */
export const DialogBody = ({ children }: { children?: ReactNode }) => (
  <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
    {children}
  </ScrollView>
);
