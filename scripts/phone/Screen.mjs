import { findHolders } from './findHolders.mjs';

/** All lists and pages are as large as the screen, all else is one row: lists need to know that rows are lower. */
const measure = ({ viewName = '' } = {}) => [0, 0, 390, viewName.includes('Scroll') ? 844 : 60];

/** Views never change: React Native makes new ones, and hands over the whole tree each time. */
class View {
  REANIMATED_MAGIC_KEY = true; // by which the animation library knows what is the phone's
  constructor(tag, viewName, props, handle, children = []) {
    Object.assign(this, { tag, viewName, props, handle, children });
  }
  copy = (changes = {}, children = this.children) => {
    const props = Object.entries({ ...this.props, ...changes }).filter(([, value]) => value !== null);
    return new View(this.tag, this.viewName, Object.fromEntries(props), this.handle, [...children]);
  };
}

/** Views with all that is in them. */
const all = (views) => views.flatMap((view) => [view, ...all(view.children)]);

/** What is on the phone's screen, and what a finger does there. */
export class Screen {
  _views = [];
  _measured = new Set();
  _held = new Map();
  /** What was taken off the screen and put back since this was last emptied. */
  moved = [];

  constructor(clock) {
    this._clock = clock;
  }

  /** A script that begins anew counts its views from the first one again. */
  clear() {
    this._measured.clear();
    this._held.clear();
  }

  /** By which React Native draws. */
  renderer = {
    createNode: (tag, viewName, _surface, props, handle) => new View(tag, viewName, { ...props }, handle),
    cloneNode: (view) => view.copy(),
    cloneNodeWithNewChildren: (view, children) => view.copy({}, children ?? []),
    cloneNodeWithNewProps: (view, changes) => view.copy(changes),
    cloneNodeWithNewChildrenAndProps: (view, ...changes) => view.copy(changes.pop(), changes.pop() ?? []),
    appendChild: (view, child) => void view.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (_surface, set) => {
      this._views = set;
      this._noticeMoves();
      this._clock.after(1, this._tellSizes);
    },
    registerEventHandler: (handler) => {
      this._dispatch = handler;
    },
    measure: (view, tell) => tell(...measure(view), 0, 0),
    measureInWindow: (view, tell) => tell(...measure(view)),
    measureLayout: (view, _above, _fail, tell) => tell(...measure(view)),
    getBoundingClientRect: measure,
  };

  /** A view that gets into another one is gone for a moment: a video turns black, and an input loses the keyboard. */
  _noticeMoves() {
    const held = findHolders(this._views);
    for (const [tag, { view, holder }] of held)
      if (this._held.has(tag) && this._held.get(tag).holder !== holder) this.moved.push(view);
    this._held = held;
  }

  _tellSizes = () => {
    for (const view of all(this._views).filter(({ tag, props }) => props.onLayout && !this._measured.has(tag))) {
      this._measured.add(view.tag);
      const [x, y, width, height] = measure(view);
      this.tell(view, 'topLayout', { layout: { x, y, width, height } });
    }
  };

  /** Tells React Native what has happened to a view. */
  tell(view, event, data, delay = 0) {
    this._clock.after(delay, () => this._dispatch(view.handle, event, { target: view.tag, ...data }));
  }

  /** All that the user can see: no hidden view, and no page below another. */
  views = (views = this._views) =>
    views
      .filter(({ props }) => !props.accessibilityElementsHidden && props.display !== 'none')
      .flatMap((view) => [view, ...this.views(view.children.slice(view.viewName === 'RNSScreenStack' ? -1 : 0))]);

  /** What can be read or is read aloud. */
  texts = (views) => this.views(views).flatMap(({ props }) => props.text ?? props.accessibilityLabel ?? []);

  /** Phones draw a text only within a `Text`; browsers draw it anywhere. */
  lostTexts = () =>
    all(this._views)
      .filter(({ viewName }) => !/Text/.test(viewName))
      .flatMap(({ children }) => children.filter(({ viewName }) => viewName === 'RCTRawText'))
      .map(({ props }) => props.text);

  /** Touches what has this text or spoken name; the last one, which lies on top. */
  press = (name) => this._clock.after(0, () => this._press(name));

  _press(name) {
    const view = this.views().findLast(
      ({ props, children }) => props.accessibilityLabel === name || children.some(({ props }) => props.text === name),
    );
    if (!view) throw new Error(`Nothing to press says "${name}"`);
    this._touch(view);
  }

  /** Chooses every tab that is in sight, one after the other. */
  turnTabs = () =>
    this.views()
      .filter(({ props }) => props.accessibilityRole === 'tab')
      .forEach((tab, index) => void this._clock.after(100 * index, () => this._touch(tab)));

  _touch(view) {
    const touch = { identifier: 1, target: view.tag, pageX: 5, pageY: 5, timestamp: this._clock.now };
    const touches = { ...touch, changedTouches: [touch] };
    this.tell(view, 'topTouchStart', { ...touches, touches: [touch] });
    this.tell(view, 'topTouchEnd', { ...touches, touches: [] }, 60);
  }

  /** Writes into the input with this spoken name. */
  write(name, text) {
    const input = this.views().findLast(({ props }) => props.accessibilityLabel === name);
    this.tell(input, 'topChange', { text, eventCount: 1 });
  }

  /** Moves every list to its end. */
  scroll() {
    for (const list of this.views().filter(
      ({ viewName, props }) => viewName === 'RCTScrollView' && !props.horizontal,
    )) {
      const [x, , width, height] = measure(list);
      const sizes = { contentSize: { width, height: 9999 }, layoutMeasurement: { width, height } };
      this.tell(list, 'topScroll', { contentOffset: { x, y: 9999 - height }, ...sizes });
    }
  }
}
