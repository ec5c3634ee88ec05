import { type Realm, toRealm } from './realm';

/** One native view as the app has drawn it. */
export interface View {
  readonly tag: number;
  readonly name: string;
  readonly props: Record<string, unknown>;
  readonly children: View[];
  /** What the framework wants back with each event. */
  readonly handle: unknown;
}

export const screenSize = { width: 390, height: 844 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };

/** The animations' engine gets objects with this key as they are. It would copy any other. */
const handedAsItIs = { REANIMATED_MAGIC_KEY: true };

type Dispatch = (handle: unknown, event: string, payload: unknown) => void;

/** Lies over the whole app, in a window of its own. */
export const isDialog = ({ name }: View): boolean => name.endsWith('ModalHostView');

/** The event that a view of each kind sends by itself once it is on the screen. */
const greetings: Record<string, [event: string, payload: object]> = {
  RNCSafeAreaProvider: ['topInsetsChange', { insets, frame: { x: 0, y: 0, ...screenSize } }],
  ModalHostView: ['topShow', {}],
};

const openModals = (views: View[]): View[] =>
  views.flatMap((view) => [
    ...((isDialog(view) && view.props.visible) || view.name === 'RNSModalScreen' ? [view] : []),
    ...openModals(view.children),
  ]);

const sizeOf = ({ props: { width, height } }: View) => ({
  width: typeof width === 'number' ? width : screenSize.width,
  height: typeof height === 'number' ? height : 100,
});

/** The phone's views: takes what the framework draws, and sends it what a finger does. */
export class Views {
  roots: View[] = [];
  /** Functions that measure views. The framework looks for them in `nativeFabricUIManager` and in `NativeDOMCxx`. */
  readonly measures: Record<string, unknown>;
  /** Whether the keyboard is open: a text was typed into a field that still has the focus. */
  hasKeyboard = false;
  #pressedAt = 0;
  #typed = 0;
  #greeted = new Set<number>();
  #dispatch: Dispatch = () => {};
  #realm: Realm;
  #later: (run: () => void) => void;

  /** `onCrowd` hears of each dialog that opens over another one, or over a modal screen. */
  constructor(realm: Realm, later: (run: () => void) => void, onCrowd: () => void) {
    this.#realm = realm;
    this.#later = later;
    const frameOf = (view: View) => ({ x: 0, y: 0, ...sizeOf(view) });
    const measure = (view: View, done: (...sizes: number[]) => void) => {
      const { width, height } = sizeOf(view);
      done(0, 0, width, height, 0, 0);
    };
    this.measures = {
      measure,
      measureInWindow: (view: View, done: (...sizes: number[]) => void) => done(...Object.values(frameOf(view))),
      measureLayout: (view: View, _other: View, _onFail: () => void, done: (...sizes: number[]) => void) =>
        done(...Object.values(frameOf(view))),
    };
    realm.nativeFabricUIManager = {
      ...this.measures,
      createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View => ({
        ...{ tag, name, handle, ...handedAsItIs },
        props: { ...props },
        children: [],
      }),
      cloneNode: (view: View) => ({ ...view, children: [...view.children] }),
      cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
      cloneNodeWithNewProps: (view: View, props: object) => ({
        ...view,
        props: { ...view.props, ...props },
        children: [...view.children],
      }),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({
        ...view,
        props: { ...view.props, ...props },
        children: [],
      }),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => {
        parent.children.push(child);
        return parent;
      },
      appendChildToSet: (set: View[], child: View) => set.push(child),
      completeRoot: (_root: number, set: View[]) => {
        this.roots = set;
        const modals = openModals(set);
        if (modals.length > 1 && modals.some(isDialog)) onCrowd();
        for (const view of set) this.#greet(view);
      },
      registerEventHandler: (dispatch: Dispatch) => {
        this.#dispatch = dispatch;
      },
      sendAccessibilityEvent() {},
      setNativeProps() {},
      dispatchCommand: (_view: View, command: string) => {
        if (command === 'blur') this.hasKeyboard = false;
      },
      setIsJSResponder() {},
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 2,
    };
  }

  send(view: View, event: string, payload: object = {}): void {
    this.#dispatch(view.handle, event, toRealm(this.#realm, { target: view.tag, ...payload }));
  }

  #greet(view: View): void {
    // On an iPhone the framework goes on drawing a dialog that closes, until it hears this event.
    if (isDialog(view) && view.props.visible === false) this.#later(() => this.send(view, 'topDismiss'));
    if (!this.#greeted.has(view.tag)) {
      this.#greeted.add(view.tag);
      const greeting = greetings[view.name];
      if (greeting) this.#later(() => this.send(view, ...greeting));
      if (view.props.onLayout) {
        this.#later(() => this.send(view, 'topLayout', { layout: { x: 0, y: 0, ...sizeOf(view) } }));
      }
    }
    for (const child of view.children) this.#greet(child);
  }

  /** What is typed into an entry takes the place of what stood there. */
  type(view: View, text: string, isLeft: boolean): void {
    this.send(view, 'topFocus');
    this.send(view, 'topChange', { text, eventCount: ++this.#typed });
    this.hasKeyboard = !isLeft;
    if (!isLeft) return;
    this.send(view, 'topEndEditing', { text });
    this.send(view, 'topBlur');
  }

  /** A finger on the view and off again. */
  touch(view: View): void {
    // Never where the last touch was: soon after that, it would count as the second press of a double tap.
    this.#pressedAt = (this.#pressedAt + 50) % screenSize.height;
    const place = { pageX: 20, pageY: this.#pressedAt, locationX: 5, locationY: 5 };
    const touch = { identifier: 0, target: view.tag, ...place };
    const send = (event: string, touches: object[]) => {
      const changed = { ...touch, timestamp: performance.now() };
      this.send(view, event, { ...changed, changedTouches: [changed], touches, targetTouches: touches });
    };
    send('topTouchStart', [{ ...touch, timestamp: performance.now() }]);
    send('topTouchEnd', []);
  }
}
