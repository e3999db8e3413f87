import { colorTypePictures } from 'assets/images/colorTypePictures';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ColorType } from '@/api/handbooks';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/KeyboardLargeButton';
import { NavBar } from '@/ui/NavBar';
import { getScreenSize } from '@/ui/scale';
import { Body } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** The color types as pictures, two in a row, to choose one by hand. */
export default function ChooseColortypeScreen() {
  const styles = useStyles(pageStyles);
  const navigation = useTypedNavigation();
  const { color_type_id, gender } = useAccountContext();
  const { colorTypes } = useHandbooksContext();
  const saveProfile = useSaveProfile();
  const [chosen, setChosen] = useState(color_type_id);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.CTChangeManualView), []);

  async function save() {
    if (await saveProfile({ color_type_id: chosen })) navigation.pop();
  }
  function confirm() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CTChangeManualFinish);
    navigation.navigate(ScreenNames.confirmation, {
      save: strings.save,
      confirmationText: strings.chooseColortype_confirmationTitle,
      warning: '',
      imageSource: colorTypePictures[gender][chosen ?? 0],
      imageStyle: styles.picture,
      imageSubtitle: colorTypes.find((type) => type.color_type_id === chosen)?.title ?? '',
      markPosition: { top: 4, right: 4 },
      onConfirm: save,
    });
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavBar title={strings.chooseColortype_chooseColortypeTitle} />
      <ScrollView contentContainerStyle={styles.tiles}>
        {colorTypes.map((type) => (
          <Tile
            key={type.color_type_id}
            type={type}
            picture={colorTypePictures[gender][type.color_type_id]}
            isChosen={type.color_type_id === chosen}
            onPress={() => setChosen(type.color_type_id)}
          />
        ))}
      </ScrollView>
      <LargeButton text={strings.save} bottomBar disabled={chosen === color_type_id} onPress={confirm} />
    </SafeAreaView>
  );
}

type TileProps = { type: ColorType; picture?: number; isChosen: boolean; onPress: () => void };

function Tile({ type, picture, isChosen, onPress }: TileProps) {
  const styles = useStyles(pageStyles);
  return (
    <JitterTouchableOpacity
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <Image source={picture} style={styles.picture} />
      <Body style={styles.title}>{type.title}</Body>
      {isChosen && <Icon name="check" color={styles.chosen.borderColor} style={styles.mark} />}
    </JitterTouchableOpacity>
  );
}

const tileSize = getScreenSize().width / 2 - 19;

const pageStyles = ({ colors, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 19 },
    tile: {
      width: tileSize,
      height: tileSize,
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: 4,
      borderWidth: 1,
      borderColor: colors.white,
      borderRadius: borderRadius.medium,
    },
    chosen: { borderColor: colors.primary },
    picture: { width: 150, height: 150, resizeMode: 'contain', flexShrink: 1 },
    title: { marginBottom: 10 },
    mark: { position: 'absolute', top: 12, right: 12 },
  });
