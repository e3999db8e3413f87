import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { isRegistered } from '@/api/account';
import { useStore } from '@/state/hooks';
import { retrieveData, storeData } from '@/state/keyValue';
import { navigateByName } from './navigate';
import { ScreenNames } from './screenNames';

/**
 * After how many uses of a feature anonymous users are asked to register. With `once` each user is asked only once,
 * otherwise again after as many more uses.
 */
const rules = {
  suits_me_closed: { goal: 1, once: true },
  try_another_suits_me: { goal: 4, once: false },
  personal_style_nested: { goal: 4, once: false },
  personal_style: { goal: 1, once: true },
  figure_and_fit_nested: { goal: 4, once: false },
  figure_and_fit: { goal: 1, once: true },
  play_with_colors: { goal: 4, once: false },
  get_inspired: { goal: 4, once: false },
};
type RuleKey = keyof typeof rules;

const NavigationRulesContext = createContext({ handleNavRules: (_key: RuleKey): boolean => false });

/** `handleNavRules` counts one use, and returns whether this one reaches the rule's goal. */
export const useNavigationRules = () => useContext(NavigationRulesContext);

export function NavigationRulesProvider({ children }: { children: ReactNode }) {
  const { getState } = useStore();
  const [value] = useState(() => {
    const uses: Partial<Record<RuleKey, number>> = {};

    function handleNavRules(key: RuleKey): boolean {
      const { goal, once } = rules[key];
      const count = (uses[key] = (uses[key] ?? 0) + 1);
      if (once ? count !== goal : count % goal) return false;
      const { account } = getState().queryEntities;
      if (account && !isRegistered(account)) void askToRegister(key);
      return true;
    }
    return { handleNavRules };
  });
  return <NavigationRulesContext value={value}>{children}</NavigationRulesContext>;
}

async function askToRegister(key: RuleKey) {
  const mark = `@NavRulesHandled:${key}`;
  if (rules[key].once) {
    if (await retrieveData(mark)) return;
    await storeData(mark, 'true');
  }
  navigateByName(ScreenNames.registration);
}

/** Counts one use when it first renders. */
export function EffectNavigationRules({ ruleKey }: { ruleKey: RuleKey }) {
  const { handleNavRules } = useNavigationRules();
  const count = useEffectEvent(() => handleNavRules(ruleKey));
  useEffect(() => void count(), []);
  return null;
}
