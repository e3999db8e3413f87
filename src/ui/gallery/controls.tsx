import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Badge } from '../controls/Badge';
import { CarouselWrapper } from '../controls/CarouselWrapper';
import { CheckBox } from '../controls/CheckBox';
import { Checkmark } from '../controls/Checkmark';
import { CircleProgress } from '../controls/CircleProgress';
import { CloseIcon } from '../controls/CloseIcon';
import { Divider } from '../controls/Divider';
import { ElevationBlock } from '../controls/ElevationBlock';
import { FilterOption } from '../controls/FilterOption';
import { ListItem } from '../controls/ListItem';
import { ListOption } from '../controls/ListOption';
import { PickerWheel } from '../controls/PickerWheel';
import { ProgressBar } from '../controls/ProgressBar';
import { RadioCheckbox } from '../controls/RadioCheckbox';
import { RedCheckbox } from '../controls/RedCheckbox';
import { RedRadioButton } from '../controls/RedRadioButton';
import { StoriesCounterBar } from '../controls/StoriesCounterBar';
import { Toggle } from '../controls/Toggle';
import { Icon } from '../icons/Icon';
import { LargeButton } from '../LargeButton';
import { Body, TinyBody } from '../Text';
import { press, shown } from './shown';

export const controlGallery = [
  shown('CheckBox', {
    empty: <CheckBox onChecked={press} aria-label="Season" />,
    checked: <CheckBox defaultValue onChecked={press} aria-label="Season" />,
    colored: <CheckBox defaultValue color="#F8545D" onChecked={press} aria-label="Season" />,
  }),
  shown('PickerWheel', { turning: <Wheel /> }),
  shown('RedCheckbox', {
    empty: <RedCheckbox onChecked={press} aria-label="Season" />,
    checked: <RedCheckbox defaultValue onChecked={press} aria-label="Season" />,
    'checked from outside': <RedCheckbox externalIsChecked onChecked={press} aria-label="Season" />,
  }),
  shown('RedRadioButton', {
    empty: <RedRadioButton onCheckPressed={press} aria-label="Season" />,
    chosen: <RedRadioButton value onCheckPressed={press} aria-label="Season" />,
  }),
  shown('Toggle', {
    off: <Toggle isOn={false} onChange={press} />,
    on: <Toggle isOn onChange={press} />,
    disabled: <Toggle isOn disabled onChange={press} />,
  }),
  shown('RadioCheckbox', { empty: <RadioCheckbox />, chosen: <RadioCheckbox value /> }),
  shown('Checkmark', { plain: <Checkmark />, bold: <Checkmark strokeWidth={3} /> }),
  shown('ListItem', {
    'leads on': <ListItem text="Age" onPress={press} />,
    unchecked: <ListItem text="25 to 34" checkable />,
    checked: <ListItem text="Bequeme und alltagstaugliche Freizeitkleidung" checkable checked />,
    disabled: <ListItem text="35 to 44" checkable disabled />,
  }),
  shown('FilterOption', { 'press to change': <Options /> }),
  shown('CircleProgress', {
    percent: <Ring size={130} />,
    'with an icon': (
      <Ring size={42} backgroundColor="rgba(248, 84, 93, 0.2)" progressColor="#F8545D">
        <Icon name="hanger" size={20} color="#F8545D" />
      </Ring>
    ),
  }),
  shown('ListOption', {
    plain: (
      <ListOption onPress={press}>
        <Body>Category</Body>
      </ListOption>
    ),
  }),
  shown('Divider', { plain: <Divider /> }),
  shown('Badge', { plain: <Badge text="New" color="#FFE082" style={{ alignSelf: 'flex-start' }} /> }),
  shown('ElevationBlock', {
    plain: (
      <ElevationBlock>
        <TinyBody>A card that floats over the page</TinyBody>
      </ElevationBlock>
    ),
  }),
  shown('CloseIcon', {
    'on a banner': (
      <View style={{ width: 120, height: 60, padding: 16, backgroundColor: '#181B26' }}>
        <CloseIcon onPress={press} />
      </View>
    ),
  }),
  shown('StoriesCounterBar', {
    'third of five': <StoriesCounterBar currentSlide={2} slidesLength={5} />,
    'on light tracks': <StoriesCounterBar currentSlide={2} slidesLength={5} isLightEmptyColor />,
    'twelve slides on four bars': <StoriesCounterBar currentSlide={3} slidesLength={12} barsAmount={4} />,
  }),
  shown('ProgressBar', { 'moves when pressed': <Progress /> }),
  shown('CarouselWrapper', {
    plain: (
      <CarouselWrapper headerText="New in your size" onActionButtonPress={press}>
        <Cards />
      </CarouselWrapper>
    ),
    'long title, with a text': (
      <CarouselWrapper
        headerText="Empfehlungen für deinen Kleidungsstil"
        text="Every week anew"
        onActionButtonPress={press}
      >
        <Cards />
      </CarouselWrapper>
    ),
  }),
];

function Progress() {
  const [percentage, setPercentage] = useState(20);
  return (
    <>
      <ProgressBar percentage={percentage} />
      <LargeButton text="Further" secondary onPress={() => setPercentage((percentage + 40) % 120)} />
    </>
  );
}

function Cards() {
  return (
    <View style={{ flexDirection: 'row', gap: 8, paddingHorizontal: 16 }}>
      {['#F6F1EE', '#FFE6DB', '#E1F2FF'].map((backgroundColor) => (
        <View key={backgroundColor} style={{ width: 100, height: 120, borderRadius: 12, backgroundColor }} />
      ))}
    </View>
  );
}

function Options() {
  const [chosen, setChosen] = useState('Tops');
  return ['Tops', 'Bottoms'].map((title) => (
    <FilterOption key={title} title={title} active={title === chosen} onPress={() => setChosen(title)} />
  ));
}

function Ring(props: Omit<ComponentProps<typeof CircleProgress>, 'progress'>) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(
    () => Animated.timing(progress, { toValue: 70, duration: 2000, useNativeDriver: false }).start(),
    [progress],
  );
  return <CircleProgress {...props} progress={progress} />;
}

function Wheel() {
  const [value, setValue] = useState('15');
  return <PickerWheel aria-label="Minute" values={['00', '15', '30', '45']} value={value} onChange={setValue} />;
}
