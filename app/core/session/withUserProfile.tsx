/*
 * Gives a component the user profile and its setter as props, taken from `useUserProfile`, so the
 * component needn't call the hook itself.
 */
import type { ComponentType } from 'react';
import { useUserProfile } from './loginState';

interface UserProfileProps {
  userProfile: ReturnType<typeof useUserProfile>[0];
  setUserProfile: ReturnType<typeof useUserProfile>[1];
}

export function withUserProfile<Props extends UserProfileProps>(Component: ComponentType<Props>) {
  return function WithUserProfile(props: Omit<Props, keyof UserProfileProps> & Partial<UserProfileProps>) {
    const [userProfile, setUserProfile] = useUserProfile();
    // The caller's props are spread last, so a `userProfile` or `setUserProfile` passed in
    // replaces the one from the hook.
    return <Component {...({ userProfile, setUserProfile, ...props } as Props)} />;
  };
}
