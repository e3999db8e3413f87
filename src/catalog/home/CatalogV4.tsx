import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import { Loader } from '@/ui/Loader';
import { PageScroll } from '@/ui/PageScroll';
import { checkIfSmallScreen } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { TopBar } from '../parts/TopBar';

interface Props {
  /** Without it there is no back button. */
  onBack?: () => void;
  onPersonalShopBannerPress: () => void;
  onLiveCatalogsBannerPress: () => void;
}

/** The newest catalog. The user first chooses between items for their style and the shops' own sites. */
export function CatalogV4({ onBack, onPersonalShopBannerPress, onLiveCatalogsBannerPress }: Props) {
  const styles = useStyles(pageStyles);
  const { colors } = useTheme();
  const { partnersDynamicIcons, widgetStores } = useHandbooksContext();
  const partners = partnersDynamicIcons.flatMap(({ static_resource }) => static_resource?.[0]?.uri ?? []);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TopBar withArrowBack={Boolean(onBack)} onBackButtonPress={onBack} />
      <PageScroll contentContainerStyle={styles.content}>
        <Banner
          icons={partners.slice(0, 3)}
          more={147}
          color={colors.lightPurple}
          title={strings.catalogV4_personalShopBanner_header}
          text={strings.catalogV4_personalShopBanner_description}
          button={strings.catalogV4_personalShopBanner_button}
          onPress={onPersonalShopBannerPress}
        />
        <Banner
          icons={widgetStores.slice(0, 3).map(({ icon_url }) => icon_url)}
          more={widgetStores.length - 3}
          color={colors.wardrobePhoto}
          title={strings.catalogV4_liveCatalogsBanner_header}
          text={strings.catalogV4_liveCatalogsBanner_description}
          button={strings.catalogV4_liveCatalogsBanner_button}
          onPress={onLiveCatalogsBannerPress}
        />
      </PageScroll>
    </SafeAreaView>
  );
}

interface BannerProps {
  /** Logos of shops, as addresses of pictures. */
  icons: string[];
  /** The number of shops besides these. */
  more: number;
  color: string;
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

function Banner({ icons, more, color, title, text, button, onPress }: BannerProps) {
  const styles = useStyles(pageStyles);
  return (
    <View style={[styles.banner, { backgroundColor: color }]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.icons}>
        {icons.length === 0 && <Loader size="large" />}
        {icons.map((uri) => (
          <Circle key={uri}>
            <Image source={uri} alt="" style={styles.icon} />
          </Circle>
        ))}
        {icons.length > 0 && more > 0 && (
          <Circle>
            <Text style={styles.more}>{`+${more}${strings.catalogV4_personalShopBanner_more_partners}`}</Text>
          </Circle>
        )}
      </View>
      <LargeButton text={button} uppercase={false} withArrow onPress={onPress} style={styles.button} />
    </View>
  );
}

/** A logo in a circle that overlaps the one before. */
function Circle({ children }: { children: ReactNode }) {
  return <View style={useStyles(pageStyles).circle}>{children}</View>;
}

const pageStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { gap: spacing.medium, padding: spacing.medium },
    banner: {
      alignItems: 'center',
      gap: spacing.medium,
      paddingHorizontal: spacing.medium,
      paddingVertical: checkIfSmallScreen() ? spacing.medium : spacing.large,
      borderRadius: 20,
    },
    title: { ...text.display, textAlign: 'center' },
    text: {
      ...text.header4.normal,
      fontWeight: '400',
      letterSpacing: -0.4,
      textAlign: 'center',
    },
    icons: { flexDirection: 'row', justifyContent: 'center', height: 70, paddingLeft: spacing.medium },
    circle: {
      width: 70,
      height: 70,
      alignItems: 'center',
      justifyContent: 'center',
      marginLeft: -spacing.medium,
      borderRadius: 35,
      borderWidth: 1,
      borderColor: colors.gray21,
      overflow: 'hidden',
      backgroundColor: colors.white,
    },
    icon: { width: '100%', height: '100%' },
    more: { ...text.paragraph2.bold, letterSpacing: -0.5, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });
