/** The style types. The ids are fixed: the app has texts for them; men have no type with a G. */
export const styleTypes = [
  { women: 38, men: null, code: 'G', key: 'romantic', title: 'Romantic' },
  { women: 39, men: 52, code: 'P', key: 'gamine', title: 'Gamine' },
  { women: 40, men: 53, code: 'T', key: 'dramatic', title: 'Dramatic' },
  { women: 41, men: 54, code: 'A', key: 'natural', title: 'Natural' },
  { women: 42, men: null, code: 'PG', key: 'romantic_gamine', title: 'Romantic Gamine' },
  { women: 43, men: null, code: 'GT', key: 'romantic_dramatic', title: 'Romantic Dramatic' },
  { women: 44, men: null, code: 'GA', key: 'romantic_natural', title: 'Romantic Natural' },
  { women: 45, men: 55, code: 'PT', key: 'gamine_dramatic', title: 'Dramatic Gamine' },
  { women: 46, men: 56, code: 'PA', key: 'gamine_natural', title: 'Gamine Natural' },
  { women: 47, men: 57, code: 'TA', key: 'dramatic_natural', title: 'Dramatic Natural' },
  { women: 48, men: 58, code: 'CP', key: 'classic_gamine', title: 'Classic Gamine' },
  { women: 49, men: null, code: 'CG', key: 'classic_romantic', title: 'Classic Romantic' },
  { women: 50, men: 59, code: 'CT', key: 'classic_dramatic', title: 'Classic Dramatic' },
  { women: 51, men: 60, code: 'CA', key: 'classic_natural', title: 'Classic Natural' },
] as const;
