export type Result<Value> = { isOk: true; value: Value } | { isOk: false; error: string };

export const ok = <Value>(value: Value): Result<Value> => ({ isOk: true, value });
export const err = <Value = never>(error: string): Result<Value> => ({ isOk: false, error });

/** Returned by a reader instead of a value. `failure` holds the reason until the next failure. */
const FAILED = Symbol('failed');
let failure = '';

function failed(text: string): typeof FAILED {
  failure = text;
  return FAILED;
}

type Read<Value> = (input: unknown) => Value | typeof FAILED;

/** Checks a parsed JSON value and gives it a type. A decoder can be reused for any number of inputs. */
export class Decoder<Value> {
  /** Decodes without creating a result object, which keeps decoding valid answers cheap. */
  readonly read: Read<Value>;

  constructor(read: Read<Value>) {
    this.read = read;
  }

  decode(input: unknown): Result<Value> {
    const value = this.read(input);
    return value === FAILED ? err(failure) : ok(value as Value);
  }

  async decodeToPromise(input: unknown): Promise<Value> {
    const result = this.decode(input);
    if (result.isOk) return result.value;
    throw result.error;
  }

  map<Next>(f: (value: Value) => Next): Decoder<Next> {
    return new Decoder((input) => {
      const value = this.read(input);
      return value === FAILED ? FAILED : f(value as Value);
    });
  }

  /** Decodes the same input again with the decoder that `f` picks for the value. Return `succeed` to keep the value. */
  chain<Next>(f: (value: Value) => Decoder<Next>): Decoder<Next> {
    return new Decoder((input) => {
      const value = this.read(input);
      if (value === FAILED) return FAILED;
      const next = f(value as Value);
      return (next as Decoder<unknown>) === succeed ? (value as unknown as Next) : next.read(input);
    });
  }

  /** Replaces a failure with the value that `f` returns for the error text. */
  mapError<Instead>(f: (error: string) => Instead): Decoder<Value | Instead> {
    return new Decoder<Value | Instead>((input) => {
      const value = this.read(input);
      return value === FAILED ? f(failure) : (value as Value);
    });
  }
}

export type DecodedValue<Any> = Any extends Decoder<infer Value> ? Value : never;

// biome-ignore lint/suspicious/noExplicitAny: stands for the type of whatever it is chained to
const succeed = new Decoder<any>((input) => input);

/** Failure texts are logged, so they name the kind of value, never its content. */
function kindOf(input: unknown): string {
  if (input === undefined) return 'nothing';
  if (input === null) return 'null';
  return Array.isArray(input) ? 'a list' : `a value of type ${typeof input}`;
}

const codeOrKindOf = (input: unknown) => (typeof input === 'string' ? `"${input.slice(0, 40)}"` : kindOf(input));

const typed = <Value>(type: string) =>
  new Decoder<Value>((input) =>
    typeof input === type ? (input as Value) : failed(`expected a ${type}, got ${kindOf(input)}`),
  );

type Members = Record<string, Decoder<unknown>>;
type OptionalNames<Table extends Members> = {
  [Name in keyof Table]: undefined extends DecodedValue<Table[Name]> ? Name : never;
}[keyof Table];
type Flat<Type> = { [Name in keyof Type]: Type[Name] };
type RecordOf<Table extends Members> = Flat<
  { [Name in Exclude<keyof Table, OptionalNames<Table>>]: DecodedValue<Table[Name]> } & {
    [Name in OptionalNames<Table>]?: DecodedValue<Table[Name]>;
  }
>;
type MembersOf<Value> = { [Name in keyof Required<Value>]: Decoder<Value[Name & keyof Value]> };

/**
 * Decodes a record member by member. The type follows from the members unless it is given. The input itself is returned
 * if no member changed, and undeclared members are kept.
 */
function object<Table extends Members>(members: Table, name: string): Decoder<RecordOf<Table>>;
function object<Value>(members: MembersOf<Value>, name: string): Decoder<Value>;
function object(members: Members, name: string): Decoder<unknown> {
  const names = Object.keys(members);
  const reads = Object.values(members).map(({ read }) => read);
  return new Decoder((input) => {
    if (typeof input !== 'object' || input === null || Array.isArray(input)) {
      return failed(`${name}: expected an object, got ${kindOf(input)}`);
    }
    const record = input as Record<string, unknown>;
    let output = record;
    for (let index = 0; index < names.length; index += 1) {
      const member = names[index] as string;
      const given = record[member];
      const value = (reads[index] as Read<unknown>)(given);
      if (value === given) continue;
      if (value === FAILED) return failed(`${name}: ${member}: ${failure}`);
      if (output === record) output = { ...record };
      output[member] = value;
    }
    return output;
  });
}

