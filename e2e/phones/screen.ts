import type { Engine } from './engine.ts';
import { findTypeMismatch, type TypeAnnotation } from './findTypeMismatch.ts';
import { findArgumentMismatches, type NativeModule } from './nativeModules.ts';
import type { Specs, System, ViewSpec } from './specs.ts';

/** A native view. React creates a new one for each change and doesn't modify the old one. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** Identifies the view in React's events. */
  handle: unknown;
}

export interface Screen {
  /** Methods for single views. */
  dom: NativeModule;
  /** All visible or reachable views, in drawing order, or those of one layer. */
  listViews(layer?: View): View[];
  /** Views that can be touched: an open layer covers everything below. */
  listTouchable(): View[];
  /** The view to which the app last moved the screen reader. */
  getRead(): View | undefined;
  send(view: View, event: string, payload?: Record<string, unknown>): void;
  /** Touches a view and lifts the finger again. */
  touch(view: View): void;
}

const TEXT: TypeAnnotation = { type: 'StringTypeAnnotation' };
const BOOLEAN: TypeAnnotation = { type: 'BooleanTypeAnnotation' };
const NUMBER: TypeAnnotation = { type: 'DoubleTypeAnnotation' };

/** Props that every view accepts. React Native's own views have no spec for them. */
const OF_ALL_VIEWS = new Map(
  Object.entries({
    accessibilityHint: TEXT,
    accessibilityLabel: TEXT,
    accessibilityLanguage: TEXT,
    accessibilityRole: TEXT,
    accessible: BOOLEAN,
    nativeID: TEXT,
    opacity: NUMBER,
    pointerEvents: TEXT,
    testID: TEXT,
    text: TEXT,
    zIndex: NUMBER,
  }),
);

/** Left, top, width and height. Nothing is laid out: every view is as wide as the phone and as high as a button. */
const PLACE = [0, 0, 390, 50];

/** Imitates the native half of React Native's renderer: stores the views that React creates and checks their props. */
export function createScreen(system: System, engine: Engine, specs: Specs, onFault: (fault: string) => void): Screen {
  const { globals, bring, call } = engine;
  const roots = new Map<number, View[]>();
  let read: View | undefined;
  let tell: (handle: unknown, event: string, payload: unknown) => void = () => {};

  const check = (name: string, props: View['props'] | null) => {
    for (const [prop, value] of Object.entries(props ?? {})) {
      const type = specs.views.get(name)?.props.get(prop) ?? OF_ALL_VIEWS.get(prop);
      const misfit = type && findTypeMismatch(value, type, {}, true);
      if (misfit) onFault(`<${name}> ${prop}${misfit}`);
    }
    return props;
  };
  /** Tags of views that were created or got new props since the app last drew. */
  const changed = new Set<number>();
  const copy = (view: View, props: View['props'] | null, children: View[] = []): View => {
    if (props) changed.add(view.tag);
    return { ...view, props: { ...view.props, ...check(view.name, props) }, children: [...children] };
  };

  globals.nativeFabricUIManager = {
    createNode: (tag: number, name: string, _root: number, props: View['props'], handle: unknown): View =>
      copy({ tag, name, props: {}, children: [], handle }, props),
    cloneNodeWithNewChildren: (view: View, children?: View[]) => copy(view, null, children),
    cloneNodeWithNewProps: (view: View, props: View['props']) => copy(view, props, view.children),
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: [View['props']] | [View[], View['props']]) =>
      given.length === 1 ? copy(view, given[0]) : copy(view, given[1], given[0]),
    createChildSet: (): View[] => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(root: number, views: View[]) {
      roots.set(root, views);
      if (system === 'android') followWindows();
      else followLayers();
      changed.clear();
    },
    registerEventHandler: (handler: typeof tell) => {
      tell = handler;
    },
    configureNextLayoutAnimation() {},
    dispatchCommand(view: View, command: string, given: unknown[]) {
      const { name } = view;
      const own = specs.ownCommands.filter(([names]) => names.test(name)).map(([, commands]) => commands);
      const known = [specs.views.get(name)?.commands, ...own].flatMap((commands) => commands?.get(command) ?? []);
      const misfits = known[0] ? findArgumentMismatches(known[0], given) : ['nothing that it can be asked for'];
      for (const misfit of misfits) onFault(`<${name}> ${command}: ${misfit}`);
      if (isField(view) && command === 'focus') setTimeout(() => focus(view));
      if (view.tag === focused?.tag && command === 'blur') setTimeout(() => focus(undefined));
    },
    sendAccessibilityEvent: (view: View) => {
      read = view;
    },
    setIsJSResponder() {},
    // React's own constants, which the native side provides.
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
  globals.__nativeComponentRegistry__hasComponent = (name: string) => specs.views.has(name);
  // For packages that still ask the native side to describe their views.
  globals.RN$LegacyInterop_UIManager_getConstants = () =>
    bring(Object.fromEntries([...specs.views].map(([name, view]) => [name, describe(view)])));
  globals.RN$LegacyInterop_UIManager_getConstantsForViewManager = (name: string) =>
    bring(describe(specs.views.get(name)));
  globals.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => bring({});
  const send: Screen['send'] = (view, event, payload) =>
    call(() => tell(view.handle, event, bring({ target: view.tag, ...payload })));
  /** Tags of the layers that the phone shows. */
  const layers = new Set<number>();
  /** iOS keeps layers of covered screens, and only shows a new one above all others, never beside them. */
  const followLayers = () => {
    const all = [...roots.values()].flat().flatMap(listDrawn).filter(isLayer);
    for (const tag of layers) if (!all.some((layer) => layer.tag === tag)) layers.delete(tag);
    for (const layer of listViews().filter((view) => isLayer(view) && !layers.has(view.tag))) {
      const beside = all.find((other) => layers.has(other.tag) && !listWithin(other).includes(layer));
      layers.add(layer.tag);
      if (beside) onFault(`"${readText(layer)}" isn't shown beside "${readText(beside)}"`);
      else setTimeout(() => send(layer, 'topShow'));
    }
  };
  /** Tags of Android's layers on screens that aren't covered. */
  let uncovered = new Set<number>();
  /**
   * Android opens a layer's window when the layer is created or changed, even on a covered screen, and closes the window
   * when the screen gets covered.
   */
  const followWindows = () => {
    const find = (list: typeof listWithin) => [...roots.values()].flat().flatMap(list).filter(isLayer);
    const before = uncovered;
    uncovered = new Set(find(listUncovered).map(({ tag }) => tag));
    const all = find(listWithin);
    for (const tag of layers) if (!all.some((layer) => layer.tag === tag)) layers.delete(tag);
    for (const layer of all) {
      const { tag } = layer;
      if (before.has(tag) && !uncovered.has(tag)) layers.delete(tag);
      else if (changed.has(tag) && !layers.has(tag)) {
        layers.add(tag);
        setTimeout(() => send(layer, 'topShow'));
      }
    }
  };
  let focused: View | undefined;
  const focus = (field: View | undefined) => {
    const before = focused;
    if (field?.tag === before?.tag) return;
    focused = field;
    if (before) send(before, 'topBlur');
    if (field) send(field, 'topFocus');
  };
  /** A view and its descendants, without hidden ones. */
  const listShown = (view: View, isWithinShown = true): View[] => {
    const isInSight = isDrawn(view) && !isCovered(view);
    if (system === 'ios' && !isInSight) return [];
    // Android's layers are windows of their own, which stay when React stops drawing what is around them.
    const isShown = system === 'android' && isLayer(view) ? layers.has(view.tag) : isWithinShown && isInSight;
    const below = view.children.flatMap((child) => listShown(child, isShown));
    return isShown ? [view, ...below] : below;
  };
  const listViews: Screen['listViews'] = (layer) =>
    (layer ? [layer] : [...roots.values()].flat()).flatMap((view) => listShown(view));
  return {
    dom: {
      linkRootNode: () => ({}),
      getParentNode: () => null,
      getBoundingClientRect: () => PLACE,
      measure: (_view, answer) => answer(...PLACE, 0, 0),
      measureInWindow: (_view, answer) => answer(...PLACE),
      measureLayout: (_view, _other, _fail, answer) => answer(...PLACE),
      setNativeProps: (view: View, props) => void check(view.name, props),
    },
    listViews,
    listTouchable() {
      const layer = findLayer(listViews());
      return (layer ? [layer] : [...roots.values()].flat()).flatMap(listTouchable);
    },
    getRead: () => read,
    send,
    touch(view) {
      const finger = { identifier: 0, target: view.tag, timestamp: performance.now(), pageX: 20, pageY: 20 };
      send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
      send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
      if (isField(view)) focus(view);
    },
  };
}

