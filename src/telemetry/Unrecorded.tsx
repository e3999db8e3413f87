import { View, type ViewProps } from 'react-native';

const mark = { dataSet: { recording: 'off' } };

/** Hides what is inside from the session recording: faces, mostly. */
export const Unrecorded = (props: ViewProps) => <View {...props} {...mark} />;
