import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputField } from '../../components/fields/InputField';
import { DepartureFill24Icon, DestinationFill24Icon } from '../../design-system/icons';
import { useTheme } from '../../design-system/OrbelProvider';
import type { ChosenStation } from './SearchStation';
import { stationTexts } from './stationTexts';

export type SearchDirection = 'from' | 'to';

interface AddFavoriteSearchStationInputFieldProps {
  selectedStation: ChosenStation | undefined;
  direction: SearchDirection;
  query: string;
  onQueryChange: (query: string, direction: SearchDirection) => void;
  onClear: (direction: SearchDirection) => void;
  /** Focuses the field when the screen opens. Use it for one field only. */
  shouldFocusAtOnce?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  textRef?: Ref<TextInputInstance>;
}

/** One of two fields in a block: from on top, to below it. */
export function AddFavoriteSearchStationInputField({
  selectedStation,
  direction,
  query,
  onQueryChange,
  onClear,
  shouldFocusAtOnce = false,
  ...props
}: AddFavoriteSearchStationInputFieldProps) {
  const { borderRadii } = useTheme();
  const isFrom = direction === 'from';
  const Icon = isFrom ? DepartureFill24Icon : DestinationFill24Icon;
  const corners = isFrom
    ? { borderBottomWidth: 1, borderTopLeftRadius: borderRadii.md, borderTopRightRadius: borderRadii.md }
    : { borderBottomWidth: 0, borderBottomLeftRadius: borderRadii.md, borderBottomRightRadius: borderRadii.md };
  return (
    <InputField
      {...props}
      placeholder={stationTexts(isFrom ? 'where_from' : 'where_to')}
      icon={<Icon color="darkTeal" />}
      value={selectedStation?.name ?? query}
      onChange={(text) => onQueryChange(text, direction)}
      onClear={() => onClear(direction)}
      autofocus={isFrom && shouldFocusAtOnce}
      isTopField={isFrom}
      autoCorrect={false}
      style={{ height: 54, borderTopWidth: 0, borderLeftWidth: 0, borderRightWidth: 0, ...corners }}
    />
  );
}
