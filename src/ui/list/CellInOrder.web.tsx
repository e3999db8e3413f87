import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { index: number; ref: RefObject<(View & HTMLElement) | null> };

/**
 * The list reuses its cells for other items, so they stand in the page in any order. This makes the keyboard and
 * screen readers follow the order of the items, in browsers that know `reading-flow`.
 */
export function CellInOrder({ index, ...props }: Props) {
  const { ref } = props;
  useLayoutEffect(() => {
    ref.current?.style.setProperty('reading-order', String(index));
    ref.current?.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [ref, index]);
  return <View {...props} />;
}
