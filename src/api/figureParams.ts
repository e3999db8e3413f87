import { revealMeasurementLocalizedString } from '@/general/units';
import { setBodyParams } from '@/state/actions';
import type { AppDispatch, RootState } from '@/state/store';
import { rememberUser } from './credentials';
import { getFigureProblems } from './profileAPI';

/**
 * Puts the user's measurements, as they are shown, and the problems of their figure into the store. Nothing reads them
 * there yet. Never rejects.
 */
export const storeFigureParams = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const body = getState().queryEntities.account?.body_measurements;
  const isSameUser = rememberUser();
  const reply = await getFigureProblems();
  if (!body || !reply || !isSameUser()) return;
  const measurements = {
    height: revealMeasurementLocalizedString(body.height, true),
    neck: revealMeasurementLocalizedString(body.neck),
    shoulders: revealMeasurementLocalizedString(body.shoulders),
    chest: revealMeasurementLocalizedString(body.chest),
    waist: revealMeasurementLocalizedString(body.waist),
    hips: revealMeasurementLocalizedString(body.hips),
    legCircumference: revealMeasurementLocalizedString(body.leg_circumference),
    legLength: revealMeasurementLocalizedString(body.leg_length),
    handGirth: revealMeasurementLocalizedString(body.hand_girth),
    wrist: revealMeasurementLocalizedString(body.wrist),
  };
  dispatch(setBodyParams({ results: reply.figure_problems, measurements }));
};
