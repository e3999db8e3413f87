import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { checkIfSmallScreen } from '../scale';
import { Text } from '../Text';
import { JitterTouchableOpacity } from '../Touchable';
import type { Theme } from '../theme';
import { textSize } from '../typography';
import { useStyles } from '../useStyles';

interface Props {
  headerText: string;
  /** "View all" unless given. */
  actionText?: string;
  onActionButtonPress?: () => void;
  hideActionButton?: boolean;
  text?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  viewAllStyle?: StyleProp<TextStyle>;
}

const isSmallScreen = checkIfSmallScreen();

/** A titled section around a row that scrolls sideways. */
export function CarouselWrapper({ headerText, actionText, onActionButtonPress, children, ...props }: Props) {
  const styles = useStyles(sectionStyles);
  const size = isSmallScreen ? 20 : headerText.length > 28 ? 22 : 24;
  return (
    <View style={[styles.section, props.style]}>
      <View style={styles.header}>
        <Text role="heading" style={[styles.headerText, textSize(size), props.headerTextStyle]}>
          {headerText}
        </Text>
        {!props.hideActionButton && (
          <JitterTouchableOpacity onPress={onActionButtonPress} hitSlop={14}>
            <Text style={[styles.action, props.viewAllStyle]}>{actionText || strings.viewAll}</Text>
          </JitterTouchableOpacity>
        )}
      </View>
      {props.text ? <Text style={styles.text}>{props.text}</Text> : null}
      {children}
    </View>
  );
}

const sectionStyles = ({ text, spacing }: Theme) =>
  StyleSheet.create({
    section: { marginBottom: spacing.large },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.small,
      paddingHorizontal: spacing.medium,
      marginBottom: spacing.small,
    },
    headerText: { ...text.header2.normal, flexShrink: 1 },
    action: text.paragraph1.normal,
    text: { ...text.paragraph1.normal, marginHorizontal: spacing.medium, marginBottom: spacing.small },
  });
