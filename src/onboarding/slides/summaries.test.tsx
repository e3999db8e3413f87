import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { womenLightTheme } from '@/ui/theme';
import { ThemeContext } from '@/ui/UserThemeProvider';
import { OutfitsGenCountSlide } from './OutfitsGenCountSlide';
import { PreferencesNotedSlide } from './PreferencesNotedSlide';

const show = (slide: ReactElement) => render(<ThemeContext value={womenLightTheme}>{slide}</ThemeContext>);

test.each([
  [1, /^Weekend.*32 outfits.*fabulous outfits for casual weekends$/, /about 119 outfits/],
  [4, /^Party.*44 outfits.*special celebrations$/, /about 303 outfits/],
  [5, /^Work22 outfits/, /about 56 outfits/],
  [[1], /^Work22 outfits/, /about 56 outfits/],
  [undefined, /^Work22 outfits/, /about 56 outfits/],
])('the answer %j reads %s and %s', (answer, occasion, closet) => {
  show(<PreferencesNotedSlide answer={answer} />);
  expect(screen.root).toHaveTextContent(occasion);
  show(<OutfitsGenCountSlide answer={answer} />);
  expect(screen.root).toHaveTextContent(closet);
});
