import { type Decoder, JsonDecoder } from './JsonDecoder';

export const isNonEmptyArray = <Value>(list: readonly Value[]): list is [Value, ...Value[]] => list.length > 0;
export const isEmptyArray = (list: readonly unknown[]) => list.length === 0;
export const isSingleton = <Value>(list: readonly Value[]): list is [Value] => list.length === 1;
export const hasMinimumLength = (list: readonly unknown[], length: number) => list.length >= length;

/** Rejects empty lists: `array(element, name).chain(decodeNonEmptyArray)`. */
export const decodeNonEmptyArray = <Value>(list: Value[]): Decoder<Value[]> =>
  isEmptyArray(list) ? JsonDecoder.fail('List is empty') : JsonDecoder.succeed;

/** `arrayOfAll<Union>()([...])` compiles only when the list names every member of the union. */
export const arrayOfAll =
  <Union>() =>
  <const List extends readonly Union[]>(
    list: List & ([Union] extends [List[number]] ? unknown : { missing: Exclude<Union, List[number]> }),
  ): List =>
    list;
