import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { LargeButton } from '@/ui/LargeButton';
import { NavBar } from '@/ui/NavBar';
import { InvitationPage } from './InvitationPage';

/** Explains once what the photo is for. */
export function TakeOutfitPhotoIntro({ onButtonPress }: { onButtonPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <InvitationPage title={strings.outfitPhotoIntro_title} text={strings.outfitPhotoIntro_subtitle}>
        <LargeButton text={strings.gotIt} onPress={onButtonPress} />
      </InvitationPage>
      <View style={[styles.header, { top }]}>
        <NavBar />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', left: 0, right: 0 },
});
