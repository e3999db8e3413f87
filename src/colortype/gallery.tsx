import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { CheckmarkButton } from '@/ui/controls/CheckmarkButton';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import { ElevateProfileCard } from '@/ui/controls/ElevateProfileCard';
import { ImageText, icons } from '@/ui/controls/ImageText';
import { ModalHeadLine } from '@/ui/controls/ModalHeadLine';
import { RadioButton } from '@/ui/controls/RadioButton';
import { RadioButtonNew } from '@/ui/controls/RadioButtonNew';
import { SelectableCard } from '@/ui/controls/SelectableCard';
import { press, shown } from '@/ui/gallery/shown';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { Body } from '@/ui/Text';
import { AccuracyImprove } from './AccuracyImprove';
import { ColorPalette } from './ColorPalette';
import { ColorTypeMethod } from './description/ColorTypeMethod';
import { CatalogActionSheet } from './palette/CatalogActionSheet';
import { ColorPaletteModal } from './palette/ColorPaletteModal';

const palette = '#FFFFFF #0B1F4B #C4002F #00693E #1C39BB #8B0A50 #5A5F66 #B0E0F0'.split(' ');

/** Controls that the pages about types share. */
export const types = [
  shown('RadioButton', {
    empty: <RadioButton onCheckPressed={press} aria-label="Natural" />,
    chosen: <RadioButton isChecked onCheckPressed={press} aria-label="Natural" />,
  }),
  shown('RadioButtonNew', {
    'empty, with an outline': <RadioButtonNew onCheckPressed={press} aria-label="Natural" style={{ borderWidth: 1 }} />,
    chosen: <RadioButtonNew isChecked onCheckPressed={press} aria-label="Natural" />,
  }),
  shown('SelectableCard', { 'chosen when pressed': <Card /> }),
  shown('CheckmarkButton', {
    empty: <CheckmarkButton active={false} onPress={press} />,
    chosen: <CheckmarkButton active onPress={press} />,
  }),
  shown('ModalHeadLine', { plain: <ModalHeadLine onPress={press} /> }),
  shown('CloseButton, dark', { plain: <DarkCloseButton onPress={press} /> }),
  shown('ColorPalette', {
    'part of a larger one': <ColorPalette palette={palette} amountOfColors={40} openColorCatalog />,
    'three colors': <ColorPalette palette={palette.slice(2, 5)} amountOfColors={20} />,
  }),
  shown('CatalogActionSheet', {
    plain: <Opened sheet={(visible, setVisible) => <CatalogActionSheet visible={visible} setVisible={setVisible} />} />,
  }),
  shown('ColorPaletteModal', {
    'Light Summer': (
      <Opened
        sheet={(visible, setVisible) => (
          <ColorPaletteModal selectedColorTypeId={35} modalVisible={visible} setModalVisible={setVisible} />
        )}
      />
    ),
  }),
  shown('ColorTypeMethod', { plain: <ColorTypeMethod /> }),
  shown('AccuracyImprove', {
    plain: (
      <AccuracyImprove
        title="Get a more accurate result"
        text="Take the Style Quiz to refine your Style Type"
        buttonText="Take Style Quiz"
        icon={<Icon name="quiz" size={20} />}
        color="#F5EEFC"
        onPress={press}
      />
    ),
  }),
  shown('ElevateProfileCard', {
    'with a tip': (
      <ElevateProfileCard
        title="Retake a selfie"
        description="Hold a white sheet of paper in front of you"
        tip="stand by a window"
        needsSegment={Object.entries(icons).map(([name, icon]) => (
          <ImageText key={name} icon={icon} text={name.toLowerCase()} />
        ))}
        onPress={press}
      />
    ),
  }),
];

function Opened({ sheet }: { sheet: (isVisible: boolean, setIsVisible: (isVisible: boolean) => void) => ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <LargeButton text="Open" onPress={() => setIsVisible(true)} />
      {sheet(isVisible, setIsVisible)}
    </>
  );
}

function Card() {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <View style={{ padding: 16 }}>
      <SelectableCard isSelected={isSelected} setSelected={() => setIsSelected(!isSelected)}>
        <Body>Natural</Body>
      </SelectableCard>
    </View>
  );
}
