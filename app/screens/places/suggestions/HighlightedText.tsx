import { Text } from '../../../design-system/Text';

interface HighlightedTextProps {
  text: string;
  highlightedText: string;
}

/** The first place where the typed text stands is bold. */
export function HighlightedText({ text, highlightedText }: HighlightedTextProps) {
  const wanted = highlightedText.trim().toLowerCase();
  const start = text.toLowerCase().indexOf(wanted);
  const end = start + wanted.length;
  return (
    <Text variant="md" numberOfLines={1}>
      {start < 0 ? (
        text
      ) : (
        <>
          {text.slice(0, start)}
          <Text variant="md" fontWeight="bold">
            {text.slice(start, end)}
          </Text>
          {text.slice(end)}
        </>
      )}
    </Text>
  );
}
