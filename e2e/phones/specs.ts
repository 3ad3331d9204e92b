import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Member, TypeAnnotation } from './findMisfit.ts';

export type System = 'android' | 'ios';

/** What native views and modules take, by the names under which the phone has them. */
export interface Specs {
  views: Map<string, ViewSpec>;
  modules: Map<string, ModuleSpec>;
}

export interface ViewSpec {
  props: Map<string, TypeAnnotation>;
  events: { name: string; bubblingType: 'direct' | 'bubble' }[];
}

export interface ModuleSpec {
  methods: Map<string, MethodSpec>;
  /** Types that several of its methods name. */
  aliases: Record<string, TypeAnnotation>;
}

export interface MethodSpec {
  params: Member[];
  returnTypeAnnotation: TypeAnnotation;
}

/** As far as it is read here: `@react-native/codegen/lib/CodegenSchema.d.ts` tells the rest. */
interface Schema {
  excludedPlatforms?: string[];
  components?: Record<
    string,
    { paperComponentName?: string; excludedPlatforms?: string[]; props: Member[]; events: ViewSpec['events'] }
  >;
  moduleName: string;
  aliasMap: ModuleSpec['aliases'];
  /** One that may be missing stands within another annotation. */
  spec?: { methods: { name: string; typeAnnotation: MethodSpec & { typeAnnotation?: MethodSpec } }[] };
}

/** React Native brings its own Codegen. */
const require = createRequire(import.meta.resolve('react-native/package.json'));
const { combineSchemasInFileList } = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema.js');

/** Reads the specs of all packages of the app, as a native build does. */
export function readSpecs(system: System): Specs {
  const specs: Specs = { views: new Map(), modules: new Map() };
  // What neither system builds by itself is written in C++, for both.
  const isHere = ({ excludedPlatforms = [] }: { excludedPlatforms?: string[] }) =>
    excludedPlatforms.length === 2 || !excludedPlatforms.some((name) => name.toLowerCase() === system);
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  const schemas = Object.keys(dependencies)
    .flatMap(findSpecFolders)
    .flatMap((folder) => Object.values<Schema>(combineSchemasInFileList([folder], system).modules));
  for (const { components = {}, moduleName, aliasMap, spec } of schemas.filter(isHere)) {
    for (const [name, component] of Object.entries(components).filter(([, one]) => isHere(one))) {
      const props = new Map(component.props.map((prop) => [prop.name, prop.typeAnnotation]));
      specs.views.set(component.paperComponentName ?? name, { props, events: component.events });
    }
    if (!spec) continue;
    const methods = spec.methods.map(({ name, typeAnnotation: type }) => [name, type.typeAnnotation ?? type] as const);
    specs.modules.set(moduleName, { methods: new Map(methods), aliases: aliasMap });
  }
  return specs;
}

function findSpecFolders(name: string): string[] {
  const folder = `node_modules/${name}`;
  const { codegenConfig } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));
  const libraries: { jsSrcsDir: string }[] = codegenConfig?.libraries ?? (codegenConfig ? [codegenConfig] : []);
  return libraries.map(({ jsSrcsDir }) => `${folder}/${jsSrcsDir}`);
}
