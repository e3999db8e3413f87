/**
 * In the browser an app link comes as `?link=kivapp://…`, and while the app runs as an "applink" event of the window.
 * The link is taken out of the page's address, so that a reload doesn't follow it again.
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
  const page = window.open(url, '_blank'); // with "noopener" it would return null even if the page opened
  if (page) page.opener = null;
  return Boolean(page);
}
