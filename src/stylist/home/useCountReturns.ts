import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** How often the user has come back to the screen since it was mounted. */
export function useCountReturns(): number {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState({ isFocused, returns: 0 });
  if (seen.isFocused !== isFocused) setSeen({ isFocused, returns: seen.returns + Number(isFocused) });
  return seen.returns;
}
