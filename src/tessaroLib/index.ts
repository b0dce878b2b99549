import Btn from './components/btn/index.vue'
import ButtonGroup from './components/buttonGroup/index.vue'
import Cell from './components/cell/index.vue'
import DefaultDialog from './components/defaultDialog/index.vue'
import DefaultPage from './components/defaultPage/index.vue'
import Field from './components/field/index.vue'
import Item from './components/goodsItem/index.vue'
import QvuiImg from './components/img/index.vue'
import Modal from './components/modal/index.vue'
import Num from './components/num/index.vue'
import qvModal from './components/qvModal/index.vue'
import Toast from './components/toast/index.vue'

/** The kit by the names under which every page uses it. */
export const components = {
  Btn,
  ButtonGroup,
  QvuiImg,
  Num,
  Item,
  Cell,
  Field,
  DefaultDialog,
  Toast,
  Modal,
  DefaultPage,
  qvModal,
}

// Templates check the properties of the registered components.
declare module 'vue' {
  interface GlobalComponents {
    Btn: typeof Btn
    ButtonGroup: typeof ButtonGroup
    QvuiImg: typeof QvuiImg
    Num: typeof Num
    Item: typeof Item
    Cell: typeof Cell
    Field: typeof Field
    DefaultDialog: typeof DefaultDialog
    Toast: typeof Toast
    Modal: typeof Modal
    DefaultPage: typeof DefaultPage
    qvModal: typeof qvModal
  }
}
