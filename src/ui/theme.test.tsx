import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ButtonText, FieldName, Header } from './Text';
import { menLightTheme, type Theme } from './theme';
import { getTheme, UserThemeProvider } from './UserThemeProvider';
import { useStyles } from './useStyles';

let mockGender: string | undefined;
jest.mock('@/api/AccountProvider', () => ({ useAccountContext: () => ({ gender: mockGender }) }));

const draw = (element: React.ReactElement) => <UserThemeProvider>{element}</UserThemeProvider>;
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each([
  ['MALE', 'light', '#4457B9', '#4457B9'],
  ['MALE', 'dark', '#4457B9', '#4457B9'],
  ['FEMALE', 'light', '#F8545D', '#E54B51'],
  [undefined, 'dark', '#F8545D', '#E54B51'],
  ['else', null, '#F8545D', '#E54B51'],
])('gender %s in a %s system', (of, scheme, primary, buttonBackground) => {
  expect(getTheme(of, scheme).colors).toMatchObject({ primary, buttonBackground });
});

test('styles are made again only for another theme or other parameters', () => {
  const factory = jest.fn((theme: Theme, params: { width: number }) => ({ box: { width: params.width } }));
  const Box = ({ params }: { params: { width: number } }) => {
    useStyles(factory, params);
    return null;
  };
  const params = { width: 1 };
  mockGender = 'FEMALE';
  const { rerender } = render(draw(<Box params={params} />));
  rerender(draw(<Box params={params} />));
  expect(factory).toHaveBeenCalledTimes(1);
  rerender(draw(<Box params={{ width: 1 }} />));
  expect(factory).toHaveBeenCalledTimes(2);
  mockGender = 'MALE';
  rerender(draw(<Box params={params} />));
  expect(factory).toHaveBeenLastCalledWith(menLightTheme, params);
});

test("a caller's style lies over the text's own, but not over what the text insists on", () => {
  render(
    draw(
      <>
        <Header style={{ color: 'red' }}>header</Header>
        <ButtonText style={{ color: 'red', fontSize: 5 }}>button</ButtonText>
        <FieldName style={{ fontWeight: 'bold' }}>field</FieldName>
      </>,
    ),
  );
  expect(styleOf('header')).toMatchObject({ color: 'red', fontWeight: '500' });
  expect(styleOf('button')).toMatchObject({ color: '#FFFFFF', fontSize: 5 });
  expect(styleOf('field')).toMatchObject({ fontWeight: '400' });
});
