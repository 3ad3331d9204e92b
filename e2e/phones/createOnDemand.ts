/** An object that has whatever it is asked for: each member is made when somebody first wants it. */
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
      // Whatever is a promise has a "then".
      get: (_, name) => (typeof name === 'symbol' || name === 'then' ? undefined : get(name)),
    },
  );
}
