import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NavBar } from '../NavBar';
import type { Theme } from '../theme';
import { useStyles } from '../useStyles';
import { CloseButton as DarkCloseButton } from './CloseButton';
import { ModalHeadLine } from './ModalHeadLine';

interface Props {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** The content of a sheet that is nearly as high as the window: a title that stays, and below it what scrolls. */
export function TallSheet({ title, onClose, children }: Props) {
  const styles = useStyles(sheetStyles);
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.sheet, { height: height - 80 }]}>
      <ModalHeadLine />
      <NavBar title={title} hideBackButton>
        <DarkCloseButton onPress={onClose} />
      </NavBar>
      {children}
    </View>
  );
}

const sheetStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    sheet: {
      paddingTop: spacing.medium,
      borderTopLeftRadius: borderRadius.medium,
      borderTopRightRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
  });
