import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { photosOnTheirWay } from '@/device/photosOnTheirWay';
import { strings } from '@/i18n/strings';
import { useShared } from '@/state/sharedState';
import { Icon } from './Icon';

/** The icon for the user's photos. It turns into a spinner while the chosen ones are still loading. */
export function PhotosIcon(props: Partial<ComponentProps<typeof Icon>>) {
  const { size = 24, color, style } = props;
  const isWaiting = useShared(photosOnTheirWay);
  if (!isWaiting) return <Icon name="gallery" {...props} />;
  return (
    <ActivityIndicator
      accessibilityLabel={strings.loading}
      color={color}
      style={[{ width: size, height: size }, style]}
    />
  );
}
