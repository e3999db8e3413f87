/** In the browser an app link comes as `?link=kivapp://…`, later ones as an "applink" event of the window. */
export const initialLink = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

export function onLink(listener: (url: string) => void): () => void {
  const hear = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener('applink', hear);
  return () => window.removeEventListener('applink', hear);
}

export async function openUrl(url: string): Promise<boolean> {
  if (!/^https?:/.test(url)) {
    location.href = url;
    return true;
  }
  const page = window.open(url, '_blank'); // with "noopener" it would answer null, open or not
  if (page) page.opener = null;
  return Boolean(page);
}

/** A page can't open the browser's settings: the permission stands behind the lock in the address bar. */
export const openSettings = () => {};
