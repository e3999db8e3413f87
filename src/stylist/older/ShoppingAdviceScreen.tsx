import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { Image } from '@/ui/Image';
import { NavBar } from '@/ui/NavBar';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { WebWidgetSource } from '../flows';
import { useInStoreShoppingPress } from '../useInStoreShoppingPress';

/** Asks where the user wants advice: on a shop's site or in a store. */
export default function ShoppingAdviceScreen() {
  const styles = useStyles(pageStyles);
  const { navigate } = useTypedNavigation();
  const checkInStore = useInStoreShoppingPress();
  return (
    <SafeAreaView style={styles.page}>
      <NavBar title={strings.shoppingAdviceScreen_title} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ShoppingAdviceCard
          picture={require('../../../assets/images/onboarding/shopping.jpg')}
          text={strings.shoppingAdviceScreen_online}
          buttonText={strings.shoppingAdviceScreen_goStore}
          onPress={() => navigate(ScreenNames.webWidgetOnlineShops, { source: WebWidgetSource.getAdvice })}
        />
        <ShoppingAdviceCard
          picture={require('../../../assets/images/onboarding/judge.jpg')}
          text={strings.shoppingAdviceScreen_inStore}
          buttonText={strings.shoppingAdviceScreen_photo}
          onPress={checkInStore}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

interface CardProps {
  picture: number;
  text: string;
  buttonText: string;
  onPress: () => void;
}

/** The whole card is the button; what looks like a button on it only says where it leads. */
function ShoppingAdviceCard({ picture, text, buttonText, onPress }: CardProps) {
  const styles = useStyles(pageStyles);
  return (
    <JitterTouchableOpacity onPress={onPress} style={styles.card}>
      <Image source={picture} contentFit="cover" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      <View style={styles.button}>
        <Text style={styles.buttonText}>{buttonText}</Text>
      </View>
    </JitterTouchableOpacity>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { gap: spacing.medium, padding: spacing.medium },
    card: {
      alignItems: 'center',
      gap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.extraSmall,
      backgroundColor: colors.lightPurple,
    },
    picture: { height: moderateScale(190), aspectRatio: 750 / 674, borderRadius: borderRadius.medium },
    text: text.header3.normal,
    button: {
      alignSelf: 'stretch',
      height: moderateScale(44),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(22),
      backgroundColor: colors.black,
    },
    buttonText: { ...text.header4.normal, color: colors.white },
  });
