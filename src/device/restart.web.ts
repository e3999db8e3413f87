export const restartApp = () => location.reload();
