import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { CloseButton } from '@/ui/buttons';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { clothesPictures } from '../clothesPictures';

type Props = { onClose: () => void; hideTitle?: boolean; hidePointer?: boolean; style?: StyleProp<ViewStyle> };

/** Says once that several photos can be added together. */
export function UploadPhotoTooltip({ onClose, hideTitle, hidePointer, style }: Props) {
  const styles = useStyles(tipStyles);
  const { gender } = useAccountContext();
  return (
    <View style={style}>
      {!hidePointer && <View style={styles.pointer} />}
      <View style={styles.box}>
        <Image source={clothesPictures[gender]} alt="" contentFit="contain" style={styles.picture} />
        <View style={styles.words}>
          {!hideTitle && <Text style={styles.title}>{strings.uploadPhotoTooltip_title}</Text>}
          <Text style={styles.text}>{strings.uploadPhotoTooltip_text}</Text>
        </View>
        <CloseButton size={18} hitSlop color={styles.text.color} onPress={onClose} style={styles.close} />
      </View>
    </View>
  );
}

const tipStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pointer: {
      width: 14,
      height: 14,
      left: '20%',
      marginBottom: -7,
      borderRadius: 2,
      backgroundColor: colors.tooltip,
      transform: [{ rotate: '45deg' }],
    },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.tooltip,
    },
    picture: { width: 64, height: 44 },
    words: { flex: 1 },
    title: { ...text.header4.normal, fontWeight: '700' },
    text: { ...text.paragraph1.normal, color: colors.black2 },
    close: { alignSelf: 'flex-start' },
  });
