import { type RenderResult, render } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { womenLightTheme } from '@/ui/theme';
import { ThemeContext } from '@/ui/UserThemeProvider';
import { ColorPalleteNew } from '../ColorPalleteNew';

const palette = ['#C4002F', '#00693E', '#1C39BB', '#FFE600', '#5B7A5A', '#E8B998', '#4A2E22', '#B9544F'];
const styleOf = ({ props }: RenderResult['root']) => (StyleSheet.flatten(props.style) ?? {}) as ViewStyle;

/**
 * Whether a view with this style limits the `zIndex` of its children to itself on phones. In browsers every view does.
 */
const keepsTogether = ({ opacity = 1, transform, zIndex, overflow }: ViewStyle) =>
  opacity !== 1 || transform !== undefined || zIndex !== undefined || overflow === 'hidden';

test('the colors that turn to their places lie on the plate, not below it', () => {
  const { UNSAFE_root } = render(
    <ThemeContext value={womenLightTheme}>
      <ColorPalleteNew pallete={palette} photo="" opens />
    </ThemeContext>,
  );
  const wedges = UNSAFE_root.findAll(
    (view: RenderResult['root']) => view.type === ('View' as never) && Number(styleOf(view).zIndex) < 0,
  );
  expect(wedges).toHaveLength(7);
  for (const wedge of wedges) {
    let around = wedge.parent;
    while (around && (around.type !== ('View' as never) || !keepsTogether(styleOf(around)))) {
      expect(styleOf(around).backgroundColor).toBeUndefined();
      around = around.parent;
    }
  }
});
