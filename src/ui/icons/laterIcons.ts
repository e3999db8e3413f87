import Apple from 'lucide-react-native/icons/apple';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import Bell from 'lucide-react-native/icons/bell';
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import Camera from 'lucide-react-native/icons/camera';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Clock from 'lucide-react-native/icons/clock';
import Cloud from 'lucide-react-native/icons/cloud';
import CloudAlert from 'lucide-react-native/icons/cloud-alert';
import CloudCheck from 'lucide-react-native/icons/cloud-check';
import CloudDrizzle from 'lucide-react-native/icons/cloud-drizzle';
import CloudFog from 'lucide-react-native/icons/cloud-fog';
import CloudLightning from 'lucide-react-native/icons/cloud-lightning';
import CloudRain from 'lucide-react-native/icons/cloud-rain';
import CloudSnow from 'lucide-react-native/icons/cloud-snow';
import CloudSun from 'lucide-react-native/icons/cloud-sun';
import Coffee from 'lucide-react-native/icons/coffee';
import Copy from 'lucide-react-native/icons/copy';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import Flower2 from 'lucide-react-native/icons/flower-2';
import Frown from 'lucide-react-native/icons/frown';
import Gem from 'lucide-react-native/icons/gem';
import Gift from 'lucide-react-native/icons/gift';
import Glasses from 'lucide-react-native/icons/glasses';
import Globe from 'lucide-react-native/icons/globe';
import Heart from 'lucide-react-native/icons/heart';
import Image from 'lucide-react-native/icons/image';
import Images from 'lucide-react-native/icons/images';
import Inbox from 'lucide-react-native/icons/inbox';
import Info from 'lucide-react-native/icons/info';
import Languages from 'lucide-react-native/icons/languages';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Leaf from 'lucide-react-native/icons/leaf';
import Link from 'lucide-react-native/icons/link';
import Lock from 'lucide-react-native/icons/lock';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import Menu from 'lucide-react-native/icons/menu';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Minus from 'lucide-react-native/icons/minus';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import Pencil from 'lucide-react-native/icons/pencil';
import PerfumeBottle from 'lucide-react-native/icons/perfume-bottle';
import PersonHeight from 'lucide-react-native/icons/person-height';
import Pointer from 'lucide-react-native/icons/pointer';
import RefreshCcw from 'lucide-react-native/icons/refresh-ccw';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Ruler from 'lucide-react-native/icons/ruler';
import Search from 'lucide-react-native/icons/search';
import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import Settings from 'lucide-react-native/icons/settings';
import Share from 'lucide-react-native/icons/share';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Shirt from 'lucide-react-native/icons/shirt';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Snowflake from 'lucide-react-native/icons/snowflake';
import SportShoe from 'lucide-react-native/icons/sport-shoe';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import Star from 'lucide-react-native/icons/star';
import Sun from 'lucide-react-native/icons/sun';
import SwatchBook from 'lucide-react-native/icons/swatch-book';
import Tag from 'lucide-react-native/icons/tag';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TreePalm from 'lucide-react-native/icons/tree-palm';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { type IconDrawing, ownIcon } from './ownIcon';

const smallHanger = ['M11 7.6V6.8A1.9 1.9 0 1 0 9 4.9', 'M13.5 17.5H4.2a1.6 1.6 0 0 1-1-2.9L11 8.6l6.4 4.9'];

/**
 * The icons that only later screens show: a file of its own, which loads after the start. Those from lucide are imported
 * singly, as the package's main entry loads all 2,500.
 */
