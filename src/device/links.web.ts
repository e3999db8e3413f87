/**
 * In the browser an app link comes as `?link=kivapp://…`, later ones as an "applink" event of the window. It leaves the
 * address, so that a restart doesn't follow it again.
 */
export async function initialLink(): Promise<string | null> {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  address.searchParams.delete('link');
  if (link) history.replaceState(history.state, '', address);
  return link;
}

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
