import { convertCMToInch } from '@/general/units';

const written = (length: number) => (length ? String(length) : '');

/** What the fields for a length begin with, for so many centimetres as text. No length, like 0, leaves them empty. */
export function startTexts(initialValue = '', inchOnly = false) {
  const { onlyInches, ft, inch } = convertCMToInch({ CMValue: initialValue });
  return {
    cm: Number(initialValue) ? initialValue : '',
    ft: inchOnly ? '' : written(ft),
    inch: written(inchOnly ? onlyInches : inch),
  };
}