export const laterIcons = {
  down: ChevronDown,
  arrowUpRight: ArrowUpRight,
  minus: Minus,
  menu: Menu,
  settings: Settings,
  search: Search,
  filter: SlidersHorizontal,
  grid: LayoutGrid,
  pointer: Pointer,
  link: Link,
  share: Share,
  copy: Copy,
  edit: Pencil,
  bin: Trash2,
  retake: RefreshCcw,
  checked: SquareCheck,
  unchecked: Square,
  radioOn: CircleDot,
  radioOff: Circle,
  warning: TriangleAlert,
  notice: CircleAlert,
  info: Info,
  help: CircleQuestionMark,
  lock: Lock,
  clock: Clock,
  syncing: RefreshCw,
  synced: CloudCheck,
  syncFailed: CloudAlert,
  trend: TrendingUp,
  webShop: Globe,
  camera: Camera,
  gallery: Images,
  media: Image,
  badSelfie: Frown,
  phone: Smartphone,
  papers: Files,
  heart: Heart,
  dislike: ThumbsDown,
  like: ThumbsUp,
  star: Star,
  everyday: Shirt,
  cafe: Coffee,
  work: BriefcaseBusiness,
  party: PartyPopper,
  sport: Dumbbell,
  vacation: TreePalm,
  sunny: Sun,
  fair: CloudSun,
  cloudy: Cloud,
  showers: CloudDrizzle,
  rain: CloudRain,
  snow: CloudSnow,
  storm: CloudLightning,
  fog: CloudFog,
  spring: Flower2,
  summer: Sun,
  autumn: Leaf,
  winter: Snowflake,
  tee: Shirt,
  sneakers: SportShoe,
  glasses: Glasses,
  jewelry: Gem,
  cosmetics: PerfumeBottle,
  palette: SwatchBook,
  measure: Ruler,
  height: PersonHeight,
  chat: MessageCircle,
  send: SendHorizontal,
  bell: Bell,
  email: Mail,
  inbox: Inbox,
  apple: Apple,
  eyeOpen: Eye,
  eyeShut: EyeOff,
  language: Languages,
  signOut: LogOut,
  terms: FileText,
  privacy: ShieldCheck,
  coupon: TicketPercent,
  price: Tag,
  gift: Gift,
  quiz: ClipboardList,
  match: ownIcon(...smallHanger, 'm15.8 18.8 2 2 4-4.2'),
  noMatch: ownIcon(...smallHanger, 'm17 16.6 4.4 4.4M21.4 16.6 17 21'),
  addToWardrobe: ownIcon(...smallHanger, 'M19 15.6v6M16 18.6h6'),
  generateOutfits: ownIcon(
    ...smallHanger,
    'M18.6 14.8c.4 2.4 1.3 3.3 3.6 3.7-2.3.4-3.2 1.3-3.6 3.7-.4-2.4-1.3-3.3-3.6-3.7 2.3-.4 3.2-1.3 3.6-3.7Z',
  ),
  rail: ownIcon('M3 21.5V3.5h18v18', 'M12 3.5v3.7L5.8 12a.8.8 0 0 0 .5 1.4h11.4a.8.8 0 0 0 .5-1.4L12 7.2'),
  dress: ownIcon(
    'M9 2.5v3L7.8 9 9 12 5 20.6c2.1.9 4.5 1.4 7 1.4s4.9-.5 7-1.4L15 12l1.2-3L15 5.5v-3',
    'M9 5.5c1.5 1.7 4.5 1.7 6 0',
    'M9 12h6',
  ),
  skirt: ownIcon(
    'M8 3h8v3.4H8Z',
    'M8 6.4 4.4 19.6c2.3 1 4.9 1.4 7.6 1.4s5.3-.4 7.6-1.4L16 6.4',
    'm10.4 10-1.2 7M13.6 10l1.2 7',
  ),
  trousers: ownIcon('M7 2.5h10l2 19h-5L12 9.5l-2 12H5Z', 'M6.7 6h10.6'),
  blouse: ownIcon(
    'M9 3 5.4 4.4 2.6 13.2l3 1L7 10.6V21h10V10.6l1.4 3.6 3-1-2.8-8.8L15 3',
    'M9 3c.2 2 1.3 3.8 3 5 1.7-1.2 2.8-3 3-5',
    'M12 8v13',
  ),
  coat: ownIcon(
    'M8.6 2.5 5 4 3.5 15l2.7.5V22h11.6v-6.5l2.7-.5L19 4l-3.6-1.5',
    'm8.6 2.5 3.4 7 3.4-7',
    'M12 9.5V22',
    'M8.6 16h1M14.4 16h1',
  ),
  blazer: ownIcon(
    'M8.6 3 4.8 4.7 3.2 16.4l2.8.5V21h12v-4.1l2.8-.5L19.2 4.7 15.4 3',
    'M8.6 3 7.2 7.6l2 1-.9 1.9 3.7 5 3.7-5-.9-1.9 2-1L15.4 3',
    'M12 15.5V21',
  ),
  heels: ownIcon(
    'M3 17.3c0-1.9 1.1-3.1 3-3.2 5-.2 8.3-3.1 10.8-8.6 1.7.6 3.1 1.8 3.7 3.5.7 2 .5 4.6.5 10h-1.7c0-3-.3-4.8-1.3-5.9-2 3.2-4.4 5.9-7.8 5.9H4.6A1.6 1.6 0 0 1 3 17.3Z',
  ),
  boots: ownIcon('M7 2.5h7.5V13l4.4 1.7a3.2 3.2 0 0 1 2.1 3v3.8H7Z', 'M7 6h7.5', 'M7 18h14'),
  lipstick: ownIcon(
    'M9.3 10.3V5.8L14 2.6v7.7',
    'M8 10.3h7.3v4H8Z',
    'M6.6 14.3h10.1V21a1 1 0 0 1-1 1H7.6a1 1 0 0 1-1-1Z',
  ),
  necklace: ownIcon('M4 2.5C4 10.4 7.4 14.4 12 14.4s8-4 8-11.9', 'M12 14.4v1.7', 'm12 16.1 2.3 2.7L12 22l-2.3-3.2Z'),
  styleFormula: ownIcon(
    'M10.8 10.8H4a6.8 6.8 0 0 1 6.8-6.8Z',
    'M13.2 10.8V4a6.8 6.8 0 0 1 6.8 6.8Z',
    'M13.2 13.2H20a6.8 6.8 0 0 1-6.8 6.8Z',
    'M10.8 13.2V20A6.8 6.8 0 0 1 4 13.2Z',
  ),
  colorWheel: ownIcon(
    'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18Z',
    'M12 8.6a3.4 3.4 0 1 0 0 6.8 3.4 3.4 0 0 0 0-6.8Z',
    'M12 3v5.6M12 15.4V21M3 12h5.6M15.4 12H21',
  ),
  tiltPhone: ownIcon(
    'M9.5 5h5A1.5 1.5 0 0 1 16 6.5v11a1.5 1.5 0 0 1-1.5 1.5h-5A1.5 1.5 0 0 1 8 17.5v-11A1.5 1.5 0 0 1 9.5 5Z',
    'M11.9 16.4h.2',
    'M4.5 15.5c-1.6-2.2-1.6-4.8 0-7',
    'M2.4 8.7l2.1-.2.3 2.1',
    'M19.5 8.5c1.6 2.2 1.6 4.8 0 7',
    'M21.6 15.3l-2.1.2-.3-2.1',
  ),
  google: ownIcon('M20.4 12.2H12', 'M20.4 12.2a8.4 8.4 0 1 1-2.5-6.1'),
} satisfies Record<string, IconDrawing>;
