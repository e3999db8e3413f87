import type { RenderResult } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import * as yoga from 'yoga-layout/load';
import { insets } from './renderApp';

export type View = RenderResult['root'];
/** A view and its place in the window. */
export type Box = { view: View; around?: Box; x: number; y: number; width: number; height: number };

type Style = Record<string, unknown>;
type Laid = { view: View; style: Style; node: yoga.Node; inside: Laid[] };

export const phone = Dimensions.get('window');
const loading = yoga.loadYoga();

/**
 * Computes where a phone would put all views that a test renders, with React Native's own layout engine. Only the
 * widths of texts are estimated.
 */
export async function layOut(root: View): Promise<Box[]> {
  const { Config, Node } = await loading;
  const config = Config.create();
  config.setErrata(yoga.Errata.All); // as React Native sets it

  function build(view: View, more?: Style): Laid {
    const style: Style = { ...defaults[view.type], ...StyleSheet.flatten(view.props.style), ...more };
    const node = Node.create(config);
    dress(node, style);
    if (view.type === 'RNCSafeAreaView' && view.props.edges?.bottom !== 'off') {
      node.setPadding(yoga.Edge.Bottom, insets.bottom);
    }
    if (view.type === 'Text') measure(node, style, textOf(view));
    const inside = partsOf(view).map((part, i, { length }) =>
      build(part, view.type === 'RCTScrollView' && i === length - 1 ? contentStyle(view) : undefined),
    );
    for (const [i, part] of inside.entries()) node.insertChild(part.node, i);
    return { view, style, node, inside };
  }

  const boxes: Box[] = [];
  function place({ view, style, node, inside }: Laid, around?: Box) {
    if (style.display === 'none') return;
    const { left, top, width, height } = node.getComputedLayout();
    const { translateX = 0, translateY = 0 } = Object.assign({}, ...((style.transform as object[]) ?? []));
    const x = (around?.x ?? 0) + left + translateX;
    const y = (around?.y ?? 0) + top + translateY;
    const box = { view, around, x, y, width, height };
    boxes.push(box);
    for (const part of inside) place(part, box);
  }

  const page = build(hostsIn(root)[0], { ...phone });
  page.node.calculateLayout(phone.width, phone.height);
  place(page);
  page.node.freeRecursive();
  return boxes;
}

const defaults: Record<string, Style> = {
  RCTScrollView: { flexGrow: 1, flexShrink: 1, overflow: 'scroll' },
  Modal: { position: 'absolute', ...phone },
};
const contentStyle = ({ props }: View): Style => ({
  flexDirection: props.horizontal ? 'row' : 'column',
  ...StyleSheet.flatten(props.contentContainerStyle),
});

/** The views directly inside one. */
function partsOf(view: View): View[] {
  if (/^Text|Svg/.test(view.type)) return [];
  return hostsIn(view).slice(view.type === 'RNSScreenStack' ? -1 : 0); // only the screen in front
}
const hostsIn = (view: View): View[] =>
  view.children.flatMap((child: View | string) => {
    if (typeof child === 'string') return [];
    return typeof child.type === 'string' ? [child] : hostsIn(child);
  });
export const textOf = (view: View): string =>
  view.children.map((child: View | string) => (typeof child === 'string' ? child : textOf(child))).join('');

function measure(
  node: yoga.Node,
  { fontSize = 14, lineHeight }: { fontSize?: number; lineHeight?: number },
  text: string,
) {
  const length = Math.max(1, text.length * fontSize * 0.55);
  node.setMeasureFunc((room) => {
    const width = Math.min(length, room || length);
    return { width, height: Math.ceil(length / width) * (lineHeight ?? fontSize * 1.2) };
  });
}

/** Passes a style's sizes and positions on to the layout engine. */
function dress(node: yoga.Node, style: Style) {
  const engine = node as unknown as Record<string, (...values: unknown[]) => void>;
  for (const [name, value] of Object.entries(style)) {
    const [, kind, edge] = /^(margin|padding|border)([A-Z][a-z]+)??(?:Width)?$/.exec(name) ?? [];
    if (name in choices) {
      const [method, options] = choices[name];
      engine[method](options[capital(String(value))]);
    } else if (!/^(-?[\d.]+%?|auto)$/.test(String(value))) continue;
    else if (kind) engine[`set${capital(kind)}`](edgeOf(edge ?? 'all'), value);
    else if (/^(top|bottom|left|right)$/.test(name)) engine.setPosition(edgeOf(name), value);
    else if (/gap$/i.test(name)) engine.setGap(gutters[name], value);
    else if (/^(flex|aspectRatio|(min|max)?(width|height)$)/i.test(name)) engine[`set${capital(name)}`](value);
  }
}

const capital = (words: string) => words.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());
const edgeOf = (name: string) => yoga.Edge[capital(name) as keyof typeof yoga.Edge];
const gutters: Style = { gap: yoga.Gutter.All, rowGap: yoga.Gutter.Row, columnGap: yoga.Gutter.Column };
/** Styles whose value is a word: the engine's method for each, and its constants. */
const choices: Record<string, [string, Record<string, unknown>]> = {
  alignContent: ['setAlignContent', yoga.Align],
  alignItems: ['setAlignItems', yoga.Align],
  alignSelf: ['setAlignSelf', yoga.Align],
  display: ['setDisplay', yoga.Display],
  flexDirection: ['setFlexDirection', yoga.FlexDirection],
  flexWrap: ['setFlexWrap', yoga.Wrap],
  justifyContent: ['setJustifyContent', yoga.Justify],
  overflow: ['setOverflow', yoga.Overflow],
  position: ['setPositionType', yoga.PositionType],
};
