import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Shows how to hold the white sheet of paper. */
export function WhiteSheetPicture() {
  const styles = useStyles(pictureStyles);
  return (
    <View style={styles.frame}>
      <Image source={require('../../../assets/images/whiteSheetError.png')} style={styles.picture} />
      <View style={styles.badge}>
        <Icon name="check" size={20} strokeWidth={3} color={styles.tick.color} />
      </View>
    </View>
  );
}

const pictureStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    frame: { flexShrink: 1, alignItems: 'center', marginBottom: 18 },
    picture: { flexShrink: 1, width: 271, height: 218, resizeMode: 'contain' },
    badge: {
      position: 'absolute',
      bottom: -18,
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 3,
      borderColor: colors.white,
      borderRadius: borderRadius.round,
      backgroundColor: colors.green2,
    },
    tick: { color: colors.white },
  });
