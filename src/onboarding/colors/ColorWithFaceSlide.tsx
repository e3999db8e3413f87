import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorPalleteNew } from '@/colortype/ColorPalleteNew';
import { briefPalette } from '@/colortype/colorTypes';
import { useColorType } from '@/colortype/palettes';
import { useLastTaskPhoto } from '@/colortype/useLastTaskPhoto';
import { ChangeColorTypeModal } from '@/styleformula/ChangeColorTypeModal';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ModalType, useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { SlideHeading } from '../slides/SlideHeading';
import { ResultButtons } from './ResultButtons';

const reportView = () => KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingColorTypeConfirmView);

interface Props {
  onContinue: () => void;
  /** Leads back to the selfie. */
  onRetakeSelfie: () => void;
}

/**
 * Shows the colors found in the selfie around the user's face, and asks whether they are right. English in every
 * language.
 */
export function ColorWithFaceSlide({ onContinue, onRetakeSelfie }: Props) {
  const styles = useStyles(slideStyles);
  const colorType = useColorType();
  const photo = useLastTaskPhoto();
  const { setupModal, setModalVisible } = useModal();
  useFocusEffect(useCallback(() => reportView(), []));

  function confirm() {
    reportView();
    onContinue();
  }
  function decline() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingColorTypeEdit);
    const element = (
      <ChangeColorTypeModal
        onRetakeSelfie={() => {
          setModalVisible(false);
          onRetakeSelfie();
        }}
      />
    );
    setupModal({ element, modalType: ModalType.changeColorType });
  }

  return (
    <View style={styles.slide}>
      <SlideHeading>{'Check if these colors\nlook good on you'}</SlideHeading>
      <View style={styles.box}>
        <Text style={styles.name}>{colorType?.title}</Text>
        <ColorPalleteNew photo={photo ?? ''} pallete={briefPalette(colorType)} style={styles.wheel} />
      </View>
      <ResultButtons text="I love them" onPress={confirm} otherText="I don't like them" onOtherPress={decline} />
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignSelf: 'stretch', gap: spacing.medium },
    box: {
      flex: 1,
      minHeight: 0,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.medium,
      overflow: 'hidden',
      borderRadius: borderRadius.large,
      backgroundColor: colors.gray17,
    },
    name: text.display,
    wheel: { flexShrink: 0 },
  });