function describe({ props, events }: Omit<ViewSpec, 'commands'> = { props: new Map(), events: [] }) {
  const toEvents = (kind: 'direct' | 'bubble', register: (name: string) => object) =>
    Object.fromEntries(
      events
        .filter(({ bubblingType }) => bubblingType === kind)
        .map(({ name }) => [name.replace('on', 'top'), register(name)]),
    );
  return {
    NativeProps: Object.fromEntries([...props.keys()].map((name) => [name, true])),
    directEventTypes: toEvents('direct', (registrationName) => ({ registrationName })),
    bubblingEventTypes: toEvents('bubble', (bubbled) => ({
      phasedRegistrationNames: { bubbled, captured: `${bubbled}Capture` },
    })),
  };
}

const listWithin = (view: View): View[] => [view, ...view.children.flatMap(listWithin)];

/** Covered screens stay mounted. */
const isCovered = ({ props }: View) =>
  props.accessibilityElementsHidden === true || props.importantForAccessibility === 'no-hide-descendants';

/** React stops drawing what it hides, for example a screen whose login has ended. */
const isDrawn = ({ props }: View) => props.display !== 'none';

const listUncovered = (view: View): View[] => (isCovered(view) ? [] : [view, ...view.children.flatMap(listUncovered)]);

const listDrawn = (view: View): View[] => (isDrawn(view) ? [view, ...view.children.flatMap(listDrawn)] : []);

const isLayer = ({ name, props }: View) => name.endsWith('ModalHostView') && props.visible !== false;

/** The topmost window above the app's own, if any. */
export const findLayer = (views: View[]): View | undefined => views.findLast(isLayer);

/** Visible views that accept touches. Closing layers don't. */
function listTouchable(view: View): View[] {
  const { pointerEvents = 'auto' } = view.props;
  if (isCovered(view) || !isDrawn(view) || pointerEvents === 'none') return [];
  return [
    ...(pointerEvents === 'box-none' ? [] : [view]),
    ...(pointerEvents === 'box-only' ? [] : view.children.flatMap(listTouchable)),
  ];
}

export const isField = ({ name }: View) => /TextInput/.test(name);

export const readText = (view: View): string =>
  listWithin(view)
    .map(({ name, props }) => (/RawText$/.test(name) ? props.text : ''))
    .join('');
