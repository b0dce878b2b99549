/** Modules of all other blocks, by kind. Each is loaded with the first block of its kind. */
export const laterModules = {
  article: async () => (await import('./article')).article,
  chainlist: async () => (await import('./chainlist')).chainlist,
  chainswitch: async () => (await import('./chainswitch')).chainswitch,
  credit: async () => (await import('./credit')).credit,
  danmu: async () => (await import('./danmu')).danmu,
  detail_comment: async () => (await import('./detailComment')).detail_comment,
  diyform: async () => (await import('./diyform')).diyform,
  icongroup: async () => (await import('./icongroup')).icongroup,
  liver: async () => (await import('./liver')).liver,
  merchantInfo: async () => (await import('./merchantInfo')).merchantInfo,
  merchgroup: async () => (await import('./merchgroup')).merchgroup,
}
