/** A type as Codegen tells it, as far as a value can be held against it. */
export interface TypeAnnotation {
  type: string;
  /** Of an alias, or of a type that React Native brings along. */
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
  // A colour has become a number on its way here, or names one of the system's.
  ReservedPropTypeAnnotation: (value, { name }) => name !== 'ColorPrimitive' || !isText(value),
};

/** Says where a value isn't what its native side takes, and what is there; nothing if all of it fits. */
export function findMisfit(
  value: unknown,
  type: TypeAnnotation,
  aliases: Record<string, TypeAnnotation> = {},
  isOptional = false,
): string | undefined {
  const { elementType, properties = [] } = type;
  if (type.type === 'NullableTypeAnnotation' && type.typeAnnotation)
    return findMisfit(value, type.typeAnnotation, aliases, true);
  const alias = type.type === 'TypeAliasTypeAnnotation' && aliases[type.name ?? ''];
  if (alias) return findMisfit(value, alias, aliases, isOptional);
  if ((value === undefined || value === null) && isOptional) return undefined;
  if (value === undefined || value === null || FITS[type.type]?.(value, type) === false) {
    const options = type.options?.join(' | ') ?? type.name ?? type.type.replace('TypeAnnotation', '');
    return ` is ${JSON.stringify(value)}, not ${options}`;
  }
  const parts = Array.isArray(value)
    ? value.map((part, index) => [`[${index}]`, findMisfit(part, elementType ?? { type: '' }, aliases)])
    : properties.map(({ name, optional, typeAnnotation }) => [
        `.${name}`,
        findMisfit((value as Record<string, unknown>)[name], typeAnnotation, aliases, optional),
      ]);
  const [place, misfit] = parts.find(([, found]) => found) ?? [];
  return misfit && `${place}${misfit}`;
}
