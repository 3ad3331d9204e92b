/*
 * Wraps the design system's text entry as a bordered box for several lines, with the text held by
 * the caller.
 */
import { TextEntry } from '../../../design-system/base/TextEntry';
import { useTheme } from '../../../design-system/OrbelProvider';

interface LongTextFieldProps {
  /**
   * The caller must store what onChange reports and pass it back here.
   */
  value: string;
  onChange: (text: string) => void;
  /**
   * Fixed: the box doesn't grow with its text.
   */
  height: number;
  placeholder: string;
  /**
   * Without it, the placeholder is the label.
   */
  accessibilityLabel?: string;
  /**
   * Reaches the text entry unchanged, together with the value.
   */
  maxLength?: number;
}

/** A field for some lines of text. */
export function LongTextField({ onChange, height, placeholder, accessibilityLabel, ...input }: LongTextFieldProps) {
  const { colors, borderRadii } = useTheme();
  return (
    <TextEntry
      {...input}
      multiline
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor={colors.dimGrey}
      accessibilityLabel={accessibilityLabel ?? placeholder}
      textAlignVertical="top"
      style={{
        height,
        width: '100%',
        padding: 12,
        fontSize: 16,
        color: colors.darkGrey,
        backgroundColor: colors.white,
        borderWidth: 1,
        borderColor: colors.dimGrey,
        borderRadius: borderRadii.sm,
      }}
    />
  );
}
