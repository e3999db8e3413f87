/** Whether the photo of an analysis with this outcome can be sent again. */
export const canSendAgain = ({ kind, isPhotoFine }: { kind: string; isPhotoFine?: boolean }) =>
  kind === 'unreachable' || Boolean(isPhotoFine);
