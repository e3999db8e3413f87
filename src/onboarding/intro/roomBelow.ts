import { Dimensions } from 'react-native';
import { checkSystemNavBarExist } from '@/ui/scale';

/** In low windows Android's navigation bar would cover our buttons: leave room for it. */
export const roomBelow = checkSystemNavBarExist() && Dimensions.get('window').height < 700 ? 100 : 0;
