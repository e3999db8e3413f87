import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Services } from '@/analysis/services';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { setFlowParams } from '@/state/actions';
import { CatalogType } from '@/state/enums';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { LargeButton as FullWidthLargeButton } from '@/ui/FullWidthLargeButton';
import { Image } from '@/ui/Image';
import { Body, Header } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useInStoreShoppingPress } from '../useInStoreShoppingPress';

const pictures = {
  women: require('../../../assets/images/Services/suitsMe.png'),
  men: require('../../../assets/images/Services/suitsMeMen.png'),
};

/** "Does it suit me?" Introduces the check of a garment: the user picks one from the catalog or takes a photo. */
export default function DezovUrCardScreen() {
  const styles = useStyles(cardStyles);
  const { gender } = useAccountContext();
  const { goBack, push } = useTypedNavigation();
  const dispatch = useAppDispatch();
  const takePhoto = useInStoreShoppingPress();
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.SMWelcome), []);

  function close(event: string) {
    dispatch(setFlowParams({ service: Services.DezovUr }));
    KivAnalytics.sendEvent(event);
    goBack();
  }
  /** Opens the list on top of the whole catalog. The back button leads there first, then to where the user was. */
  function openCatalog() {
    close(AnalyticsEventsEnum.SMSelectCatalog);
    const list = { catalogType: CatalogType.getInspired, title: strings.dezovUrCardScreen_headerText };
    push(ScreenNames.newCatalogInit, list);
    push(ScreenNames.newCatalogFlatList, list);
  }
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.card}>
        <Image source={gender === 'MALE' ? pictures.men : pictures.women} contentFit="contain" style={styles.picture} />
        <View style={styles.texts}>
          <Header role="heading">{strings.dezovUrCardScreen_headerText}</Header>
          <Body>{strings.dezovUrCardScreen_description1}</Body>
          <Body>{strings.dezovUrCardScreen_description2}</Body>
        </View>
        <FullWidthLargeButton
          isAtFoot={false}
          text={strings.dezovUrCardScreen_selectFromCatalog}
          onPress={openCatalog}
          style={styles.button}
        />
        <View style={styles.line} />
        <FullWidthLargeButton
          isAtFoot={false}
          text={strings.dezovUrCardScreen_continue}
          onPress={() => {
            close(AnalyticsEventsEnum.SMStart);
            takePhoto();
          }}
          style={styles.button}
        />
        <DarkCloseButton style={styles.close} />
      </View>
    </SafeAreaView>
  );
}

const cardStyles = ({ colors, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, padding: spacing.medium, backgroundColor: colors.black },
    // the background of the pictures
    card: { flex: 1, borderRadius: borderRadius.medium, overflow: 'hidden', backgroundColor: '#F9E6DC' },
    picture: { flex: 1 },
    texts: { gap: spacing.extraSmall, padding: spacing.mediumPlus, backgroundColor: colors.white },
    button: { minHeight: 63, justifyContent: 'center' },
    line: { height: 1, backgroundColor: colors.white },
    close: { position: 'absolute', top: spacing.extraSmall, right: spacing.extraSmall },
  });
