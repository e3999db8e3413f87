import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/ui/motion/nativeDriver';
import { moderateScale } from '@/ui/scale';
import { textSize } from '@/ui/typography';
import { StoryHeading } from '../slides/StoryHeading';

const headlines = [
  ['Enhance your natural', 'beauty with your Color', 'palette and Style guide'],
  ['Right colors make you look', 'fresh, the right prints', 'accentuate your features'],
  ['Embrace your uniqueness', 'with a personalized style'],
  ['Check if the clothes match', 'you'],
  ['Learn to style your clothes', 'and give them a fresh look'],
  ['Let your AI stylist help you', 'with your everyday style', 'dilemmas'],
  ['Discover your personal', 'catalog'],
  ['Where all the clothes', 'complement you'],
  ['From many of the brands', 'you love'],
];

/** Shows one headline at a time: a new one fades in once the old one has faded out. */
export function AnimatedText({ slide }: { slide: number }) {
  const [shown, setShown] = useState(slide);
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (slide === shown) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 300, easing: Easing.inOut(Easing.sin), useNativeDriver });
    fade(0).start();
    const timer = setTimeout(() => {
      setShown(slide);
      fade(1).start();
    }, 301);
    return () => clearTimeout(timer);
  }, [slide, shown, opacity]);
  return (
    <Animated.View style={[styles.box, { opacity }]}>
      <StoryHeading style={styles.text}>{headlines[shown].join(' ')}</StoryHeading>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { height: moderateScale(102), justifyContent: 'center' },
  text: textSize(25, 34),
});
