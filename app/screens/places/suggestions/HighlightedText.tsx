import { Text } from '../../../design-system/Text';

interface HighlightedTextProps {
  text: string;
  /** The first match of this text is bold. Ignores case. */
  highlightedText: string;
}

export function HighlightedText({ text, highlightedText }: HighlightedTextProps) {
  const searched = highlightedText.trim();
  const start = searched ? text.toLowerCase().indexOf(searched.toLowerCase()) : -1;
  const end = start + searched.length;
  return (
    <Text variant="md" numberOfLines={1}>
      {start < 0 ? (
        text
      ) : (
        <>
          {text.slice(0, start)}
          <Text fontWeight="bold">{text.slice(start, end)}</Text>
          {text.slice(end)}
        </>
      )}
    </Text>
  );
}
