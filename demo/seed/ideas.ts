/** What the mall sells: the matter from which its goods records are made. */
export interface GoodsIdea {
  picture: string
  department: string
  title: string
  subtitle: string
  price: number
  originalPrice: number
  options?: { title: string; values: string[] }[]
}

const idea = (
  department: string,
  title: string,
  subtitle: string,
  price: number,
  originalPrice: number,
  options?: GoodsIdea['options'],
): GoodsIdea => ({ picture: '', department, title, subtitle, price, originalPrice, options })

const colours = { title: '颜色', values: ['雾霾蓝', '燕麦白', '曜石黑'] }
const sizes = { title: '尺码', values: ['S', 'M', 'L', 'XL'] }

const ideas = [
  idea('鞋包', '轻氧缓震透气网面跑步鞋', '一脚回弹，轻至210克', 269, 399, [
    colours,
    { title: '尺码', values: ['38', '39', '40', '41', '42'] },
  ]),
  idea('鞋包', '大容量防泼水通勤双肩背包', '15.6英寸电脑独立隔层', 159, 239, [colours]),
  idea('服饰', '新疆长绒棉宽松圆领短袖T恤', '220克重磅，久洗不变形', 69, 99, [colours, sizes]),
  idea('服饰', '法式收腰碎花雪纺连衣裙', '垂感面料，显高显瘦', 189, 299, [sizes]),
  idea('数码', '主动降噪头戴式蓝牙耳机', '40小时续航，佩戴无感', 399, 599, [colours]),
  idea('数码', '三模热插拔客制化机械键盘', '全键无冲，87键紧凑布局', 329, 459),
  idea('美妆', '丝绒哑光持久不沾杯口红', '显白豆沙色，一抹显色', 89, 129, [
    { title: '色号', values: ['01 豆沙', '02 番茄红', '03 枫叶'] },
  ]),
  idea('美妆', '烟酰胺透亮保湿精华液30ml', '温和不刺激，敏感肌可用', 139, 219),
  idea('个护', '氨基酸控油蓬松洗发水500ml', '洗出高颅顶，三天不塌', 59, 89),
  idea('个护', '声波电动牙刷软毛护龈款', '一次充电用90天', 129, 199, [colours]),
  idea('家居', '北欧风陶瓷香薰烛台礼盒', '大豆蜡，慢燃45小时', 79, 119),
  idea('家居', '恒温速热家用保温电水壶1.5L', '五档控温，双层防烫', 149, 219),
  idea('生鲜', '洛川红富士苹果礼盒5斤装', '现摘现发，脆甜多汁', 39.9, 59.9),
  idea('生鲜', '云南高原蓝莓大果125克×4盒', '坏果包赔，冷链直达', 49.9, 79.9),
  idea('零食', '每日坚果混合果仁750克30包', '六种坚果，独立小包装', 89, 139),
  idea('零食', '手工黄油曲奇饼干铁盒装', '安佳黄油，入口即化', 45, 68),
  idea('饮料', '0糖0脂海盐柠檬气泡水12罐', '真实果汁，冰镇更好喝', 49, 72),
  idea('饮料', '云南小粒中深烘咖啡豆454克', '坚果与可可香气', 68, 98),
  idea('运动', '加宽加厚防滑瑜伽垫含背带', '天然橡胶，回弹不塌陷', 99, 159, [colours]),
  idea('运动', '成人训练用7号防滑耐磨篮球', '吸湿PU皮，手感扎实', 119, 169),
  idea('玩具文具', '城市街景拼装积木1280粒', '原创设计，送灯组', 168, 239),
  idea('玩具文具', '速干顺滑中性笔黑色12支装', '0.5mm，不断墨', 19.9, 29.9),
  idea('母婴宠物', '新生儿纯棉连体衣两件装', 'A类面料，无骨缝制', 79, 118, [
    { title: '尺码', values: ['59', '66', '73', '80'] },
  ]),
  idea('母婴宠物', '全价冻干双拼成猫粮2公斤', '鸡肉三文鱼，适口易消化', 118, 168),
]

export const catalogue: GoodsIdea[] = Array.from({ length: 5 }, () => ideas).flat()
