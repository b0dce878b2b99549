/** A product of the demo mall: each text fits its picture. */
export interface GoodsIdea {
  picture: string
  /** More pictures of the product. */
  gallery: string[]
  /** Only a few products have one. */
  video: string
  department: string
  title: string
  subtitle: string
  price: number
  originalPrice: number
  options?: { title: string; values: string[] }[]
}

const choice = (title: string, ...values: string[]) => ({ title, values })

type Line = [
  picture: string,
  title: string,
  subtitle: string,
  price: number,
  originalPrice: number,
  options?: GoodsIdea['options'],
]

const shoeSizes = choice('尺码', '36', '37', '38', '39', '40', '41', '42')
const sizes = choice('尺码', 'S', 'M', 'L', 'XL')

const departments: Record<string, Line[]> = {
  鞋包: [
    ['bags-sneakers', '轻氧缓震透气小白鞋 撞色三条纹休闲运动鞋', '一脚回弹，单只仅210克', 269, 399, [shoeSizes]],
    ['bags-handbag', '法式复古梯形手提包 头层牛皮枫叶红单肩包', '金属锁扣，婚宴通勤都合适', 459, 699, [choice('颜色', '枫叶红', '焦糖棕', '曜石黑')]],
    ['bags-suitcase', '20英寸静音万向轮登机箱 抗摔PC拉杆行李箱', '可带上飞机，密码锁', 299, 469, [choice('尺寸', '20英寸', '24英寸', '28英寸')]],
    ['bags-backpack', '大容量防泼水通勤双肩包 15.6英寸电脑隔层', '减负肩带，一包装下两天出差', 159, 239, [choice('颜色', '湖水蓝', '燕麦白', '炭灰')]],
    ['bags-slippers', '毛绒小兔居家棉拖鞋 厚底防滑静音软底', '一脚踩进云朵里', 39.9, 69, [choice('尺码', '36-37', '38-39', '40-41')]],
    ['bags-tote', '日落印花加厚帆布托特包 大容量环保购物袋', '能装A4文件，可机洗', 49, 79],
    ['bags-rain-boots', '加绒可拆中筒防滑雨靴 亮黄色防水胶鞋', '下雨天也有好心情', 89, 139, [shoeSizes]],
    ['bags-bucket-bag', '手工植鞣牛皮抽绳水桶包 单肩手提两用', '越用越有光泽', 328, 459, [choice('颜色', '蜜棕', '奶油白')]],
    ['bags-wallet', '头层牛皮短款卡包钱夹 8卡位防消磁', '墨绿低调，送礼有面子', 129, 199, [choice('刻字', '不刻字', '刻名字')]],
    ['bags-clutch', '珍珠扣缎面菱格晚宴包 链条斜挎小方包', '礼服的最后一笔', 199, 329],
  ],
  服饰: [
    ['clothes-t-shirt', '新疆长绒棉日落印花短袖T恤 宽松圆领男女同款', '220克重磅，久洗不变形', 69, 99, [sizes]],
    ['clothes-dress', '法式波点吊带连衣裙 收腰大摆度假长裙', '显高显瘦，自带好心情', 189, 299, [sizes]],
    ['clothes-sweaters', '美利奴羊毛圆领打底毛衣 贴身不扎可机洗', '四色可选，叠穿百搭', 229, 359, [choice('颜色', '藏青', '暖橘', '米白', '苔绿'), sizes]],
    ['clothes-cap', '撞色刺绣棒球帽 透气纯棉可调节鸭舌帽', '遮阳显脸小，山野出游必备', 59, 89],
    ['clothes-umbrella', '全自动抗风八骨晴雨伞 复古橘白拼色长柄', '黑胶涂层，遮阳又挡雨', 79, 119],
    ['clothes-sunglasses', '复古玳瑁圆框偏光墨镜 UV400防紫外线', '开车不刺眼，轻至18克', 99, 169],
    ['clothes-socks', '精梳棉中筒运动袜3双装 加厚毛圈底吸汗防臭', '撞色条纹，好穿不掉跟', 29.9, 49],
    ['clothes-scarf', '澳洲羊毛格纹围巾 加厚保暖披肩两用', '一条围出秋冬氛围', 139, 219, [choice('颜色', '枫叶格', '雾蓝格')]],
    ['clothes-jeans', '弹力直筒水洗牛仔裤 高腰显瘦四季可穿', '坐一天也不勒', 159, 239, [choice('尺码', '26', '27', '28', '29', '30', '31')]],
    ['clothes-beanie', '粗针织毛球加绒保暖帽 双层护耳不勒头', '零下十度也暖和', 49, 79, [choice('颜色', '草莓红', '雪白', '燕麦')]],
  ],
  数码: [
    ['electronics-headphones', '主动降噪头戴式蓝牙耳机 40小时超长续航', '蛋白皮耳罩，久戴不夹头', 399, 599, [choice('颜色', '奶油白', '石墨黑')]],
    ['electronics-phone', '6.7英寸护眼直屏5G手机 三摄影像大电池', '鸢尾蓝机身，120Hz高刷', 2999, 3499, [choice('版本', '8+256GB', '12+256GB', '16+512GB')]],
    ['electronics-watch', '全天候健康监测智能手表 血氧心率睡眠', '一次充电用14天，50米防水', 599, 799, [choice('表带', '珊瑚橘', '曜石黑', '雾霾蓝')]],
    ['electronics-camera', '复古胶片质感微单相机 4K视频入门旁轴', '真皮包裹，直出就好看', 3699, 4299],
    ['electronics-earbuds', '半入耳式真无线蓝牙耳机 通话降噪超轻', '开盖即连，单耳仅3.8克', 199, 329],
    ['electronics-laptop', '14英寸轻薄笔记本电脑 2.8K屏全金属机身', '1.2公斤，续航一整天', 4599, 5299, [choice('配置', '16+512GB', '32+1TB')]],
    ['electronics-speaker', '便携户外蓝牙音箱 360度环绕低音炮', '防水可串联，露营氛围担当', 249, 369, [choice('颜色', '深海蓝', '沙丘色')]],
    ['electronics-keyboard', '奶油色客制化机械键盘 三模热插拔静音轴', '麻将音手感，全键无冲', 329, 459, [choice('轴体', '静音红轴', '茶轴', '奶黄轴')]],
    ['electronics-power-bank', '20000毫安大容量充电宝 自带线双向快充', '可带上飞机，手机充四次', 129, 189],
    ['electronics-mouse', '人体工学无线静音鼠标 蓝牙双模可充电', '贴合掌心，办公不手酸', 79, 119],
  ],
  美妆: [
    ['beauty-lipstick', '丝绒哑光持久口红 正红色不沾杯不拔干', '一抹提气色，黄皮也显白', 89, 129, [choice('色号', '01 正红', '02 番茄红', '03 豆沙')]],
    ['beauty-serum', '5%烟酰胺精华液30ml 提亮肤色淡化暗沉', '温和不刺激，敏感肌可用', 139, 219],
    ['beauty-perfume', '橙花调淡香水50ml 清新持久自然体香', '像晒过太阳的白衬衫', 269, 399, [choice('容量', '30ml', '50ml')]],
    ['beauty-brushes', '4支装软毛化妆刷套装 蓬松不掉毛带收纳筒', '新手也能画出好底妆', 99, 159],
    ['beauty-sunscreen', '清透防晒乳SPF50+ 军训通勤不油不假白', '防水防汗，脸和身体都能用', 69, 99],
    ['beauty-powder', '丝滑控油定妆粉饼 持妆12小时不卡粉', '自带镜子粉扑，补妆不求人', 109, 169, [choice('色号', '亮肤色', '自然色')]],
    ['beauty-nail-polish', '水性可撕指甲油4色套装 无刺鼻味孕妇可用', '三分钟速干，显白不挑手', 45, 69],
    ['beauty-cream', '赋活修护面霜50g 紧致保湿淡化细纹', '熬夜脸的急救仓', 199, 299],
    ['beauty-foundation', '持妆养肤粉底液30ml 遮瑕保湿不暗沉', '妈生好皮，带妆一整天', 159, 239, [choice('色号', '瓷白', '自然', '暖米')]],
    ['beauty-mask', '玻尿酸补水面膜10片装 深层保湿舒缓修护', '服帖不滴液，敷完不用洗', 59, 99],
  ],
  个护: [
    ['care-shampoo', '生姜强韧洗护套装500ml×2 控油蓬松防脱固发', '洗出高颅顶，三天不塌', 79, 129],
    ['care-hair-dryer', '高速负离子电吹风 速干护发低噪大风力', '3分钟吹干长发，不伤发', 299, 459, [choice('颜色', '鸢尾紫', '珍珠白')]],
    ['care-towels', '长绒棉加厚毛巾浴巾4件套 吸水不掉毛', '越洗越柔软，酒店同款', 89, 139],
    ['care-toothbrush', '宽头软毛护龈牙刷情侣装 送清新薄荷牙膏', '万根细毛，清洁不伤牙', 29.9, 45],
    ['care-bath-bombs', '精油泡澡球礼盒3枚装 玫瑰海盐薰衣草', '泡一次，卸下一整天的累', 58, 88],
    ['care-hand-wash', '抑菌泡沫洗手液500ml 温和氨基酸儿童可用', '按出绵密泡泡，柑橘清香', 19.9, 32],
    ['care-soap', '手工冷制橄榄精油皂2块装 洁面沐浴两用', '绿茶配燕麦，洗后不紧绷', 39, 59],
    ['care-tissues', '云柔乳霜面巾纸18包整箱 4层加厚亲肤', '婴儿可用，鼻炎星人救星', 49.9, 79],
    ['care-razor', '三刀头浮动电动剃须刀 全身水洗快充长续航', '贴面不夹须，一周一充', 189, 299],
    ['care-comb', '榉木气囊按摩梳 防静电顺发头皮护理', '睡前一百下，头皮松一松', 35, 55],
  ],
  家居: [
    ['home-armchair', '北欧轻奢单人沙发椅 客厅阳台休闲椅送抱枕', '高回弹坐垫，窝着就不想起', 599, 899, [choice('颜色', '松石绿', '燕麦白')]],
    ['home-lamp', '暖光陶瓷床头台灯 三档调光护眼小夜灯', '睡前的一盏小太阳', 119, 179],
    ['home-mugs', '手工釉陶瓷马克杯三只装 大容量咖啡杯', '可进微波炉和洗碗机', 69, 99],
    ['home-plant', '室内好养龙舌兰绿植盆栽 含手工陶土花盆', '一周浇一次水就够了', 45, 69],
    ['home-clock', '复古双铃机械闹钟 静音扫秒大音量叫醒', '赖床星人的克星', 49, 79, [choice('颜色', '珊瑚橘', '薄荷绿')]],
    ['home-candle', '雪松香薰蜡烛200g 大豆蜡无烟安神助眠', '慢燃45小时，木盖可当底座', 79, 119],
    ['home-vase', '素烧陶瓷花瓶含兔尾草干花 侘寂风客厅摆件', '不用打理的四季风景', 68, 108],
    ['home-cushions', '灯芯绒与针织抱枕两只装 沙发靠垫含芯', '软糯回弹，靠着就放松', 79, 129],
    ['home-teapot', '宜兴原矿朱泥紫砂壶 一壶两杯功夫茶具', '出水利落，手工制作', 269, 399],
    ['home-pan', '麦饭石不粘平底锅28cm 少油烟燃气电磁通用', '煎蛋会滑冰，一冲就干净', 129, 199, [choice('尺寸', '24cm', '28cm')]],
  ],
  生鲜: [
    ['fresh-strawberries', '丹东99草莓3斤礼盒装 奶油香现摘现发', '冷链直达，坏果包赔', 69.9, 99],
    ['fresh-oranges', '赣南脐橙产地直发10斤装 皮薄多汁不打蜡', '甜度13度以上', 39.9, 59],
    ['fresh-avocados', '墨西哥进口牛油果6枚装 即食熟成奶香绵密', '到手放两天，口感刚刚好', 36.9, 55],
    ['fresh-watermelon', '宁夏沙地麒麟西瓜1颗8斤 脆甜爆汁', '切开就是夏天', 32.9, 45],
    ['fresh-salmon', '挪威冰鲜三文鱼中段400g 可生食刺身级', '当日分切，锁鲜到家', 89, 129],
    ['fresh-apples', '洛川红富士苹果5斤装 脆甜多汁礼盒', '果径80mm以上，送礼体面', 42.9, 62],
    ['fresh-blueberries', '云南高原蓝莓大果125g×4盒 花香脆爽', '颗颗带果霜，坏果包赔', 49.9, 79.9],
    ['fresh-tomatoes', '普罗旺斯沙瓤番茄5斤装 自然熟生吃熟炒', '小时候的番茄味', 29.9, 45],
    ['fresh-eggs', '散养谷物土鸡蛋30枚 无抗生素当日新鲜', '蛋黄饱满，宝宝辅食可用', 38.8, 56],
    ['fresh-carrots', '沙地水果胡萝卜带缨5斤 脆甜可榨汁', '清早现拔，泥土都是香的', 19.9, 29.9],
  ],
  零食: [
    ['snacks-doughnuts', '手工甜甜圈6枚礼盒装 草莓巧克力白糖霜', '当日现烤，下午茶C位', 39.9, 58],
    ['snacks-macarons', '法式马卡龙6色礼盒 杏仁粉低糖下午茶甜点', '酥壳软心，拍照好看', 49, 79],
    ['snacks-chocolate', '三重奏纯可可脂巧克力 黑巧牛奶白巧礼盒', '比利时工艺，入口即化', 69, 99],
    ['snacks-cake', '鲜奶草莓双层切块蛋糕4块装 动物奶油', '冷链配送，甜而不腻', 58, 88],
    ['snacks-nuts', '每日坚果混合果仁750g 30小包独立包装', '六种坚果，配比刚刚好', 89, 139],
    ['snacks-cookies', '巧克力豆软曲奇饼干400g 黄油香浓现烤', '外酥内软，追剧停不下来', 32.9, 49],
    ['snacks-honey', '秦岭洋槐蜂蜜500g 天然成熟蜜无添加', '清甜花香，温水一冲就化', 59, 89],
    ['snacks-candy', '彩虹果汁硬糖罐装500g 儿童节喜糖伴手礼', '六种水果味，罐子能收纳', 25.9, 39],
    ['snacks-crisps', '原切海盐薯片104g×5袋 非油炸办公室零食', '咔滋一口，心情变好', 29.9, 45],
    ['snacks-mooncakes', '广式莲蓉蛋黄月饼礼盒8枚 中秋送礼团购', '皮薄馅足，低糖不腻', 128, 198],
  ],
  饮料: [
    ['drinks-milk-tea', '黑糖珍珠奶茶冲泡杯装6杯 真茶真奶不含植脂末', '三分钟喝上热奶茶', 39.9, 59],
    ['drinks-soda', '0糖0脂气泡水330ml×12罐 海盐柠檬白桃乌龙', '冰镇一下，气泡更足', 45, 68, [choice('口味', '海盐柠檬', '白桃乌龙', '混合装')]],
    ['drinks-coffee', '云南小粒咖啡豆454g 中深烘焙意式手冲', '坚果与可可香，新鲜烘焙', 68, 98, [choice('研磨', '咖啡豆', '手冲粉', '意式粉')]],
    ['drinks-juice', '100%鲜榨NFC橙汁1L×2瓶 不加水不加糖', '一瓶等于12个橙子', 36.9, 52],
    ['drinks-tea', '明前特级龙井绿茶150g罐装 豆香回甘', '头采嫩芽，送长辈首选', 168, 268],
    ['drinks-coconut', '泰国进口香水椰青4个装 开口器吸管全配', '清甜解渴，天然电解质', 45.9, 66],
    ['drinks-milk', '每日鲜牛奶950ml×2盒 巴氏杀菌冷链直送', '牧场到家不超过48小时', 29.8, 39.8],
    ['drinks-yogurt', '水果风味酸奶12杯 草莓蓝莓黄桃大果粒', '浓稠挂勺，生牛乳发酵', 49.9, 72],
    ['drinks-wine', '赤霞珠干红葡萄酒750ml 橡木桶陈酿', '果香圆润，配牛排刚好', 128, 219],
    ['drinks-water', '雪山天然矿泉水500ml×24瓶 弱碱性整箱', '泡茶冲奶都清甜', 42, 58],
  ],
  运动: [
    ['sports-basketball', '7号成人训练篮球 吸湿防滑耐磨室内外通用', '手感扎实，弹跳稳定', 119, 169],
    ['sports-yoga-mat', '加宽加厚防滑瑜伽垫 送瑜伽砖绑带', '天然橡胶，深蹲不打滑', 99, 159, [choice('厚度', '6mm', '8mm')]],
    ['sports-tent', '全自动速开露营帐篷3-4人 防暴雨加厚防晒', '三秒撑开，一提就走', 269, 399],
    ['sports-dumbbells', '包胶环保哑铃一对 居家健身男女通用', '静音不伤地板，防滚设计', 89, 139, [choice('重量', '2kg×2', '5kg×2', '10kg×2')]],
    ['sports-football', '5号机缝比赛足球 耐磨PU皮青少年训练', '球路稳，送打气筒球针', 89, 129],
    ['sports-bottle', '316不锈钢运动保温杯750ml 大口径防漏提环', '保冷24小时，可装碳酸', 79, 119, [choice('颜色', '湖蓝', '暖白')]],
    ['sports-tennis', '高弹耐打训练网球4只装 羊毛毡面初学比赛', '回弹一致，不易掉毛', 35, 52],
    ['sports-badminton', '超轻碳素羽毛球拍双拍 送羽毛球手胶拍包', '进攻防守都顺手', 139, 219],
    ['sports-boxing', '加厚护腕拳击手套 成人散打泰拳训练', '一拳打掉坏心情', 109, 169, [choice('规格', '8oz', '10oz', '12oz')]],
    ['sports-skateboard', '枫木专业双翘滑板 静音大轮初学者刷街', '七层枫木，承重150公斤', 189, 289],
  ],
  玩具文具: [
    ['toys-teddy', '毛绒泰迪熊公仔45cm 抱抱熊生日礼物', '软糯不掉毛，陪睡好朋友', 79, 129, [choice('尺寸', '45cm', '80cm')]],
    ['toys-train', '木质拼装小火车玩具 形状认知拖拉车', '圆角打磨，一岁半就能玩', 69, 99],
    ['toys-blocks', '大颗粒实木积木桶装48粒 宝宝早教益智', '水性漆可啃咬，搭出一座城', 59, 89],
    ['toys-duck', '大黄鸭洗澡玩具 捏捏叫戏水软胶小鸭', '宝宝爱上洗澡的秘密', 19.9, 29.9],
    ['toys-rings', '彩虹套圈叠叠乐 婴儿抓握早教玩具', '五色渐变，练习手眼协调', 35, 55],
    ['toys-cube', '磁力三阶魔方 顺滑比赛专用益智玩具', '容错转角，新手也能拧得快', 29.9, 45],
    ['toys-globe', '高清教学地球仪25cm 金属支架学生书桌摆件', '指尖一转，环游世界', 89, 139],
    ['toys-notebooks', '灵感手帐本两册装 A5方格硬壳送签字笔', '180度平铺，不洇墨', 39, 59],
    ['toys-pencils', '油性彩色铅笔24色 送陶瓷笔筒学生绘画', '显色细腻，不易断芯', 36, 52, [choice('颜色数', '24色', '48色')]],
    ['toys-palette', '水粉丙烯颜料套装 含实木调色盘画笔', '零基础也能画一幅', 79, 119],
  ],
  母婴宠物: [
    ['family-baby-bottle', '宽口径防胀气奶瓶240ml 带手柄仿母乳硅胶', '轻松接受，断奶不哭闹', 69, 99, [choice('月龄', '0-3月', '3-6月', '6月以上')]],
    ['family-cat-food', '冻干双拼全价猫粮1.5kg 鲜鸡肉成幼猫通用', '85%动物蛋白，挑嘴猫也爱', 118, 168],
    ['family-bodysuit', '条纹纯棉婴儿连体衣 A类无骨缝制短袖哈衣', '开裆按扣，换尿布不用脱', 49, 79, [choice('尺码', '59', '66', '73', '80')]],
    ['family-pet-bowl', '防打翻陶瓷宠物碗 猫狗通用护颈食盆', '送磨牙骨，吃饭不追着碗跑', 39, 59],
    ['family-powder', '婴幼儿配方奶粉3段800g 乳铁蛋白好吸收', '清淡奶香，溶解不结块', 238, 298],
    ['family-nappies', '超薄透气纸尿裤L码54片 夜用防漏云柔', '一片睡整晚，小屁股干干爽爽', 79, 119, [choice('尺码', 'M', 'L', 'XL')]],
    ['family-rattle', '榉木摇铃牙胶小兔安抚礼盒 新生儿满月礼', '天然木料，抓握磨牙两用', 88, 128],
    ['family-scratcher', '剑麻猫抓柱猫爬架 带猫窝逗猫球稳固底座', '保住沙发的最后防线', 99, 159],
    ['family-leash', '真皮铆钉狗项圈 刻字骨头铭牌中大型犬', '走丢也能找到家', 45, 69, [choice('尺码', 'S', 'M', 'L')]],
    ['family-pacifier', '全硅胶安抚奶嘴 拇指型防胀气送收纳盒', '仿乳头曲线，哄睡好帮手', 29, 45],
  ],
}

