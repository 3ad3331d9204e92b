import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Member, TypeAnnotation } from './findTypeMismatch.ts';

export type System = 'android' | 'ios';

/** The specs of native views and modules, by their names on the phone. */
export interface Specs {
  views: Map<string, ViewSpec>;
  /** Commands of React Native's own views, by a pattern of the views' names. */
  ownCommands: [RegExp, Methods][];
  modules: Map<string, ModuleSpec>;
}

type Methods = Map<string, MethodSpec>;

export interface ViewSpec {
  props: Map<string, TypeAnnotation>;
  events: { name: string; bubblingType: 'direct' | 'bubble' }[];
  commands: Methods;
}

export interface ModuleSpec {
  methods: Methods;
  /** Types shared by several of the module's methods. */
  aliases: Record<string, TypeAnnotation>;
}

export interface MethodSpec {
  params: Member[];
  returnTypeAnnotation: TypeAnnotation;
}

/** Only the parts used here; see `@react-native/codegen/lib/CodegenSchema.d.ts`. */
interface Schema {
  excludedPlatforms?: string[];
  components?: Record<string, ComponentSchema>;
  moduleName: string;
  aliasMap: ModuleSpec['aliases'];
  spec?: { methods: MethodSchema[] };
}

interface ComponentSchema {
  paperComponentName?: string;
  excludedPlatforms?: string[];
  props: Member[];
  events: ViewSpec['events'];
  commands: MethodSchema[];
}

interface MethodSchema {
  name: string;
  /** Optional types are nested in another annotation. */
  typeAnnotation: MethodSpec & { typeAnnotation?: MethodSpec };
}

/** Uses React Native's own version of Codegen. */
const require = createRequire(import.meta.resolve('react-native/package.json'));
const { combineSchemasInFileList } = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema.js');
const { FlowParser } = require('@react-native/codegen/lib/parsers/flow/parser.js');

const toMethods = (schemas: MethodSchema[]): Methods =>
  new Map(schemas.map(({ name, typeAnnotation: type }) => [name, type.typeAnnotation ?? type]));

/**
 * React Native only has TypeScript types for its own views' commands. Codegen reads them as if they belonged to a
 * module.
 */
function readOwnCommands(file: string): Methods {
  const text = readFileSync(`node_modules/react-native/Libraries/Components/${file}.js`, 'utf8');
  const [, commands = ''] = /interface \w*NativeCommands.*? (\{.*?\n\})/s.exec(text) ?? [];
  const module = `export interface Spec extends TurboModule ${commands.replace(/viewRef: [^,)]+,?/g, '')}
    export default TurboModuleRegistry.get<Spec>('Commands');`;
  const { modules } = new FlowParser().parseString(module, 'NativeCommands.js');
  return toMethods(modules.NativeCommands.spec.methods);
}

/** Reads the specs of all packages of the app, as a native build does. */
export function readSpecs(system: System): Specs {
  const specs: Specs = {
    views: new Map(),
    ownCommands: [
      [/./, readOwnCommands('View/ViewNativeComponent')],
      [/ScrollView$/, readOwnCommands('ScrollView/ScrollViewCommands')],
      [/TextInput/, readOwnCommands('TextInput/TextInputNativeCommands')],
    ],
    modules: new Map(),
  };
  // Specs excluded on both systems belong to C++ modules, which exist on both.
  const isHere = ({ excludedPlatforms = [] }: { excludedPlatforms?: string[] }) =>
    excludedPlatforms.length === 2 || !excludedPlatforms.some((name) => name.toLowerCase() === system);
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  const schemas = Object.keys(dependencies)
    .flatMap(findSpecFolders)
    .flatMap((folder) => Object.values<Schema>(combineSchemasInFileList([folder], system).modules));
  for (const { components = {}, moduleName, aliasMap, spec } of schemas.filter(isHere)) {
    for (const [name, component] of Object.entries(components).filter(([, one]) => isHere(one))) {
      const props = new Map(component.props.map((prop) => [prop.name, prop.typeAnnotation]));
      const commands = toMethods(component.commands);
      specs.views.set(component.paperComponentName ?? name, { props, events: component.events, commands });
    }
    if (spec) specs.modules.set(moduleName, { methods: toMethods(spec.methods), aliases: aliasMap });
  }
  // The spec lacks the id by which Android's wheel reports its date.
  if (system === 'android') specs.views.get('RNDatePicker')?.props.set('id', { type: 'StringTypeAnnotation' });
  return specs;
}

function findSpecFolders(name: string): string[] {
  const folder = `node_modules/${name}`;
  const { codegenConfig } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));
  const libraries: { jsSrcsDir: string }[] = codegenConfig?.libraries ?? (codegenConfig ? [codegenConfig] : []);
  return libraries.map(({ jsSrcsDir }) => `${folder}/${jsSrcsDir}`);
}
