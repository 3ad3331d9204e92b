import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { growText } from '../../platform/fontScale';
import { operatingSystem } from '../../platform/operatingSystem';
import { getVoice } from '../../platform/pageLanguage';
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

/** In a browser "search" names a region of the page, not a field, and "none" hides that there is a field at all. */
const BROWSER_ROLES: Record<string, Pick<TextInputProps, 'role'>> = { search: { role: 'searchbox' }, none: {} };

/** iPhones know only one kind of telephone number, and offer none where another is asked for. */
const getContentType = (autoComplete: TextInputProps['autoComplete']): Pick<TextInputProps, 'textContentType'> =>
  autoComplete === 'tel-national' ? { textContentType: 'telephoneNumber' } : {};

/** The platform's text input without any look of its own: the field around it draws border, label and icons. */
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
      // An iPhone's number pad has no key that closes it, and covers the button below the field.
      {...(operatingSystem.name === 'ios' && { inputAccessoryViewButtonLabel: designSystemTexts('done') })}
      {...getVoice()}
      {...useErrorOfField(isInvalid)}
      {...getContentType(props.autoComplete)}
      {...props}
      onChangeText={(text) => {
        // What is searched for is soon typed again.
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
