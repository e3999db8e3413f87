import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Image } from '../Image';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { useTheme } from '../UserThemeProvider';
import { useStyles } from '../useStyles';

interface Props {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  imageSource?: number | { uri: string };
  children?: ReactNode;
  /** Shows a check box at the right end. The caller keeps its state. */
  checkable?: boolean;
  checked?: boolean;
  disabled?: boolean;
  onCheckedChanged?: (checked: boolean) => void;
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  disableBottomBorder?: boolean;
  drawTopBorder?: boolean;
}

/** A row of a list: a choice to check, or a way to another screen. */
export function ListItem({ text, imageSource, children, checkable, checked = false, disabled, ...props }: Props) {
  const { onCheckedChanged, onPress, disableBottomBorder, drawTopBorder } = props;
  const { colors } = useTheme();
  const styles = useStyles(itemStyles);
  const press = () => {
    if (checkable) onCheckedChanged?.(!checked);
    onPress?.();
  };
  return (
    <View style={styles.box} onLayout={props.onLayout}>
      <JitterTouchableOpacity
        role={checkable ? 'checkbox' : 'button'}
        aria-checked={checkable ? checked : undefined}
        disabled={disabled}
        onPress={press}
        style={[
          styles.row,
          disableBottomBorder ? styles.edgeToEdge : styles.underlined,
          drawTopBorder && styles.overlined,
          disabled && styles.disabled,
        ]}
      >
        {imageSource !== undefined && <Image source={imageSource} alt="" contentFit="contain" style={styles.picture} />}
        <Text style={[styles.text, props.textStyle]}>{text}</Text>
        {children}
        <View style={styles.room} />
        <Icon name={checkable ? (checked ? 'checked' : 'unchecked') : 'forward'} color={colors.primary} />
      </JitterTouchableOpacity>
    </View>
  );
}

const itemStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    box: { alignSelf: 'stretch' },
    row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', borderColor: colors.gray1 },
    underlined: { borderBottomWidth: 1, marginHorizontal: 24, paddingRight: 8 },
    edgeToEdge: { paddingRight: 16 },
    overlined: { borderTopWidth: 1 },
    disabled: { opacity: 0.5 },
    picture: { width: 24, height: 24, marginRight: 8 },
    text: { ...text.header4.normal, flexShrink: 1 },
    room: { flex: 1 },
  });
