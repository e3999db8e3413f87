import type { LucideIcon } from 'lucide-react-native';
import Apple from 'lucide-react-native/icons/apple';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import Bell from 'lucide-react-native/icons/bell';
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import Camera from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Clock from 'lucide-react-native/icons/clock';
import Cloud from 'lucide-react-native/icons/cloud';
import CloudAlert from 'lucide-react-native/icons/cloud-alert';
import CloudCheck from 'lucide-react-native/icons/cloud-check';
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
import Handbag from 'lucide-react-native/icons/handbag';
import Heart from 'lucide-react-native/icons/heart';
import House from 'lucide-react-native/icons/house';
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
import Palette from 'lucide-react-native/icons/palette';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import Pencil from 'lucide-react-native/icons/pencil';
import PerfumeBottle from 'lucide-react-native/icons/perfume-bottle';
import PersonHeight from 'lucide-react-native/icons/person-height';
import Plus from 'lucide-react-native/icons/plus';
import Pointer from 'lucide-react-native/icons/pointer';
import RefreshCcw from 'lucide-react-native/icons/refresh-ccw';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import Ruler from 'lucide-react-native/icons/ruler';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Search from 'lucide-react-native/icons/search';
import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import Settings from 'lucide-react-native/icons/settings';
import Share from 'lucide-react-native/icons/share';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Shirt from 'lucide-react-native/icons/shirt';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Snowflake from 'lucide-react-native/icons/snowflake';
import Sparkles from 'lucide-react-native/icons/sparkles';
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
import UserRound from 'lucide-react-native/icons/user-round';
import X from 'lucide-react-native/icons/x';

/** The icons that come from lucide, under our names; each is imported singly, as the package's main entry loads all 2,500. */
export const lucideIcons = {
  back: ChevronLeft,
  forward: ChevronRight,
  down: ChevronDown,
  arrow: ArrowRight,
  arrowUpRight: ArrowUpRight,
  close: X,
  plus: Plus,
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
  reload: RotateCw,
  retake: RefreshCcw,
  check: Check,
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
  home: House,
  catalog: ShoppingBag,
  profile: UserRound,
  stylist: Sparkles,
  webShop: Globe,
  camera: Camera,
  gallery: Images,
  media: Image,
  badSelfie: Frown,
  selfie: ScanFace,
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
  rain: CloudRain,
  snow: CloudSnow,
  storm: CloudLightning,
  fog: CloudFog,
  spring: Flower2,
  summer: Sun,
  autumn: Leaf,
  winter: Snowflake,
  tee: Shirt,
  handbag: Handbag,
  sneakers: SportShoe,
  glasses: Glasses,
  jewelry: Gem,
  cosmetics: PerfumeBottle,
  color: Palette,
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
} satisfies Record<string, LucideIcon>;
