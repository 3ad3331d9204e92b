import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { growText } from '../../platform/fontScale';
import { operatingSystem } from '../../platform/operatingSystem';
import { getSpeechLanguageProps } from '../../platform/pageLanguage';
import { designSystemTexts } from '../designSystemTexts';
import { useErrorOfField } from '../FieldWithError';
import { useTheme } from '../OrbelProvider';
import { useAutoFocus } from './useAutoFocus';
import { useNoteTyping } from './useNoteTyping';

export type TextEntryProps = Omit<TextInputProps, 'accessibilityState' | 'editable'> & {
  isDisabled?: boolean | undefined;
  isInvalid?: boolean | undefined;
  ref?: Ref<TextInputInstance> | undefined;
};

/** In browsers the role "search" is a region of the page and "none" hides the field. */
const BROWSER_ROLES: Record<string, Pick<TextInputProps, 'role'>> = { search: { role: 'searchbox' }, none: {} };

/** iPhones only have one type for phone numbers, and suggest none for any other. */
const getContentType = (autoComplete: TextInputProps['autoComplete']): Pick<TextInputProps, 'textContentType'> =>
  autoComplete === 'tel-national' ? { textContentType: 'telephoneNumber' } : {};

/** The platform's text input without any style. The surrounding field draws border, label and icons. */
export function TextEntry({
  isDisabled = false,
  isInvalid = false,
  accessibilityRole,
  autoFocus = false,
  style,
  onChangeText,
  ref,
  ...props
}: TextEntryProps) {
  const noteTyping = useNoteTyping(props.value);
  const { colors, textVariants } = useTheme();
  const browserRole = operatingSystem.name === 'web' ? BROWSER_ROLES[accessibilityRole ?? ''] : undefined;
  return (
    <TextInput
      selectionColor={colors.opal}
      cursorColor={colors.greenHaze}
      underlineColorAndroid="transparent"
      {...(operatingSystem.name === 'web' && { blurOnSubmit: false })}
      // An iPhone's number pad can't be closed by a key and covers the button below the field.
      {...(operatingSystem.name === 'ios' && { inputAccessoryViewButtonLabel: designSystemTexts('done') })}
      {...getSpeechLanguageProps()}
      {...useErrorOfField(isInvalid)}
      {...getContentType(props.autoComplete)}
      {...props}
      onChangeText={(text) => {
        // Not for searches, which are quickly typed again.
        if (accessibilityRole !== 'search') noteTyping();
        onChangeText?.(text);
      }}
      {...useAutoFocus(autoFocus, ref)}
      {...(browserRole ?? { accessibilityRole })}
      aria-disabled={isDisabled}
      aria-invalid={isInvalid}
      editable={!isDisabled}
      style={growText(
        [
          {
            fontFamily: textVariants.md.fontFamily,
            margin: 0,
            minWidth: 0,
            outlineStyle: 'solid',
            outlineWidth: 0,
            padding: 0,
          },
          { color: colors.darkGrey },
          style,
        ],
        props,
      )}
    />
  );
}
