import { useStore as useAnyStore, useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState, Store } from './store';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** For code that reads the state when something happens, so that its component doesn't render at every change. */
export const useStore = useAnyStore.withTypes<Store>();
