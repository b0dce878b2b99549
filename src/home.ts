/** Everything that the home page imports: the build puts it into one file, which `start.ts` fetches ahead. */
import './components/decorate/templates/front'
import './components/pageKit'
import './pages/index/index.vue'
