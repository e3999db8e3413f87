import { fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { renderApp } from 'testing/renderApp';
import { AutocompleteInput } from './AutocompleteInput';

const brands = [
  { id: '1', title: 'Aldrine' },
  { id: '2', title: 'Brisela' },
];

function Brand() {
  const [brand, setBrand] = useState('');
  const choose = ({ title }: { title: string }) => setBrand(title);
  return (
    <AutocompleteInput dataset={brands} value={brand} aria-label="Brand" onChangeText={setBrand} onSelect={choose} />
  );
}

test('after a choice the field, which keeps the focus on a phone, offers again what fits', async () => {
  const app = await renderApp(<Brand />);
  const field = app.getByLabelText('Brand');
  fireEvent(field, 'focus');
  fireEvent.press(app.getByText('Aldrine'));
  expect(app.queryByText('Brisela')).toBeNull();
  fireEvent(field, 'pressIn');
  fireEvent.changeText(field, 'bri');
  expect(app.getByText('Brisela')).toBeTruthy();
});

test('the list can be scrolled on Android, which hands no swipe to what lies outside the views around it', async () => {
  const app = await renderApp(<Brand />);
  fireEvent(app.getByLabelText('Brand'), 'focus');
  for (let around = app.getByText('Aldrine').parent; around; around = around.parent) {
    expect(StyleSheet.flatten(around.props.style)?.height).not.toBe(0);
  }
});
