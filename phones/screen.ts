import { isDialog, type View } from './views';

const plain = (text: string) => text.replace(/\s+/g, ' ').trim();

/** All text within a view. */
function textOf(view: View): string {
  if (view.name === 'RCTRawText') return String(view.props.text ?? '');
  return view.children.map(textOf).join('');
}

const isHidden = ({ props }: View) =>
  props.display === 'none' || props.accessibilityElementsHidden === true || props.activityState === 0;

/** In a stack only the screen on top can be reached. */
function childrenInReach(view: View): View[] {
  if (view.name !== 'RNSScreenStack') return view.children;
  return view.children.filter(({ name }) => /^RNS(Modal)?Screen$/.test(name)).slice(-1);
}

function* viewsInReach(views: View[]): Generator<View> {
  for (const view of views) {
    if (isHidden(view)) continue;
    yield view;
    yield* viewsInReach(childrenInReach(view));
  }
}

const isWindow = (view: View) => isDialog(view) || view.props.accessibilityViewIsModal === true;

export const findDialog = (roots: View[]): View | undefined => [...viewsInReach(roots)].findLast(isDialog);

export interface Seen {
  view: View;
  /** How a screen reader calls it. */
  name: string;
  role?: string;
  isDisabled: boolean;
}

/** What stands on the screen, from the back to the front: texts, and whatever has a name or a role. */
export function look(roots: View[]): Seen[] {
  const seen: Seen[] = [];
  const all = [...viewsInReach(roots)];
  // Nothing behind an open window can be reached.
  const window = all.findLast(isWindow);
  for (const view of window ? viewsInReach([window]) : all) {
    const { accessibilityLabel: label, accessibilityRole, role = accessibilityRole, value, placeholder } = view.props;
    const isText = view.name === 'RCTText';
    if (!isText && !label && !role && !value && !placeholder) continue;
    const name = plain(String(label ?? (value || placeholder || textOf(view))));
    const { disabled } = (view.props.accessibilityState ?? {}) as { disabled?: boolean };
    seen.push({ view, name, role: typeof role === 'string' ? role : undefined, isDisabled: disabled === true });
  }
  return seen;
}
