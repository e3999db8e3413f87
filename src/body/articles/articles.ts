import type { PictureSlice } from '@/api/account';
import { api } from '@/api/api';
import { bodyOrNull } from '@/api/httpClient';
import type { Page } from '@/api/usePagedList';
import { inShape } from '@/general/inShape';
import { type Piece, parseText } from './parseText';

type Solution = {
  figure_problem_solution_id: number;
  figure_problem_id: number;
  article_text: string;
  images: { image_number: number; slices_info: PictureSlice[] }[];
};
export type Article = Solution & { pieces: Piece[] };

const example: Solution = { figure_problem_solution_id: 0, figure_problem_id: 0, article_text: '', images: [] };
const picture: Solution['images'][number] = { image_number: 0, slices_info: [] };

/** The articles about one problem of the figure, in the editors' order, all on one page. */
export async function getArticles(figureProblemId: number, signal: AbortSignal): Promise<Page<Article>> {
  const all = await bodyOrNull(api.get<Solution[]>('v2/handbooks/figure_problem_solutions', { signal }));
  if (!Array.isArray(all)) return null;
  const items = all
    .map((solution) => inShape(solution, example))
    .filter(({ figure_problem_id }) => figure_problem_id === figureProblemId)
    .sort((one, other) => one.figure_problem_solution_id - other.figure_problem_solution_id)
    .map(({ images, ...solution }) => ({
      ...solution,
      images: images.map((image) => inShape(image, picture)),
      pieces: parseText(solution.article_text),
    }));
  return { items, totalCount: items.length };
}
