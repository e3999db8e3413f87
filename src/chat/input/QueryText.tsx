import { Text, type TextProps } from '@/ui/Text';
import type { ExampleQuery } from '../engine/chatAPI';

/** A ready-made question. Of a pair, the second part is bold. */
export function QueryText({ query, ...props }: TextProps & { query: ExampleQuery }) {
  if (typeof query === 'string') return <Text {...props}>{query}</Text>;
  return (
    <Text {...props}>
      {query[0]} <Text style={{ fontWeight: '600' }}>{query[1]}</Text>
    </Text>
  );
}
