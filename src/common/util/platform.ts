type Step = () => void

const run = (step: Step) => step()
const skip = (_step: Step) => {}

/** Steps of code that the phone app shares with the mall's other clients. */
export { run as APP, run as notH5, skip as H5, skip as applets, skip as baiduApple, skip as touTiao, skip as mp }
