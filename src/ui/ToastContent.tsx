import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Image } from './Image';
import { Icon } from './icons/Icon';
import { Text } from './Text';
import { JitterTouchableOpacity } from './Touchable';
import type { Theme } from './theme';
import { useAnnouncement } from './useAnnouncement';
import { useStyles } from './useStyles';

type ContentProps = { message: string; textStyle?: StyleProp<TextStyle> };

/** The usual content of a toast: a message, and a picture before it if there is one. */
export function ToastContent({ imageSource, message, textStyle }: ContentProps & { imageSource?: string }) {
  const styles = useStyles(contentStyles);
  useAnnouncement(message);
  return (
    <View style={styles.row}>
      {imageSource && <Image source={{ uri: imageSource }} alt="" contentFit="contain" style={styles.picture} />}
      <Text style={[styles.message, textStyle]}>{message}</Text>
    </View>
  );
}

type WithSvgProps = ContentProps & { svgIcon: ReactNode; style?: StyleProp<ViewStyle> };

export function ToastContentWithSvg({ svgIcon, message, textStyle, style }: WithSvgProps) {
  const styles = useStyles(contentStyles);
  useAnnouncement(message);
  return (
    <View style={[styles.row, styles.withSvg, style]}>
      {svgIcon}
      <Text style={[styles.message, textStyle]}>{message}</Text>
    </View>
  );
}

type ClickableProps = { title: string; message: string; onPress?: () => void };

/** The content of a toast that opens what it is about when pressed. */
export function ClickableToastContent({ title, message, onPress }: ClickableProps) {
  const styles = useStyles(contentStyles);
  useAnnouncement(`${title}. ${message}`);
  return (
    <JitterTouchableOpacity style={styles.row} onPress={onPress}>
      <Icon name="wardrobe" size={42} color="white" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.details}>{message}</Text>
      </View>
    </JitterTouchableOpacity>
  );
}

const contentStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    withSvg: { gap: spacing.extraSmall },
    picture: { width: 49, height: 62, borderRadius: borderRadius.extraLarge, marginRight: spacing.medium },
    message: { ...text.header3.normal, color: colors.white, flexShrink: 1 },
    icon: { margin: spacing.semiSmall, marginRight: spacing.extraSmall },
    texts: { flexShrink: 1 },
    title: { ...text.header3.normal, color: colors.white },
    details: { ...text.paragraph1.normal, color: colors.white, marginTop: spacing.ultraSmall },
  });