/** The products with a second picture. */
const seenFromTwoSides = new Set([
  'bags-sneakers',
  'bags-handbag',
  'bags-suitcase',
  'bags-backpack',
  'bags-tote',
  'clothes-t-shirt',
  'clothes-dress',
  'clothes-sweaters',
  'clothes-cap',
  'electronics-headphones',
  'electronics-phone',
  'electronics-watch',
  'electronics-camera',
  'electronics-earbuds',
  'electronics-keyboard',
  'beauty-lipstick',
  'beauty-serum',
  'beauty-perfume',
  'beauty-cream',
  'care-towels',
  'care-hair-dryer',
  'home-armchair',
  'home-mugs',
  'home-clock',
  'home-teapot',
  'fresh-strawberries',
  'fresh-avocados',
  'snacks-doughnuts',
  'snacks-macarons',
  'snacks-cake',
  'sports-tent',
  'toys-teddy',
  'toys-train',
  'family-baby-bottle',
])

const idea = (department: string, [name, title, subtitle, price, originalPrice, options]: Line): GoodsIdea => ({
  picture: `goods/${name}.jpg`,
  gallery: seenFromTwoSides.has(name) ? [`goods/${name}-2.jpg`] : [],
  video: name === 'home-teapot' ? 'videos/teapot.mp4' : '',
  department,
  title,
  subtitle,
  price,
  originalPrice,
  options,
})

const longest = Math.max(...Object.values(departments).map((lines) => lines.length))

/** All products. The departments take turns, so that neighbours in a list differ. */
export const catalogue: GoodsIdea[] = Array.from({ length: longest }, (_, row) =>
  Object.entries(departments).flatMap(([department, lines]) => (lines[row] ? [idea(department, lines[row])] : [])),
).flat()

/** Names of members with their portraits. Women and men take turns. */
export const avatars = [
  '林小满', '周末去爬山', '阿宁的厨房', '木子', '一颗柠檬', '老周不加班', '南风知意', '小鹿乱跑', '橘子汽水', '大熊猫本猫',
  '慢慢', '北北同学', '棉花糖不甜', '阿杰', '荔枝冻冻', '山野来信', '晚风', '陈十一', '豆豆妈', '今天也要早睡',
  '青柠', '石头剪刀布', '桃桃乌龙', '阿树', '云朵收集者', '路人甲', '小芒果', '咖啡续命中', '七月', '向北',
].map((name, index) => ({ name, picture: `avatars/${String(index + 1).padStart(2, '0')}.png` }))
