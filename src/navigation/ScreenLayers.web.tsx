import { type CSSProperties, type ReactElement, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { StackOptions } from './stacks';
import { useStartIsOver } from './useStartIsOver';

type Layer = { key: string; screen: ReactElement; options: StackOptions };

/**
 * A stack's screens, one above the other. Covered screens stay in the page, to keep their scroll position, but can't
 * be seen, touched or read by screen readers, except below a transparent screen. A new screen moves in, a closed one
 * moves out.
 */
export function ScreenLayers({ layers }: { layers: Layer[] }) {
  const top = layers[layers.length - 1];
  const [first] = useState(top.key);
  const [before, setBefore] = useState(layers);
  const [closed, setClosed] = useState<Layer & { replaced: boolean }>();
  const startIsOver = useStartIsOver();

  const last = before[before.length - 1];
  if (last.screen !== top.screen) {
    setBefore(layers);
    if (!has(layers, last)) setClosed({ ...last, replaced: !has(before, top) });
  }

  // what lies under the app's first screen renders later, when the first one can be used
  const open = startIsOver || top.key !== first ? layers : [top];
  const drawn = !closed ? open : closed.replaced ? [...open.slice(0, -1), closed, top] : [...open, closed];
  const lowestShown = layers.findLastIndex(({ options }) => options.presentation !== 'transparentModal');
  return (
    <>
      {drawn.map((layer) => (
        <MovingLayer
          key={layer.key}
          options={layer.options}
          still={layer.key === first || (layer === closed && closed.replaced)}
          hidden={layer !== closed && layers.indexOf(layer) < lowestShown}
          onClosed={layer === closed ? () => setClosed((now) => (now === closed ? undefined : now)) : undefined}
        >
          {layer.screen}
        </MovingLayer>
      ))}
      <PressGuard front={top.key} />
    </>
  );
}

const has = (layers: Layer[], { key }: Layer) => layers.some((layer) => layer.key === key);

interface MovingLayerProps {
  options: StackOptions;
  /** It moves neither in nor out. */
  still: boolean;
  hidden: boolean;
  /** Given when the screen has been closed. Called when it has moved out. */
  onClosed?: () => void;
  children: ReactElement;
}

function MovingLayer({ options, still, hidden, onClosed, children }: MovingLayerProps) {
  const layer = useRef<HTMLDivElement>(null);
  const closing = Boolean(onClosed);

  const move = useEffectEvent(() => {
    if (still && !closing) return;
    const away = still ? {} : offStage(options);
    const isSudden = away === undefined || matchMedia('(prefers-reduced-motion: reduce)').matches;
    const movement = layer.current!.animate(closing ? [{}, away ?? {}] : [away ?? {}, {}], {
      duration: isSudden ? 0 : movementMs,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
      fill: closing ? 'forwards' : 'none',
    });
    movement.onfinish = () => onClosed?.();
  });
  useLayoutEffect(() => move(), [closing]);

  /**
   * The element that had the keyboard's focus when the next screen opened. It gets the focus back when that screen
   * closes.
   */
  const leftAt = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const at = document.activeElement as HTMLElement;
    if (!hidden) leftAt.current?.focus({ preventScroll: true });
    else leftAt.current = layer.current!.contains(at) && !at.matches('input, textarea') ? at : null;
  }, [hidden]);

  const background = options.presentation === 'transparentModal' ? undefined : 'white';
  return (
    <div ref={layer} inert={closing} style={{ ...filling, background, ...(hidden && hiddenOnceCovered) }}>
      {children}
    </div>
  );
}

/**
 * Catches the second press of a double one: it was meant for the last screen, not for the one that has taken its
 * place.
 */
function PressGuard({ front }: { front: string }) {
  const guard = useRef<HTMLDivElement>(null);
  const before = useRef(front); // the first screen can be used at once
  useLayoutEffect(() => {
    if (front === before.current) return;
    before.current = front;
    const up = { visibility: 'visible' };
    guard.current!.animate([up, up], 350); // as long as phones ignore presses
  }, [front]);
  return <div ref={guard} style={{ ...filling, visibility: 'hidden' }} />;
}

const movementMs = 250;

/** Where a screen comes from when it opens, and goes to when it closes. */
function offStage({ animation, presentation }: StackOptions): Keyframe | undefined {
  if (animation === 'none') return undefined;
  if (animation === 'fade' || presentation === 'transparentModal') return { opacity: 0 };
  if (animation === 'fade_from_bottom') return { opacity: 0, transform: 'translateY(10%)' };
  if (animation === 'slide_from_bottom' || presentation) return { transform: 'translateY(100%)' };
  return { transform: 'translateX(100%)' };
}

/** Touch areas can reach beyond the edge, which must not make the page wider: hence `clip`. */
const filling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  overflow: 'clip',
};

/** Keeps a covered screen visible until the screen above it has moved in. */
const hiddenOnceCovered: CSSProperties = { visibility: 'hidden', transition: `visibility 0s ${movementMs}ms` };
