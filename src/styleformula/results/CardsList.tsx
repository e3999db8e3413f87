import { colorTypePictures } from 'assets/images/colorTypePictures';
import { StyleSheet, View } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { useColorType } from '@/colortype/palettes';
import { strings } from '@/i18n/strings';
import { useNavigationRules } from '@/navigation/NavigationRulesProvider';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { archetypeById } from '@/styletype/styleTypeTexts';
import { useStyleTypes } from '@/styletype/useStyleTypes';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { BlackButton } from '@/ui/controls/BlackButton';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { clothesPictures } from '@/wardrobe/clothesPictures';
import { useStyleFormulaWays } from '../parts/useStyleFormulaWays';
import { texts } from './texts';
import { useCountUse } from './useCountUse';

/** Links to the results of the user's analyses: colors, style, and clothes that suit both. */
export function CardsList() {
  const { colors } = useTheme();
  const { archetype_id, color_type_id, gender } = useAccountContext();
  const { navigate } = useTypedNavigation();
  const { picturesOf } = useStyleTypes();
  const countUse = useCountUse();
  const { openColorType, openStyleType } = useStyleFormulaWays();
  const { handleNavRules } = useNavigationRules();
  const colorType = useColorType()?.title;

  function open(way: () => void) {
    way();
    countUse();
  }
  function openCatalog() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CatalogMyShop);
    navigate(ScreenNames.newCatalogInit, { title: strings.myShopTitle, catalogType: CatalogType.personalStyleMyShop });
    handleNavRules('personal_style_nested');
  }

  return (
    <>
      <MyStyleResultsCard
        header={colorType ?? texts.colorProfile}
        description={texts.aboutColor}
        picture={colorTypePictures[gender][color_type_id ?? 0]}
        color={colors.laimonFresh}
        onPress={() => open(openColorType)}
      />
      <MyStyleResultsCard
        header={archetypeById(archetype_id) ?? texts.styleType}
        description={texts.aboutStyle}
        picture={picturesOf(archetype_id)[0]}
        color={colors.sundown}
        onPress={() => open(openStyleType)}
      />
      <MyStyleResultsCard
        header={texts.catalog}
        description={texts.aboutCatalog}
        picture={clothesPictures[gender]}
        color={colors.princessCarolyn}
        onPress={openCatalog}
      />
    </>
  );
}

type CardProps = {
  header: string;
  description: string;
  /** A picture that is part of the app, or the address of one of the backend's. */
  picture?: number | string;
  color: string;
  onPress: () => void;
};

function MyStyleResultsCard({ header, description, picture, color, onPress }: CardProps) {
  const styles = useStyles(cardStyles);
  return (
    <Touchable onPress={onPress} style={[styles.card, { backgroundColor: color }]}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.header}>
          {header}
        </Text>
        <Text style={styles.text}>{description}</Text>
        <BlackButton text={texts.shop} style={styles.button} />
      </View>
      <Image source={picture} contentFit="contain" style={styles.picture} />
    </Touchable>
  );
}

const cardStyles = ({ text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
    },
    texts: { flex: 1, gap: spacing.extraSmall },
    header: text.header2.normal,
    text: text.paragraph1.normal,
    button: { width: 165, maxWidth: '100%', marginTop: spacing.extraSmall },
    picture: { width: 110, height: 130, borderRadius: borderRadius.small },
  });
