import { View } from 'react-native';
import { BackButton } from '../BackButton';
import { CloseButton, LightButton, OptionButton, TransparentButton } from '../buttons';
import { Checkmark as CheckmarkBadge } from '../CheckmarkBadge';
import { CloseModalButton } from '../CloseModalButton';
import { Cross } from '../Cross';
import { ForwardArrow } from '../ForwardArrow';
import { LargeButton as FullWidthLargeButton } from '../FullWidthLargeButton';
import { Icon } from '../icons/Icon';
import { LargeButton as KeyboardLargeButton } from '../KeyboardLargeButton';
import { LargeButton } from '../LargeButton';
import { NavBar } from '../NavBar';
import { press, shown } from './shown';

const long = 'Ausgewählte Kleidungsstücke zum Kleiderschrank hinzufügen';

export const buttonGallery = [
  shown('NavBar', {
    'with a title': <NavBar title="My style" onBackButtonPress={press} />,
    'long title': <NavBar title="Persönliche Farbpalette für den Herbst" onBackButtonPress={press} />,
    'with a child at the right': (
      <NavBar title="Wardrobe" onBackButtonPress={press}>
        <CloseButton color="black" onPress={press} style={{ marginRight: 16 }} />
      </NavBar>
    ),
    'without back button': <NavBar title="My style" hideBackButton />,
    dark: (
      <View style={{ backgroundColor: '#111111' }}>
        <NavBar title="Camera" dark onBackButtonPress={press} />
      </View>
    ),
  }),
  shown('LargeButton', {
    enabled: <LargeButton text="Continue" onPress={press} />,
    secondary: <LargeButton text="Continue" secondary onPress={press} />,
    disabled: <LargeButton text="Continue" disabled onPress={press} />,
    'disabled secondary': <LargeButton text="Continue" secondary disabled onPress={press} />,
    'as written': <LargeButton text="Continue" uppercase={false} onPress={press} />,
    'long text': <LargeButton text={long} withArrow onPress={press} />,
    loading: <LargeButton text="Continue" isLoading onPress={press} />,
    'loading, long text': <LargeButton text="Weiter zum Kleiderschrank" isLoading onPress={press} />,
    withArrow: <LargeButton text="Continue" withArrow onPress={press} />,
    withCheckmark: <LargeButton text="Done" secondary withCheckmark onPress={press} />,
    withPlus: <LargeButton text="Add" withPlus onPress={press} />,
    withChevron: <LargeButton text="Season" secondary withChevron onPress={press} />,
    withReload: <LargeButton text="Try again" secondary withReload iconBeforeTitle onPress={press} />,
    withReloadWhite: <LargeButton text="Try again" withReloadWhite iconBeforeTitle onPress={press} />,
    CustomIcon: <LargeButton text="Wardrobe" CustomIcon={<Icon name="hanger" color="white" />} onPress={press} />,
  }),
  shown('LargeButton, full width', {
    enabled: <FullWidthLargeButton text="Save" onPress={press} />,
    secondary: <FullWidthLargeButton text="Save" secondary onPress={press} />,
    disabled: <FullWidthLargeButton text="Save" disabled onPress={press} />,
    'long text': <FullWidthLargeButton text={long} onPress={press} />,
  }),
  shown('LargeButton, above the keyboard', {
    enabled: <KeyboardLargeButton text="Send" onPress={press} />,
    secondary: <KeyboardLargeButton text="Send" secondary onPress={press} />,
    disabled: <KeyboardLargeButton text="Send" disabled onPress={press} />,
    'with bottom bar': <KeyboardLargeButton text="Send" bottomBar onPress={press} />,
  }),
  shown('LightButton', {
    plain: <LightButton text="Show more" onPress={press} />,
    'with an arrow': <LightButton text="Show more" arrow onPress={press} />,
  }),
  shown('TransparentButton', {
    enabled: <TransparentButton text="Skip" onPress={press} />,
    disabled: <TransparentButton text="Skip" disabled onPress={press} />,
  }),
  shown('OptionButton', {
    plain: <OptionButton text="Spring" backGroundColor="#181B26" onPress={press} />,
    gradient: <OptionButton text="Spring" isGradient onPress={press} />,
    disabled: <OptionButton text="Spring" isDisabled onPress={press} />,
  }),
  shown('Small buttons', {
    BackButton: <BackButton onPress={press} />,
    CloseButton: <CloseButton color="#181B26" onPress={press} />,
    CloseModalButton: <CloseModalButton onPress={press} />,
  }),
  shown('Marks', {
    ForwardArrow: <ForwardArrow color="#181B26" />,
    'ForwardArrow bold': <ForwardArrow color="#181B26" bold />,
    Cross: <Cross />,
    'Checkmark badge': (
      <View style={{ width: 72, height: 72, borderRadius: 12, backgroundColor: '#F6F1EE' }}>
        <CheckmarkBadge active />
      </View>
    ),
  }),
];
