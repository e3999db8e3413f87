import { fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { outOfReach } from 'testing/outOfReach';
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

test('Android scrolls the list, too', async () => {
  const app = await renderApp(<Brand />);
  fireEvent(app.getByLabelText('Brand'), 'focus');
  expect(await outOfReach(app.UNSAFE_root)).toEqual([]);
});
