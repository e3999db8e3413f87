import { useNavigationRules } from '@/navigation/NavigationRulesProvider';

/**
 * Returns a function that counts each use of the user's personal style. After a number of uses, guests are asked to
 * register.
 */
export function useCountUse() {
  const { handleNavRules } = useNavigationRules();
  return () => {
    handleNavRules('personal_style');
    handleNavRules('personal_style_nested');
  };
}
