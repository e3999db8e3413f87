export default function MaleStayTunedScreen() {
  return null;
}
