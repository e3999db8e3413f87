import { createLocalizaedString } from '@/i18n/localized';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Tip } from './Tip';
import { useColorAnalysisTip } from './useColorAnalysisTip';

const texts = createLocalizaedString({
  en_US: { title: 'Low accuracy of Color Analysis' },
  es_419: async () => ({ title: 'Tu análisis de color es poco preciso' }),
  fr_FR: async () => ({ title: 'Ton analyse des couleurs est peu précise' }),
  it_IT: async () => ({ title: 'La tua analisi del colore è poco precisa' }),
  de_DE: async () => ({ title: 'Deine Farbanalyse ist noch ungenau' }),
});

/** Tells the user that their colors could be analyzed more accurately. */
export function ColorAnalysisTip() {
  const { showTip, tipClickHandle, tipRemoveHandle } = useColorAnalysisTip();
  if (!showTip) return null;
  return (
    <Tip
      title={texts.title}
      description={strings.elevate}
      icon={<Icon name="color" />}
      onPress={tipClickHandle}
      onClose={tipRemoveHandle}
    />
  );
}
