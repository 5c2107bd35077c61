import { guard } from './events';
import { machine } from './machine';
import { nothing } from './nothing';

export interface Props {
  [name: string]: unknown;
}

/** A view of the screen. A change makes a new one with the same tag. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  /** React's side of the view, which gets its events. */
  instance: object;
  children: View[];
}

type EventHandler = (instance: object, event: string, data: object) => void;

export const WIDTH = 390;
const HEIGHT = 844;
const frame = [0, 0, WIDTH, HEIGHT] as const;

const roots = new Map<number, View[]>();
let handle: EventHandler = nothing;

export const allViews = () => [...roots.values()].flat();

/** Sends an event such as "topClick" to a view. */
export const sendEvent = (view: View, event: string, data: object = {}) =>
  guard(() => handle(view.instance, event, { target: view.tag, ...data }));

/** Android's back button first closes a modal. Returns whether there was one. */
export const closeModal = () => {
  const modal = modals().findLast(({ props }) => props.visible);
  if (modal) sendEvent(modal, 'topRequestClose');
  return Boolean(modal);
};

/** Calls the function with each view and its parents, the nearest first. */
export const walk = (views: View[], visit: (view: View, parents: View[]) => void, parents: View[] = []) => {
  for (const view of views) {
    visit(view, parents);
    walk(view.children, visit, [view, ...parents]);
  }
};

const modals = () => {
  const found: View[] = [];
  walk(allViews(), view => view.name.endsWith('ModalHostView') && found.push(view));
  return found;
};

/** The views that can be seen and used: those of the latest modal, or all if there is none. */
export const topViews = () => modals().findLast(({ props }) => props.visible)?.children ?? allViews();

const ROW = 60;

const isList = (view?: View) => Boolean(view?.name.endsWith('ScrollView'));

/**
 * There is no real layout: a screen or a list fills the phone, everything else is as high as a row, and the rows of a
 * list follow each other.
 */
const layoutOf = (view: View, [parent, grandparent]: View[]) => {
  const { name, props, children } = view;
  if (isList(parent)) return { y: 0, height: children.length * ROW };
  if (isList(grandparent)) return { y: parent!.children.indexOf(view) * ROW, height: ROW };
  const isLarge = /ScrollView|RCTView|Screen/.test(name) && (props.flex || props.flexGrow);
  return { y: 0, height: isLarge ? HEIGHT - 144 : ROW };
};

/** The layouts that the app knows, by the tags of their views. */
const laidOut = new Map<number, string>();
const layOut = () =>
  walk(allViews(), (view, parents) => {
    if (!view.props.onLayout) return;
    const layout = { x: 0, width: WIDTH, ...layoutOf(view, parents) };
    const known = JSON.stringify(layout);
    if (laidOut.get(view.tag) === known) return;
    laidOut.set(view.tag, known);
    sendEvent(view, 'topLayout', { layout });
  });

/** iOS tells when a modal has gone; until then, React Native keeps its content. */
const dismissModals = () => {
  if (machine.system === 'android') return;
  for (const modal of modals()) if (!modal.props.visible) sendEvent(modal, 'topDismiss');
};

const renderListeners = [layOut, dismissModals];
/** Calls the function each time the app has changed its views. */
export const onRender = (listener: () => void) => void renderListeners.push(listener);

/** On a phone, a view is an empty object for scripts, such as for those that compare or copy everything. */
const create = (view: View) => {
  const hidden = Object.entries(view).map(([name, value]) => [name, { value }]);
  return Object.defineProperties({}, Object.fromEntries(hidden)) as View;
};
const change = ({ tag, name, props, instance, children }: View, changes: Partial<View>) =>
  create({ tag, name, props, instance, children, ...changes });

type Measured = (x: number, y: number, width: number, height: number, pageX?: number, pageY?: number) => void;
const measure = (_view: View, done: Measured) => done(0, 0, WIDTH, 40, 0, 0);
const measureLayout = (_view: View, _parent: View, _fail: () => void, done: Measured) =>
  done(0, 0, WIDTH, 40);

const manager = {
  createNode: (tag: number, name: string, _root: number, props: Props | null, instance: object) =>
    create({ tag, name, props: props ?? {}, instance, children: [] }),
  cloneNode: (view: View) => change(view, {}),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => change(view, { children: [...children] }),
  cloneNodeWithNewProps: (view: View, props: Props) => change(view, { props: { ...view.props, ...props } }),
  /** The children are left out if there are none. */
  cloneNodeWithNewChildrenAndProps: (view: View, ...given: [View[], Props] | [Props]) => {
    const [children, props] = given.length === 2 ? given : [[], given[0]];
    return change(view, { children: [...children], props: { ...view.props, ...props } });
  },
  appendChild: (parent: View, child: View) => {
    parent.children.push(child);
    return parent;
  },
  createChildSet: (): View[] => [],
  appendChildToSet: (views: View[], child: View) => void views.push(child),
  completeRoot: (root: number, views: View[]) => {
    roots.set(root, views);
    for (const listener of renderListeners) machine.wait(0, listener);
  },
  registerEventHandler: (handler: EventHandler) => void (handle = handler),
  measure,
  measureInWindow: measure,
  measureLayout,
  getBoundingClientRect: () => frame,
  configureNextLayoutAnimation: (_animation: object, done?: () => void) => done?.(),
  findShadowNodeByTag_DEPRECATED: nothing,
  findNodeAtPoint: nothing,
  compareDocumentPosition: () => 0,
  sendAccessibilityEvent: nothing,
  setNativeProps: nothing,
  dispatchCommand: nothing,
  setIsJSResponder: nothing,
  unstable_DefaultEventPriority: 16,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 4,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 16,
};

Object.assign(globalThis, {
  nativeFabricUIManager: manager,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
});

export const viewModules = {
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    getBoundingClientRect: () => frame,
    measure,
    measureInWindow: measure,
    measureLayout,
    isConnected: () => true,
    getParentNode: () => null,
    getChildNodes: () => [],
    getTextContent: () => '',
    compareDocumentPosition: () => 0,
    getOffset: () => [null, 0, 0],
    getScrollPosition: () => [0, 0],
    getScrollSize: () => [WIDTH, HEIGHT],
    getInnerSize: () => [WIDTH, HEIGHT],
    getBorderWidth: () => [0, 0, 0, 0],
    getTagName: () => 'RN:View',
    setNativeProps: nothing,
  },
};
