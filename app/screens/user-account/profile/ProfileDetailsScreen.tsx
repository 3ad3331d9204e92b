import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Page } from '../../../components/layout/Page';
import { SIZES } from '../../../components/SIZES';
import { doChangeEmail } from '../../../core/auth/identityFlows';
import { forgetTypedTextsOf } from '../../../core/navigation/typedTexts';
import { getShownProfile, useUserProfile } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { Link } from '../../../design-system/Link';
import { getUserProfile } from '../api/userProfileApi';
import { newProfileTexts } from '../new-profile/newProfileTexts';
import { ProfileDetailsForm } from './ProfileDetailsForm';
import { type Message, ShowMessageIfPresent } from './ShowMessageIfPresent';

export function ProfileDetailsScreen() {
  const [profile, setUserProfile] = useUserProfile();
  // Keeps the last profile, so that typed text survives an expired login.
  const [user, setUser] = useState(profile);
  if (profile && profile !== user) setUser(profile);
  const [message, setMessage] = useState<Message>();
  const scrollView = useRef<ScrollViewInstance>(null);
  const screen = use(NavigationRouteContext)?.key;
  const loadNewest = async () => {
    if (!user) return;
    const known = getShownProfile();
    const newest = await getUserProfile(user.userId, true);
    // A profile saved during the request is newer.
    if (getShownProfile() === known) await setUserProfile(newest);
  };
  const updateUser = async (updated?: UserProfile) => {
    try {
      await (updated ? setUserProfile(updated) : loadNewest());
    } catch {
      // On failure the old profile stays.
    }
  };
  const updateFirst = useEffectEvent(updateUser);
  useEffect(() => void updateFirst(), []); // another phone may have changed the profile
  if (!user) return <Page />;

  const followChange = async (result: Promise<boolean>) => {
    if (await result) await updateUser();
  };
  return (
    <Page innerRef={scrollView} padding={3} paddingBottom={12} gap={3}>
      <ShowMessageIfPresent message={message} style={{ borderRadius: SIZES.SM }} />
      <ProfileDetailsForm
        user={user}
        onHandleChangeEmail={() => followChange(doChangeEmail(followChange))}
        onUserUpdated={updateUser}
        onFormChanged={() => setMessage(undefined)}
        onSubmit={(result) => {
          setMessage(result);
          if (result.level === 'success' && screen) forgetTypedTextsOf(screen);
          scrollView.current?.scrollTo({ y: 0 });
        }}
      />
      <Link variant="primary" size="sm" isExternal href={newProfileTexts('read_more_url')}>
        {newProfileTexts('information')}
      </Link>
    </Page>
  );
}
