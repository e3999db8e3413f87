import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, navigationRef, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { setNavigationParams } from '@/state/navigationParams';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ButtonForCard } from './parts/ButtonForCard';

/**
 * Shown instead of make-up to users who don't know their color type yet. Leads to the selfie that finds it, and back
 * here.
 */
export function CosmeticsBanner() {
  const styles = useStyles(bannerStyles);
  const navigation = useTypedNavigation();
  function start() {
    setNavigationParams({ scrollToCosmetics: true });
    navigation.navigate(ScreenNames.takePhotoInstructionNew, {
      onContinue: () => navigationRef.dispatch(StackActions.popToTop()),
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  }
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        {strings.cosmetics_makeUp}
      </Text>
      <View style={styles.panel}>
        <View style={styles.row}>
          <Text style={styles.title}>{strings.cosmetics_discover.replace(/ *\n */, '\n')}</Text>
          <ButtonForCard text={strings.cosmetics_start} onPress={start} />
        </View>
        <View style={styles.line} />
        <View style={styles.row}>
          <Icon name="palette" size={24} />
          <Text style={styles.text}>{strings.cosmetics_yourColor}</Text>
        </View>
      </View>
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    section: { marginHorizontal: spacing.medium, marginBottom: spacing.large },
    heading: { ...text.header2.normal, marginBottom: spacing.medium },
    panel: {
      minHeight: 139,
      justifyContent: 'space-between',
      gap: spacing.extraSmall,
      padding: spacing.medium,
      borderRadius: borderRadius.small,
      backgroundColor: colors.laimonFresh,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.small },
    title: { ...text.header3.bold, flexShrink: 1 },
    line: { height: 1, backgroundColor: colors.black2 },
    text: { ...text.paragraph2.normal, flex: 1 },
  });
