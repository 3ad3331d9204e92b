import { getActionFromState, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '../core/navigation/navigationRef';

/** Follows links as on phones. In browsers the navigation itself only reads the address bar. */
export function useLinksInBrowser(linking: LinkingOptions<ParamListBase>): void {
  useEffect(() => {
    const follow = (url: string) => {
      const prefix = linking.prefixes.find((own) => url.startsWith(own));
      const state = prefix && linking.getStateFromPath?.(url.slice(prefix.length), linking.config);
      const action = state && getActionFromState(state, linking.config);
      if (action) navigationRef.dispatch(action);
    };
    return linking.subscribe?.(follow) ?? undefined;
  }, [linking]);
}
