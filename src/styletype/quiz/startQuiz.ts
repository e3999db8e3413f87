import { thisUser } from '@/api/credentials';
import { latest } from '@/api/latest';
import { getQuizResults, saveQuizResults, type StyleTypeQuiz } from '@/api/quizAPI';
import { archetypeOfCode, switchToArchetypeCodename } from '@/general/typeCodes';
import { strings } from '@/i18n/strings';
import type { Gender } from '@/state/enums';
import { showError } from '@/state/events';
import { type Answers, choose, fromStored, layOver, toStored } from './answers';
import { quizData } from './quizData';

type Options = {
  gender: Gender;
  /** What a selfie found: the backend reckons it in. */
  archetypeIdOverride?: number;
  onChange: (answers: Answers) => void;
};

/** One run of the style-type quiz. Every change of the answers goes to the backend, which works out the style type. */
export function startQuiz({ gender, archetypeIdOverride, onChange }: Options) {
  const sections = quizData(gender);
  const user = thisUser();
  const saves = latest();
  let answers: Answers = [];
  let restoring: Promise<boolean> | undefined;
  /** What the newest save has found. */
  let found: Promise<number | undefined> | undefined;

  /** Takes in the stored answers, once. It tells whether they are known. */
  const restore = () => (restoring ??= takeIn());
  async function takeIn() {
    const stored = await getQuizResults();
    if (!stored) {
      restoring = undefined; // the next save asks again
      return false;
    }
    set(layOver(fromStored(stored, sections), answers));
    if (!archetypeIdOverride) found ??= Promise.resolve(typeIn(stored));
    return true;
  }

  /** A save replaces all that is stored: before that is known, none goes out. */
  async function save() {
    const turn = saves.start();
    const reply = (await restore()) && turn.isCurrent() && (await saveQuizResults(body(), user, turn.signal));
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

  /** Only a type that the user can have. */
  function typeIn({ result }: StyleTypeQuiz) {
    const id = result?.archetype_id ?? 0;
    return archetypeOfCode(switchToArchetypeCodename(id), gender) === id ? id : undefined;
  }

  /** The style type that all answers give. Without one the user has been told that something went wrong. */
  async function findStyleType(): Promise<number | undefined> {
    const newest = found;
    const archetypeId = await newest;
    if (newest !== found) return findStyleType(); // answered anew meanwhile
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