function array<Value>({ read }: Decoder<Value>, name: string): Decoder<Value[]> {
  return new Decoder<Value[]>((input) => {
    if (!Array.isArray(input)) return failed(`${name}: expected a list, got ${kindOf(input)}`);
    let output = input;
    for (let index = 0; index < input.length; index += 1) {
      const value = read(input[index]);
      if (value === input[index]) continue;
      if (value === FAILED) return failed(`${name}: element ${index}: ${failure}`);
      if (output === input) output = input.slice();
      output[index] = value;
    }
    return output;
  });
}

/** For members that may be missing. Null counts as missing, since many services write null for that. */
const optional = <Value>({ read }: Decoder<Value>) =>
  new Decoder<Value | undefined>((input) => (input === undefined || input === null ? undefined : read(input)));

const nullable = <Value>({ read }: Decoder<Value>) =>
  new Decoder<Value | null>((input) => (input === null ? null : read(input)));

function failover<Value>(defaultValue: NoInfer<Value>, decoder: Decoder<Value>): Decoder<Value>;
function failover<Value, None extends null | undefined>(none: None, decoder: Decoder<Value>): Decoder<Value | None>;
function failover(defaultValue: unknown, { read }: Decoder<unknown>): Decoder<unknown> {
  return new Decoder((input) => {
    const value = read(input);
    return value === FAILED ? defaultValue : value;
  });
}

function enumeration<Value>(table: Record<string, Value>, name: string): Decoder<Value> {
  const values = new Set<unknown>(Object.values(table));
  return new Decoder<Value>((input) =>
    values.has(input) ? (input as Value) : failed(`${name}: ${codeOrKindOf(input)} is none of its values`),
  );
}

const isExactly = <const Value>(value: Value) =>
  new Decoder<Value>((input) => (input === value ? value : failed(`expected exactly ${value}, got ${kindOf(input)}`)));

const constant = <const Value>(value: Value) => new Decoder<Value>(() => value);

function oneOf<Decoders extends Decoder<unknown>[]>(
  decoders: [...Decoders],
  name: string,
): Decoder<DecodedValue<Decoders[number]>> {
  return new Decoder<never>((input) => {
    const failures: string[] = [];
    for (const { read } of decoders) {
      const value = read(input);
      if (value !== FAILED) return value as never;
      failures.push(failure);
    }
    return failed(`${name}: no alternative fits: ${failures.join('; ')}`);
  });
}

/** Chains decoders: each gets the value of the one before. */
function allOf<Decoders extends Decoder<unknown>[]>(
  ...decoders: Decoders
): Decoder<Decoders extends [...unknown[], infer Last] ? DecodedValue<Last> : never> {
  return new Decoder<never>((input) => {
    let value = input;
    for (const { read } of decoders) {
      value = read(value);
      if (value === FAILED) return FAILED;
    }
    return value as never;
  });
}

type Joined<Decoders> = Decoders extends [infer First, ...infer Rest] ? DecodedValue<First> & Joined<Rest> : unknown;

/** Runs all decoders on the same input and merges the records that they return. */
function combine<Decoders extends Decoder<unknown>[]>(...decoders: Decoders): Decoder<Flat<Joined<Decoders>>> {
  return new Decoder<never>((input) => {
    let output = input;
    for (const { read } of decoders) {
      const value = read(input);
      if (value === FAILED) return FAILED;
      output = output === input ? value : join(output as Fields, value as Fields, input as Fields);
    }
    return output as never;
  });
}

type Fields = Record<string, unknown>;

/** Members that the second decoder left unchanged don't overwrite what the first one made of them. */
function join(first: Fields, second: Fields, input: Fields): Fields {
  let joined = first;
  for (const name of Object.keys(second)) {
    if (name in first && second[name] === input[name]) continue;
    if (joined === first) joined = { ...first };
    joined[name] = second[name];
  }
  return joined;
}

export const JsonDecoder = {
  string: typed<string>('string'),
  number: typed<number>('number'),
  boolean: typed<boolean>('boolean'),
  object,
  array,
  optional,
  nullable,
  failover,
  enumeration,
  isExactly,
  constant,
  oneOf,
  allOf,
  combine,
  succeed,
  fail: (text: string) => new Decoder<never>(() => failed(text)),
  /** Makes a decoder from a function. */
  Decoder: <Value>(decode: (input: unknown) => Result<Value>) =>
    new Decoder<Value>((input) => {
      const result = decode(input);
      return result.isOk ? result.value : failed(result.error);
    }),
};
