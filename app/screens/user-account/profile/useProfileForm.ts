import { useMemo, useState } from 'react';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import type { UserProfile } from '../../../core/session/UserProfile';
import { saveProfile } from '../api/saveProfile';
import { profileDetailsTexts } from './profileDetailsTexts';
import {
  getProfileErrors,
  getProfileFields,
  type ProfileFieldErrors,
  type ProfileFields,
  toProfileUpdate,
} from './profileForm';
import { errorMessage, type Message, successMessage } from './ShowMessageIfPresent';

export interface ProfileFormOwner {
  user: UserProfile;
  /** Called with the result of a save. */
  onSubmit: (message: Message) => void;
  /** Without a profile, the caller has to reload it. */
  onUserUpdated: (user?: UserProfile) => void;
  onFormChanged: () => void;
}

type FieldName = keyof ProfileFields;

/**
 * The traveller's changes are kept separately from the profile, which may reload while the form is open. A field shows
 * its error after the traveller has left it or tried to save.
 */
export function useProfileForm({ user, onSubmit, onUserUpdated, onFormChanged }: ProfileFormOwner, isSweden: boolean) {
  const stored = useMemo(() => getProfileFields(user), [user]);
  const [changed, setChanged] = useState<Partial<ProfileFields>>({});
  const [isSaving, setIsSaving] = useState(false);
  const [checked, setChecked] = useState<readonly FieldName[]>([]);
  const fields = { ...stored, ...changed };
  const allErrors = getProfileErrors(fields, user, isSweden);
  const errors: ProfileFieldErrors = Object.fromEntries(checked.map((name) => [name, allErrors[name]]));

  const save = async () => {
    setIsSaving(true);
    const outcome = await saveProfile({
      toUpdate: (newest) => toProfileUpdate({ ...getProfileFields(newest), ...changed }, newest, isSweden),
      returnEnturDataByDefault: true,
      store: onUserUpdated,
    });
    setIsSaving(false);
    if (outcome.type === 'left') return;
    if (outcome.type === 'done') {
      setChanged((current) => omitSame(current, changed));
      onSubmit(successMessage(profileDetailsTexts('user_data_updated')));
    } else
      onSubmit(errorMessage(getTavoErrorMessageOrDefaultText(profileDetailsTexts('error_occurred'), outcome.error)));
  };

  return {
    fields,
    errors,
    isSaving,
    change(change: Partial<ProfileFields>) {
      setChanged((current) => ({ ...current, ...change }));
      onFormChanged();
    },
    check: (name: FieldName) => setChecked((current) => [...current, name]),
    /** Saves the form, or returns the first invalid field. */
    submit(): FieldName | undefined {
      const names = Object.keys(allErrors) as FieldName[];
      const wrong = names.find((name) => allErrors[name]);
      setChecked(names);
      if (!wrong) save();
      return wrong;
    },
  };
}

/** Keeps changes made during a save. */
const omitSame = (current: Partial<ProfileFields>, saved: Partial<ProfileFields>): Partial<ProfileFields> =>
  Object.fromEntries(Object.entries(current).filter(([name, value]) => saved[name as FieldName] !== value));
