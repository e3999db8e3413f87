import { StyleSheet, View } from 'react-native';
import { findSlice } from '@/api/findSlice';
import type { UserClothingItem } from '@/api/records';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { RetryableImage } from '@/ui/RetryableImage';
import { getScreenSize, moderateScale } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { messageStyles } from './messageStyles';

const wantedWidth = getScreenSize().width / 1.2;

/** The picture of a garment that the user has sent. */
export function ImageMessage({ garment, userSent }: { garment?: UserClothingItem; userSent: boolean }) {
  const styles = useStyles(imageStyles);
  const frame = useStyles(messageStyles);
  const address = findSlice(garment?.slices_info, wantedWidth)?.url;
  return (
    <View style={[frame.messageContainer, userSent ? frame.userMessage : frame.senderMessage]}>
      <Unrecorded style={styles.picture}>
        {address && <RetryableImage source={{ uri: address }} contentFit="contain" style={styles.whole} />}
      </Unrecorded>
    </View>
  );
}

const imageStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    picture: {
      width: moderateScale(180),
      height: moderateScale(220),
      borderRadius: borderRadius.large,
      overflow: 'hidden',
      backgroundColor: colors.athensGray,
    },
    whole: { width: '100%', height: '100%' },
  });
