import { useNavigationRules } from '@/navigation/NavigationRulesProvider';

/** Gives the operation that counts a look at the user's personal style: after some, a guest is asked to register. */
export function useCountUse() {
  const { handleNavRules } = useNavigationRules();
  return () => {
    handleNavRules('personal_style');
    handleNavRules('personal_style_nested');
  };
}
