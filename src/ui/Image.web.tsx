import type { ImageSource } from 'expo-image';
import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { ImageProps } from './Image';

/**
 * A plain picture of the page: expo-image draws each one three times until it shows, which long lists feel. Without `alt`
 * it is no content for screen readers.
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
  // the app's own pictures have addresses, too
  const { uri } = typeof source === 'string' ? { uri: source } : ((source ?? {}) as ImageSource);
  const [last, setLast] = useState<{ uri?: string; hasFailed: boolean }>();
  const hasCome = last?.uri === uri;
  const isMissing = hasCome && last?.hasFailed;
  // the page doesn't tell: it begins as soon as the picture is there or gets another address
  const tellOfStart = useEffectEvent(() => onLoadStart?.());
  useLayoutEffect(() => {
    if (uri) tellOfStart();
  }, [uri]);
  // phones hold the app's own pictures; here they may have been asked for without a line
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
            if (transition || last) setLast({ uri, hasFailed: false }); // one that failed before is asked for anew when it returns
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
