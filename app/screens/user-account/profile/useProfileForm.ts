import { useState } from 'react';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { isLoading } from '../../../core/remoteData/FetchRequestState';
import { useFetchRequest } from '../../../core/remoteData/useFetchRequest';
import type { UserProfile } from '../../../core/session/UserProfile';
import { updateUserWithMoreInfo } from '../api/userProfileApi';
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
  /** Tells how a save has ended. */
  onSubmit: (message: Message) => void;
  /** Without a profile the owner reads it anew. */
  onUserUpdated: (user?: UserProfile) => void;
  onFormChanged: () => void;
}

type FieldName = keyof ProfileFields;

/** What the traveller has typed. A field shows its error once it has been left, or when saving finds it. */
export function useProfileForm({ user, onSubmit, onUserUpdated, onFormChanged }: ProfileFormOwner, isSweden: boolean) {
  const [fields, setFields] = useState(() => getProfileFields(user));
  const [checked, setChecked] = useState<readonly FieldName[]>([]);
  const allErrors = getProfileErrors(fields, user, isSweden);
  const errors: ProfileFieldErrors = Object.fromEntries(checked.map((name) => [name, allErrors[name]]));

  const [saving, save] = useFetchRequest(
    async () => {
      try {
        onUserUpdated(await updateUserWithMoreInfo(toProfileUpdate(fields, user, isSweden), true));
        onSubmit(successMessage(profileDetailsTexts('user_data_updated')));
      } catch (error) {
        onSubmit(errorMessage(getTavoErrorMessageOrDefaultText(profileDetailsTexts('error_occurred'), error)));
      }
    },
    [],
    false,
  );

  return {
    fields,
    errors,
    isSaving: isLoading(saving),
    change(changed: Partial<ProfileFields>) {
      setFields((current) => ({ ...current, ...changed }));
      onFormChanged();
    },
    check: (name: FieldName) => setChecked((current) => [...current, name]),
    /** Saves, or gives the first field that has to be corrected before. */
    submit(): FieldName | undefined {
      const names = Object.keys(allErrors) as FieldName[];
      const wrong = names.find((name) => allErrors[name]);
      setChecked(names);
      if (!wrong) save();
      return wrong;
    },
  };
}
