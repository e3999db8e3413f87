import { View, type ViewProps } from 'react-native';

const mark = { dataSet: { recording: 'off' } };

/** The session recording leaves out what carries this mark: faces, mostly. */
export const Unrecorded = (props: ViewProps) => <View {...props} {...mark} />;
