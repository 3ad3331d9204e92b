/** Splits props into those with the given names (optionally also names that begin with one) and all others. */
export function pickProps<Props extends object, Name extends keyof Props & string>(
  props: Props,
  names: readonly Name[],
): [picked: Pick<Props, Name>, rest: Omit<Props, Name>];
export function pickProps<Props extends object>(
  props: Props,
  names: readonly string[],
  matchPrefix: boolean,
): [picked: Partial<Props>, rest: Partial<Props>];
export function pickProps(props: object, names: readonly string[], matchPrefix = false) {
  const picked: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(props)) {
    const isPicked = names.some((name) => (matchPrefix ? key.startsWith(name) : key === name));
    (isPicked ? picked : rest)[key] = value;
  }
  return [picked, rest];
}
