import { press, shown } from '@/ui/gallery/shown';
import { Icon } from '@/ui/icons/Icon';
import { Tip } from './banner/Tip';
import { StyleCourseCards } from './course/StyleCourseCards';
import { StyleFormulaBanner } from './StyleFormulaBanner';
import { StyleFormulaHorizontal } from './StyleFormulaHorizontal';

/** Summaries of the user's style formula, as other screens show them. */
export const styleFormula = [
  shown('StyleFormulaBanner', {
    plain: <StyleFormulaBanner />,
    'to fold, with a button of its own': <StyleFormulaBanner collapsible />,
    folded: <StyleFormulaBanner collapsible collapsed />,
  }),
  shown('StyleCourseCards', { 'as far as the user is': <StyleCourseCards /> }),
  shown('StyleFormulaHorizontal', { chips: <StyleFormulaHorizontal /> }),
  shown('Tip', {
    plain: (
      <Tip
        title="Low accuracy of Color Analysis"
        description="Improve accuracy"
        icon={<Icon name="color" />}
        onPress={press}
        onClose={press}
      />
    ),
  }),
];
