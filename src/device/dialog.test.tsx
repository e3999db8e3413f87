import { showDialog } from './dialog';
import { isIOS } from './platform';

/** Stands in for Android's native question box. */
const mockShowAlert = jest.fn<void, [box: { cancelable: boolean }]>();
jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  default: { getConstants: () => ({}), showAlert: mockShowAlert },
}));

const onAndroid = isIOS ? test.skip : test; // iPhones have no back button

onAndroid("the phone's back button closes a question, unless cancelling does something", () => {
  showDialog('Saved');
  showDialog('Sign out?', '', [{ text: 'Cancel', style: 'cancel' }, { text: 'OK' }]);
  showDialog('Not saved', '', [{ text: 'Give up', style: 'cancel', onPress() {} }, { text: 'Again' }]);
  showDialog('Which one?', '', [{ text: 'A' }, { text: 'B' }]);
  expect(mockShowAlert.mock.calls.map(([{ cancelable }]) => cancelable)).toEqual([true, true, false, false]);
});
