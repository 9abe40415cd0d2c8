let changes = 0;

/** For work that takes its time: tells afterwards whether the app still acts for the same doctor. */
export function rememberDoctor() {
  const changesBefore = changes;
  return () => changesBefore === changes;
}

/** A logout counts as one. */
export function noteDoctorChange() {
  changes += 1;
}
