import { StyleSheet, View } from 'react-native';
import { useStartIsOver } from '@/navigation/useStartIsOver';
import { Image } from '@/ui/Image';
import { latePart } from '@/ui/latePart';

const Heart = latePart(async () => (await import('@/looks/Heart')).Heart);

/** The app's mark over the home screen, and the way to the favorites. */
export function HomeTitleBar() {
  const isStartOver = useStartIsOver();
  return (
    <View style={styles.bar}>
      <Image
        source={require('../../assets/images/TitleBar/TitleIcon.png')}
        alt="Orvelle"
        contentFit="contain"
        style={styles.logo}
      />
      {isStartOver && <Heart />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { width: 43.58, height: 36 },
});
