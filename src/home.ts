/** All that the home page is made of: the build puts it into one file, and `start.ts` asks for it ahead. */
import './components/decorate/templates/front'
import './components/pageKit'
import './pages/index/index.vue'
