import { createOnDemand } from './createOnDemand.ts';
import type { Engine } from './engine.ts';
import { findTypeMismatch } from './findTypeMismatch.ts';
import type { MethodSpec, ModuleSpec, Specs } from './specs.ts';

// biome-ignore lint/suspicious/noExplicitAny: each method takes what its spec says
export type NativeModule = Record<string, ((...given: any[]) => unknown) | undefined>;

/** Methods of every module that sends events. */
const EVENTS: NativeModule = { addListener() {}, removeListeners() {} };

/**
 * The app's native modules: imitated ones, or modules that do nothing if there is only a spec. Each call is checked
 * against its spec. A module that is null doesn't exist on this phone.
 */
export function createNativeModules(
  { bring }: Engine,
  specs: Specs,
  played: Record<string, object | null>,
  onFault: (fault: string) => void,
): Record<string, unknown> {
  return createOnDemand((name) => {
    const spec = specs.modules.get(name);
    const module = played[name] as NativeModule | null | undefined;
    if (module === null || (!module && !spec)) return null;
    return createOnDemand((method) => {
      const methodSpec = spec?.methods.get(method);
      const isPlayed = module && method in module;
      const play = isPlayed ? module[method] : methodSpec ? doNothing(method, methodSpec) : EVENTS[method];
      if (!play && (isPlayed || !methodSpec)) return undefined;
      return (...given: unknown[]) => {
        const misfits = methodSpec ? findArgumentMismatches(methodSpec, given, spec?.aliases) : [];
        if (!play) misfits.push('nobody plays it yet');
        for (const misfit of misfits) onFault(`${name}.${method}: ${misfit}`);
        return bring(play?.(...given));
      };
    });
  });
}

/** Lists arguments of a call that the native module doesn't accept. */
export function findArgumentMismatches(
  { params }: MethodSpec,
  given: unknown[],
  aliases?: ModuleSpec['aliases'],
): string[] {
  const misfits = params.map(({ name, optional, typeAnnotation }, index) => {
    const misfit = findTypeMismatch(given[index], typeAnnotation, aliases, optional);
    return misfit && `${name}${misfit}`;
  });
  if (given.length > params.length) misfits.push(`takes ${params.length} arguments, not ${given.length}`);
  return misfits.filter((misfit) => misfit !== undefined);
}

/** For methods that return nothing, or may do so. */
function doNothing(method: string, { returnTypeAnnotation: { type, elementType } }: MethodSpec) {
  if (method === 'getConstants') return () => ({});
  if (type === 'VoidTypeAnnotation' || type === 'NullableTypeAnnotation') return () => undefined;
  const isEmpty = elementType && ['VoidTypeAnnotation', 'NullableTypeAnnotation'].includes(elementType.type);
  return type === 'PromiseTypeAnnotation' && isEmpty ? async () => undefined : undefined;
}
