/** React's own record of an element. */
export type Fiber = {
  memoizedProps?: Record<string, unknown>;
  return?: Fiber;
  child?: Fiber;
  sibling?: Fiber;
};

export type View = { name: string; props: Record<string, unknown>; fiber: Fiber; children: View[] };

type SendEvent = (fiber: Fiber, type: string, content: object) => void;

const IDLE = 32;
const PRESSED = 2;

const copy = (view: View, children: View[] = [], props?: object): View => ({
  ...view,
  props: { ...view.props, ...props },
  children: [...children],
});

/** What the phone would draw, kept as a tree of views. */
export class Drawing {
  #roots: View[] = [];
  #priority = IDLE;
  #sendEvent?: SendEvent;

  /** React draws through it. */
  readonly manager = {
    createNode: (_tag: number, name: string, _root: number, props: object | null, fiber: Fiber): View => ({
      name,
      props: { ...props },
      fiber,
      children: [],
    }),
    cloneNode: (view: View) => copy(view, view.children),
    cloneNodeWithNewChildren: (view: View, children?: View[]) => copy(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => copy(view, view.children, props),
    /** The new children may be left out. */
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: [View[], object] | [object]) =>
      copy(view, given.length === 2 ? given[0] : [], given.at(-1)),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_root: number, views: View[]) => {
      this.#roots = views;
    },
    registerEventHandler: (sendEvent: SendEvent) => {
      this.#sendEvent = sendEvent;
    },
    measure: () => {},
    measureInWindow: () => {},
    configureNextLayoutAnimation: () => {},
    dispatchCommand: () => {},
    sendAccessibilityEvent: () => {},
    setNativeProps: () => {},
    unstable_DefaultEventPriority: IDLE,
    unstable_DiscreteEventPriority: PRESSED,
    unstable_getCurrentEventPriority: () => this.#priority,
  };

  /** Every view with those around it, the nearest first. */
  *views(views = this.#roots, around: View[] = []): Generator<View[]> {
    for (const view of views) {
      const path = [view, ...around];
      yield path;
      yield* this.views(view.children, path);
    }
  }

  textOf(view: View): string {
    return view.name === "RCTRawText"
      ? String(view.props.text)
      : view.children.map((child) => this.textOf(child)).join("");
  }

  /** Presses what carries this text or name. False while it isn't there. */
  press(label: string) {
    for (const path of this.views()) {
      const [view] = path;
      const isIt = view.props.accessibilityLabel === label || (view.name === "RCTText" && this.textOf(view) === label);
      const pressed = isIt && path.find(({ fiber }) => fiber.memoizedProps?.onClick);
      if (!pressed) continue;
      this.#tell(pressed, "topClick", {});
      return true;
    }
    return false;
  }

  type(label: string, text: string) {
    for (const [view] of this.views()) {
      if (view.name.includes("TextInput") && view.props.accessibilityLabel === label) {
        this.#tell(view, "topChange", { text, eventCount: 1 });
      }
    }
  }

  #tell(view: View, type: string, content: object) {
    this.#priority = PRESSED;
    this.#sendEvent?.(view.fiber, type, content);
    this.#priority = IDLE;
  }
}
