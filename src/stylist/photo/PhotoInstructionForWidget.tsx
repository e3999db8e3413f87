import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { ScreenNames, TabsEnum } from '@/navigation/screenNames';
import { preloadScreen } from '@/navigation/stackScreens';
import { Frost } from '@/ui/Frost';
import { Image } from '@/ui/Image';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { moderateScale } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import type { PhotoForWidgetParams } from '../screens';

const wornPictures = {
  FEMALE: require('../../../assets/images/Services/PictureInstruction/PhotoTip6.png'),
  MALE: require('../../../assets/images/men/PhotoTip6.png'),
};

/** Explains the two ways to photograph a garment. The caller decides what follows. */
export default function PhotoInstructionForWidget({ route }: ScreenProps<PhotoForWidgetParams>) {
  const { onContinue, goBackToMainCloset } = route.params;
  const styles = useStyles(pageStyles);
  const { gender } = useAccountContext();
  const { top, bottom } = useSafeAreaInsets();
  const { navigate, goBack } = useTypedNavigation();
  useEffect(() => preloadScreen('cameraWithGallery'), []);

  function leave() {
    if (goBackToMainCloset) navigate(ScreenNames.Root, { screen: TabsEnum.wardobeTab });
    else goBack();
  }

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, styles.button.margin) }]}>
      <NavBar title={strings.widgetPhotoInstruction_title} onBackButtonPress={leave} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.photos}>
          <View style={styles.lying}>
            <Image
              source={require('../../../assets/images/Services/PictureInstruction/PhotoTip5.png')}
              alt=""
              style={styles.photo}
            />
            <Option text={strings.widgetPhotoInstruction_option1} place={styles.firstOption} />
          </View>
          <View style={styles.worn}>
            <Image source={wornPictures[gender]} alt="" style={styles.photo} />
            <Option text={strings.widgetPhotoInstruction_option2} place={styles.secondOption} />
          </View>
        </View>
        <Text style={styles.text}>
          <Text style={styles.strong}>{strings.widgetPhotoInstruction_option1}: </Text>
          {strings.widgetPhotoInstruction_text1}
          <Text style={styles.strong}>{strings.widgetPhotoInstruction_option2}: </Text>
          {strings.widgetPhotoInstruction_text2}
        </Text>
        <View style={styles.tip}>
          <Icon name="info" size={20} color={styles.tipIcon.color} />
          <Text style={styles.tipText}>
            <Text style={styles.strong}>{strings.photoInstruction_proTip}</Text>
            {strings.photoInstruction_text}
          </Text>
        </View>
      </ScrollView>
      <LargeButton text={strings.nextUpperCase} textWeight="700" withArrow onPress={onContinue} style={styles.button} />
    </View>
  );
}

function Option({ text, place }: { text: string; place: object }) {
  const styles = useStyles(pageStyles);
  return (
    <View style={[styles.option, place]}>
      <Frost intensity={40} color="rgba(17, 17, 17, 0.7)" borderRadius={16} />
      <Icon name="camera" size={20} color={styles.optionText.color} strokeWidth={2} />
      <Text style={styles.optionText}>{text}</Text>
    </View>
  );
}

const pageStyles = ({ colors, text, spacing, borderRadius, elevation }: Theme) => {
  const photo = { width: moderateScale(180), height: moderateScale(247) };
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: { flexGrow: 1, paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
    button: { margin: spacing.medium, marginBottom: 0 },
    photos: { flexDirection: 'row', justifyContent: 'center', marginTop: moderateScale(42) },
    photo: { ...photo, borderRadius: 20 },
    // Android draws elevated views above the others, whatever their zIndex
    lying: { ...photo, transform: [{ rotate: '2deg' }], zIndex: 1, elevation: elevation[3].elevation },
    worn: {
      ...photo,
      ...elevation[3],
      borderRadius: 20,
      backgroundColor: colors.white,
      marginLeft: -38,
      marginTop: 13,
      transform: [{ rotate: '-2deg' }],
    },
    option: {
      position: 'absolute',
      zIndex: 1,
      height: 41,
      paddingHorizontal: spacing.small,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
    },
    firstOption: { top: -16, left: 18 },
    secondOption: { bottom: 36, right: -9 },
    optionText: { ...text.header4.normal, fontWeight: '600', color: colors.white },
    text: {
      ...text.header4.normal,
      ...textSize(16, 20),
      marginTop: moderateScale(40),
    },
    strong: { fontWeight: '600' },
    tip: {
      flexDirection: 'row',
      columnGap: spacing.small,
      marginTop: spacing.small,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.gray12,
    },
    tipIcon: { color: colors.carnation },
    tipText: { ...text.header4.normal, flex: 1, ...textSize(16, 21) },
  });
};
