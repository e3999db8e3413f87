import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LoadPage, usePagedList } from '@/api/usePagedList';
import { sleep } from '@/general/retries';
import { settings } from '@/settings';
import { PagedList } from '../PagedList';
import { RetryableImage } from '../RetryableImage';
import { Body, SmallBody } from '../Text';
import { JitterTouchableOpacity } from '../Touchable';
import { shown } from './shown';

const keyOf = (garment: number) => garment;
const kinds = ['coat.trench', 'dress.wrap', 'blazer.single', 'skirt.pencil', 'jeans.straight'];
const colors = ['cobalt', 'cherry_red', 'pine_green', 'black', 'white', 'ruby', 'violet'];
const all = Array.from({ length: 1000 }, (_, n) => n + 1);

export const listGallery = [
  shown('PagedList', {
    'two columns, page by page': <Pages count={60} />,
    '1,000 garments': <List items={all} />,
    sideways: (
      <PagedList
        horizontal
        items={all}
        keyOf={keyOf}
        inset={16}
        gap={15}
        snapToInterval={175}
        renderItem={(garment) => <Garment garment={garment} width={160} />}
      />
    ),
    empty: <List items={[]} />,
    'the first page failed': <Pages count={0} fails />,
  }),
];

type ListProps = Partial<Parameters<typeof PagedList<number>>[0]>;

function List(props: ListProps) {
  return (
    <Frame>
      <PagedList
        items={[]}
        keyOf={keyOf}
        columns={2}
        inset={16}
        gap={14}
        rowGap={24}
        renderItem={(garment) => <Garment garment={garment} />}
        {...props}
      />
    </Frame>
  );
}

function Pages({ count, fails = false }: { count: number; fails?: boolean }) {
  const load: LoadPage<number> = useCallback(
    async (offset) => {
      await sleep(500);
      return fails ? null : { items: all.slice(offset, Math.min(offset + 20, count)), totalCount: count };
    },
    [count, fails],
  );
  return <List {...usePagedList(load)} header={<Body style={styles.header}>{`${count} items`}</Body>} />;
}

function Garment({ garment, width }: { garment: number; width?: number }) {
  const [isLiked, setIsLiked] = useState(false);
  return (
    <JitterTouchableOpacity onPress={() => setIsLiked(!isLiked)} style={{ width }}>
      <RetryableImage
        source={{
          uri: `${settings.staticMediaUrl}/drawn/small/garments/${kinds[garment % 5]}.${colors[garment % 7]}.jpeg`,
        }}
        contentFit="contain"
        style={styles.picture}
      />
      <Body>{`Garment ${garment}`}</Body>
      <SmallBody>{isLiked ? 'Liked' : 'Press to like'}</SmallBody>
    </JitterTouchableOpacity>
  );
}

const Frame = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>;

const styles = StyleSheet.create({
  frame: { height: 560 },
  header: { textAlign: 'center', paddingBottom: 16 },
  picture: { width: '100%', height: 216, borderRadius: 20, backgroundColor: '#F3F3F4' },
});
