/** An object that creates each member when it is first read. */
export function createOnDemand<Member>(create: (name: string) => Member): Record<string, Member> {
  const made = new Map<string, Member>();
  const get = (name: string) => {
    if (!made.has(name)) made.set(name, create(name));
    return made.get(name);
  };
  return new Proxy(
    {},
    {
      has: () => true,
      // An object with a "then" would be treated as a promise.
      get: (_, name) => (typeof name === 'symbol' || name === 'then' ? undefined : get(name)),
    },
  );
}
