import { useState } from 'react';
import { FieldInput } from '../inputs/FieldInput';
import { Input } from '../inputs/Input';
import { MeasurementInput } from '../inputs/MeasurementInput';
import { SearchInput } from '../inputs/SearchInput';
import { StyledInput } from '../inputs/StyledInput';
import { shown } from './shown';

export const inputGallery = [
  shown('Input', {
    empty: <Input placeholder="E-mail" aria-label="E-mail" />,
    filled: <Input defaultValue="anna@example.com" aria-label="E-mail" />,
  }),
  shown('StyledInput', {
    'one line': <StyledInput placeholder="Full name" aria-label="Full name" />,
    'several lines': <StyledInput multiline defaultValue={'First line\nSecond line'} aria-label="Feedback" />,
  }),
  shown('SearchInput', {
    empty: <SearchInput />,
    'with a camera': <SearchInput camera placeholder="Zara black t-shirt" />,
    filled: <SearchInput defaultValue="Silk blouse" />,
    low: <SearchInput style={{ height: 40 }} />,
  }),
  shown('FieldInput', { 'bound to a form': <Bound /> }),
  shown('MeasurementInput', {
    centimetres: <MeasurementInput mode="M" value="168" />,
    inches: <MeasurementInput mode="I" value="66" />,
    'feet and inches': <MeasurementInput mode="F" value="5.6" />,
  }),
];

function Bound() {
  const [value, onChange] = useState('secret');
  return <FieldInput input={{ value, onChange }} secureTextEntry aria-label="Password" />;
}
