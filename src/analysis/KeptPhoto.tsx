import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { PillButton } from './declined/PillButton';

type Props = { photo: string; onPress: () => void };

/** Offers to go on with a photo that was never analyzed. Nothing shows if the phone can't read it. */
export function KeptPhoto({ photo, onPress }: Props) {
  const styles = useStyles(pillStyles);
  const { useThisPhoto: text } = strings;
  const [unreadable, setUnreadable] = useState<string>();
  if (photo === unreadable) return null;
  const picture = (
    <Unrecorded>
      <Image source={{ uri: photo }} onError={() => setUnreadable(photo)} style={styles.picture} />
    </Unrecorded>
  );
  return <PillButton text={text} onPress={onPress} leftIcon={picture} style={styles.pill} />;
}

const pillStyles = ({ spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: { alignSelf: 'center', minHeight: 40, paddingLeft: spacing.extraSmall },
    picture: { width: 32, height: 32, borderRadius: borderRadius.round },
  });
