import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SIZES } from '../../components/SIZES';

interface ExpandableBoxContainerProps {
  marginLeft: number;
  children?: ReactNode;
}

/** Holds small elements side by side, on as many lines as they need. */
export const ExpandableBoxContainer = ({ marginLeft, children }: ExpandableBoxContainerProps) => (
  <View
    style={{
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-end',
      gap: SIZES.XS,
      marginLeft,
    }}
  >
    {children}
  </View>
);
