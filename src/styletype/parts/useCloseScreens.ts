import { CommonActions } from '@react-navigation/native';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenName } from '@/navigation/screenNames';

/** Gives the operation that closes all screens of a road at its end, and shows what lies below them. */
export function useCloseScreens(names: ScreenName[]) {
  const { dispatch, getState } = useTypedNavigation();
  return () => {
    const { routes, ...state } = getState();
    const left = routes.filter(({ name }) => !names.includes(name as ScreenName));
    dispatch(CommonActions.reset({ ...state, routes: left, index: left.length - 1 }));
  };
}
