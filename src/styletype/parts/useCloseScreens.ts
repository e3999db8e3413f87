import { CommonActions } from '@react-navigation/native';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenName } from '@/navigation/screenNames';

/** Returns a function that closes all open screens with these names, wherever they are in the stack. */
export function useCloseScreens(names: ScreenName[]) {
  const { dispatch, getState } = useTypedNavigation();
  return () => {
    const { routes, ...state } = getState();
    const left = routes.filter(({ name }) => !names.includes(name as ScreenName));
    dispatch(CommonActions.reset({ ...state, routes: left, index: left.length - 1 }));
  };
}
