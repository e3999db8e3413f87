import { Dimensions } from 'react-native';
import { checkSystemNavBarExist } from '@/ui/scale';

/** On low windows Android's on-screen buttons would cover ours. */
export const roomBelow = checkSystemNavBarExist() && Dimensions.get('window').height < 700 ? 100 : 0;
