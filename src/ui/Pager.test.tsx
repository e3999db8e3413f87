import { render } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { outOfReach } from 'testing/outOfReach';
import { Pager } from './Pager';

test('Android scrolls all pages, not only the first one', async () => {
  const draw = (page: number) => (
    <ScrollView>
      <Text>{page}</Text>
    </ScrollView>
  );
  const { UNSAFE_root } = render(<Pager page={1} keys={[0, 1, 2]} renderPage={draw} />);
  expect(await outOfReach(UNSAFE_root)).toEqual([]);
});
