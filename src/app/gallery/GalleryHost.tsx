import { useEffect, useState } from 'react';
import { navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { latePart } from '@/ui/latePart';
import { type Asked, onAsked } from './asked';

const Gallery = latePart(async () => (await import('./Gallery')).default);

/** Opens any screen by its name. An unknown name does nothing. */
export function openScreen({ screen, params }: Asked) {
  const name = ScreenNames[screen as keyof typeof ScreenNames];
  // an engineer types the parameters, so their types can't be checked
  if (name) (navigationRef.navigate as (name: string, params?: object) => void)(name, withFunctions(params));
}

/** JSON has no functions. The text "() => {}" stands for one that calls back at once and does nothing else. */
const withFunctions = (params?: object) =>
  params && JSON.parse(JSON.stringify(params), (_, value) => (value === '() => {}' ? callBack : value));

function callBack(...given: unknown[]) {
  for (const each of given) if (typeof each === 'function') each();
  return callBack;
}

/** For engineers: shows the gallery over the app, and opens any screen. Only development and test builds have it. */
export function GalleryHost() {
  const [open, setOpen] = useState(false);
  useEffect(() => onAsked((asked) => (asked.screen === 'gallery' ? setOpen(true) : openScreen(asked))), []);
  return open ? <Gallery onClose={() => setOpen(false)} /> : null;
}
