/** What a plain view has as long as nothing is asked of it for which a phone needs a view of its own. */
const PLAIN = {
  accessibilityElementsHidden: false,
  accessibilityViewIsModal: false,
  accessible: false,
  collapsable: true,
  cursor: 'auto',
  display: 'flex',
  elevation: 0,
  filter: undefined,
  importantForAccessibility: 'auto',
  isolation: 'auto',
  mixBlendMode: 'normal',
  nativeID: '',
  opacity: 1,
  overflow: 'visible',
  pointerEvents: 'auto',
  removeClippedSubviews: false,
  shadowColor: undefined,
  transform: undefined,
  zIndex: undefined,
};
const TOUCH = /^on(Click|Pointer|Touch|Responder|ShouldBlock|(Move|Start)Should)/;

const needsOwn = ([name, value]) =>
  TOUCH.test(name) ? value : name in PLAIN && value !== PLAIN[name] && value !== 'box-none';

/** Whether the phone makes a view that holds all below it. React Native decides so in `ViewShadowNode.cpp`. */
const holds = ({ viewName, props }) => viewName !== 'RCTView' || Object.entries(props).some(needsOwn);

/** The phone's own views by their tags, each with the one that it lies in. The plain ones between don't exist there. */
export function findHolders(views, holder, found = new Map()) {
  for (const view of views) {
    const isHolder = holds(view);
    if (isHolder) found.set(view.tag, { view, holder });
    findHolders(view.children, isHolder ? view.tag : holder, found);
  }
  return found;
}
