import content from '../../content/figure-problems.json';
import { figureTypes } from '../../reference/handbooks';
import { localeOf, translate } from '../../reference/translate';
import type { Resource } from '../../resource';

const problemsOf: Record<'FEMALE' | 'MALE', Record<string, number[]>> = content.by_figure_type;

/** What people with the user's figure type often want to balance. */
export const figureProblems: Resource = (app) => {
  app.get('/api/profiles/me/figure_problems', (c) => {
    const { user } = c.var;
    const { figure_type_id, gender } = user.profile;
    const type = figureTypes.find((known) => known.figure_type_id === figure_type_id);
    const ids = type ? problemsOf[gender][type.resource_name] : [];
    const problems = ids.flatMap((id) => content.figure_problems.filter((problem) => problem.figure_problem_id === id));
    return c.json({
      figure_problems: translate(problems, localeOf(c)),
      figure_type: type?.resource_name ?? null,
    });
  });
};
