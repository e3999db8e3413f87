import { sharedState, useShared, whenUserChanges } from './sharedState';

/** The tabs of the tab bar. */
export const ActiveTab = {
  main: 'main',
  catalog: 'catalog',
  chat: 'chat',
  wardrobe: 'wardrobe',
  profile: 'profile',
} as const;
export type ActiveTab = (typeof ActiveTab)[keyof typeof ActiveTab];

const activeTab = sharedState<ActiveTab>('main', { outlastsUser: true });
whenUserChanges(({ hasSignedOut }) => {
  if (hasSignedOut) activeTab.reset();
});

export const setActiveTab = (tab: ActiveTab) => activeTab.set(tab);

/** The tab in front, or the one below the screens that lie above the tab bar. */
export const useActiveTab = () => useShared(activeTab);
