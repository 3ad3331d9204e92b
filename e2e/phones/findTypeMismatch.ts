/** A type as described by Codegen, reduced to what is checked here. */
export interface TypeAnnotation {
  type: string;
  /** Name of an alias, or of one of React Native's own types. */
  name?: string;
  typeAnnotation?: TypeAnnotation;
  elementType?: TypeAnnotation;
  properties?: Member[];
  options?: unknown[];
}

export interface Member {
  name: string;
  optional: boolean;
  typeAnnotation: TypeAnnotation;
}

const isText = (value: unknown) => typeof value === 'string';
const isOneOf = (value: unknown, { options = [] }: TypeAnnotation) => options.includes(value);

const FITS: Record<string, (value: unknown, type: TypeAnnotation) => boolean> = {
  BooleanTypeAnnotation: (value) => typeof value === 'boolean',
  StringTypeAnnotation: isText,
  StringLiteralTypeAnnotation: isText,
  StringEnumTypeAnnotation: isOneOf,
  Int32EnumTypeAnnotation: isOneOf,
  Int32TypeAnnotation: Number.isInteger,
  NumberTypeAnnotation: Number.isFinite,
  FloatTypeAnnotation: Number.isFinite,
  DoubleTypeAnnotation: Number.isFinite,
  FunctionTypeAnnotation: (value) => typeof value === 'function',
  ArrayTypeAnnotation: Array.isArray,
  ObjectTypeAnnotation: (value) => typeof value === 'object' && !Array.isArray(value),
  // By now a colour is a number or the name of a system colour.
  ReservedPropTypeAnnotation: (value, { name }) => name !== 'ColorPrimitive' || !isText(value),
};

/** Describes where a value doesn't match the type that its native side expects; undefined if it does. */
export function findTypeMismatch(
  value: unknown,
  type: TypeAnnotation,
  aliases: Record<string, TypeAnnotation> = {},
  isOptional = false,
): string | undefined {
  const { elementType, properties = [] } = type;
  if (type.type === 'NullableTypeAnnotation' && type.typeAnnotation)
    return findTypeMismatch(value, type.typeAnnotation, aliases, true);
  const alias = type.type === 'TypeAliasTypeAnnotation' && aliases[type.name ?? ''];
  if (alias) return findTypeMismatch(value, alias, aliases, isOptional);
  if ((value === undefined || value === null) && isOptional) return undefined;
  if (value === undefined || value === null || FITS[type.type]?.(value, type) === false) {
    const options = type.options?.join(' | ') ?? type.name ?? type.type.replace('TypeAnnotation', '');
    return ` is ${JSON.stringify(value)}, not ${options}`;
  }
  const parts = Array.isArray(value)
    ? value.map((part, index) => [`[${index}]`, findTypeMismatch(part, elementType ?? { type: '' }, aliases)])
    : properties.map(({ name, optional, typeAnnotation }) => [
        `.${name}`,
        findTypeMismatch((value as Record<string, unknown>)[name], typeAnnotation, aliases, optional),
      ]);
  const [place, misfit] = parts.find(([, found]) => found) ?? [];
  return misfit && `${place}${misfit}`;
}
