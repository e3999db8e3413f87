import { type Box, layOut, phone, textOf, type View } from './phoneLayout';
import { insets } from './renderApp';

/**
 * Finds what a finger can't reach on an Android phone: buttons behind the phone's own three, and lists outside the
 * bounds of a view around them. Such lists are visible and can be tapped, but don't scroll.
 *
 *     expect(await outOfReach(app.UNSAFE_root)).toEqual([]);
 */
export async function outOfReach(root: View): Promise<string[]> {
  const boxes = await layOut(root);
  const shown = boxes.filter(({ x, y, width }) => x < phone.width && x + width > 0 && y < phone.height);
  return shown
    .filter((box) => (box.view.type === 'RCTScrollView' ? isOutside(box) : isPressable(box) && isCovered(box)))
    .map(({ view }) => textOf(view) || view.props.accessibilityLabel || view.type);
}

const isPressable = ({ view: { props } }: Box) => Boolean(props.onClick ?? props.onResponderRelease);

/** Whether less than 44 points of a button are free, which a finger needs. In a scrolling page it can be pulled up. */
function isCovered(box: Box) {
  if (viewsAround(box).some(isScroller)) return false;
  const free = phone.height - insets.bottom - box.y;
  return free < Math.min(box.height, 44);
}

function isOutside(list: Box) {
  const middle = list.y + list.height / 2;
  const views = viewsAround(list);
  const scroller = views.findIndex(isScroller);
  return views
    .slice(0, scroller < 0 ? undefined : scroller)
    .some(({ x, y, width, height }) => list.x < x || list.x >= x + width || middle < y || middle >= y + height);
}

const isScroller = ({ view }: Box) => view.type === 'RCTScrollView';
const viewsAround = ({ around }: Box): Box[] => (around ? [around, ...viewsAround(around)] : []);
