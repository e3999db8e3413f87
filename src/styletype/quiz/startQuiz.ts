import { thisUser } from '@/api/credentials';
import { latest } from '@/api/latest';
import { getQuizResults, type StyleTypeQuiz, saveQuizResults } from '@/api/quizAPI';
import { archetypeOfCode, switchToArchetypeCodename } from '@/general/typeCodes';
import { strings } from '@/i18n/strings';
import type { Gender } from '@/state/enums';
import { showError } from '@/state/events';
import { type Answers, choose, fromStored, layOver, toStored } from './answers';
import { quizData } from './quizData';

type Options = {
  gender: Gender;
  /** The style type found in a selfie. The backend includes it in the result. */
  archetypeIdOverride?: number;
  onChange: (answers: Answers) => void;
};

/**
 * One run of the style-type quiz. Each change of the answers is sent to the backend, which calculates the style type.
 */
export function startQuiz({ gender, archetypeIdOverride, onChange }: Options) {
  const sections = quizData(gender);
  const user = thisUser();
  const saves = latest();
  let answers: Answers = [];
  let restoring: Promise<boolean> | undefined;
  /** The style type calculated in the latest save. */
  let found: Promise<number | undefined> | undefined;

  /** Loads the stored answers, once. Resolves to whether that worked. */
  const restore = () => (restoring ??= takeIn());
  async function takeIn() {
    const stored = await getQuizResults();
    if (!stored) {
      restoring = undefined; // so that the next save tries again
      return false;
    }
    set(layOver(fromStored(stored, sections), answers));
    if (!archetypeIdOverride) found ??= Promise.resolve(typeIn(stored));
    return true;
  }

  /** Saves the answers. A save replaces all stored answers, so these must have been loaded before. */
  async function save() {
    const turn = saves.start();
    const reply = (await restore()) && turn.isCurrent() && (await saveQuizResults(body(), user));
    if (!turn.isCurrent() || !user.isHere()) return undefined;
    const archetypeId = reply ? typeIn(reply) : undefined;
    if (!reply || (answers.length && !archetypeId)) showError(strings.somethingWentWrong);
    return archetypeId;
  }
  const body = () => ({
    ...toStored(answers, sections),
    ignore: false,
    archetype_id_override: archetypeIdOverride,
  });

  /** The style type in a reply; undefined if it isn't one for the user's gender. */
  function typeIn({ result }: StyleTypeQuiz) {
    const id = result?.archetype_id ?? 0;
    return archetypeOfCode(switchToArchetypeCodename(id), gender) === id ? id : undefined;
  }

  /** The style type that results from all answers. If it is undefined, the user has seen an error. */
  async function findStyleType(): Promise<number | undefined> {
    const newest = found;
    const archetypeId = await newest;
    if (newest !== found) return findStyleType(); // the user has changed an answer meanwhile
    return archetypeId ?? (found = save());
  }

  function set(next: Answers) {
    answers = next;
    onChange(next);
  }

  return {
    sections,
    restore,
    selectAnswer(id: number) {
      set(choose(answers, id));
      found = save();
    },
    findStyleType,
  };
}
