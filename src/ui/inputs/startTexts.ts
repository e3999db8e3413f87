import { convertCMToInch } from '@/general/units';

const written = (length: number) => (length ? String(length) : '');

/**
 * Returns the initial texts of the fields for a length, from centimetres as text. Without a length, or with 0, they
 * are empty.
 */
export function startTexts(initialValue = '', inchOnly = false) {
  const { onlyInches, ft, inch } = convertCMToInch({ CMValue: initialValue });
  return {
    cm: Number(initialValue) ? initialValue : '',
    ft: inchOnly ? '' : written(ft),
    inch: written(inchOnly ? onlyInches : inch),
  };
}
