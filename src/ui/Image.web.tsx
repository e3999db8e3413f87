import type { ImageSource } from 'expo-image';
import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { ImageProps } from './Image';

/**
 * A plain `<img>`: expo-image renders three times until a picture shows, which slows long lists down. Screen readers
 * skip a picture without `alt`.
 */
export function Image({
  source,
  alt = '',
  contentFit = 'cover',
  contentPosition,
  transition = 0,
  ...props
}: ImageProps) {
  const { recyclingKey, loading = 'lazy', priority, onLoadStart, onLoad, onLoadEnd, onError, style, ...view } = props;
  // here the pictures that ship with the app have addresses, too
  const { uri } = typeof source === 'string' ? { uri: source } : ((source ?? {}) as ImageSource);
  const [last, setLast] = useState<{ uri?: string; hasFailed: boolean }>();
  const hasCome = last?.uri === uri;
  const isMissing = hasCome && last?.hasFailed;
  // an `<img>` has no event for this: it starts to load when it is mounted or gets another address
  const tellOfStart = useEffectEvent(() => onLoadStart?.());
  useLayoutEffect(() => {
    if (uri) tellOfStart();
  }, [uri]);
  // phones have the app's own pictures on board; a browser may have asked for one while offline
  useEffect(() => {
    if (!isMissing) return;
    const askAgain = () => setLast(undefined);
    addEventListener('online', askAgain);
    return () => removeEventListener('online', askAgain);
  }, [isMissing]);
  return (
    <View {...view} style={[style, { overflow: 'hidden' }]}>
      {uri && !isMissing && (
        <img
          key={recyclingKey}
          src={uri}
          alt={alt}
          loading={loading ?? undefined}
          fetchPriority={priority === 'normal' ? 'auto' : (priority ?? 'auto')}
          onLoad={({ currentTarget: { currentSrc: url, naturalWidth: width, naturalHeight: height } }) => {
            onLoad?.({ cacheType: 'none', source: { url, width, height, mediaType: null } });
            onLoadEnd?.();
            // forgets an earlier failure, so that its address is tried again
            if (transition || last) setLast({ uri, hasFailed: false });
          }}
          onError={() => {
            onError?.({ error: `Failed to load image from url: ${uri}` });
            onLoadEnd?.();
            setLast({ uri, hasFailed: true });
          }}
          style={{
            ...whole,
            objectFit: contentFit,
            objectPosition: contentPosition,
            ...(transition > 0 && { opacity: hasCome ? 1 : 0, transition: `opacity ${transition}ms` }),
          }}
        />
      )}
    </View>
  );
}

const whole: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };
