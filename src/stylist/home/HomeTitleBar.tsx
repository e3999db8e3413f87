import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStartIsOver } from '@/navigation/useStartIsOver';
import { Image } from '@/ui/Image';
import { latePart } from '@/ui/latePart';

const Heart = latePart(async () => (await import('@/looks/Heart')).Heart);

/** The app's logo or another component, and the button that opens the favorites. */
export function HomeTitleBar({ customLeftComponent }: { customLeftComponent?: ReactNode }) {
  const isStartOver = useStartIsOver();
  return (
    <View style={styles.bar}>
      {customLeftComponent || (
        <Image
          source={require('../../../assets/images/TitleBar/TitleIcon.png')}
          alt="Orvelle"
          contentFit="contain"
          style={styles.logo}
        />
      )}
      {isStartOver && <Heart />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 2,
    marginBottom: 12,
    paddingLeft: 20,
    paddingRight: 4,
  },
  logo: { width: 43.58, height: 36 },
});
