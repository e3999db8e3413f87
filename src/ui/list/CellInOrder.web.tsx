import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { index: number; ref: RefObject<(View & HTMLElement) | null> };

/**
 * The list hands its cells on to other items, so they stand in the page in any order. This has the keyboard and screen
 * readers go through them by their items' order, in the browsers that can.
 */
export function CellInOrder({ index, ...props }: Props) {
  const { ref } = props;
  useLayoutEffect(() => {
    ref.current?.style.setProperty('reading-order', String(index));
    ref.current?.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [ref, index]);
  return <View {...props} />;
}
