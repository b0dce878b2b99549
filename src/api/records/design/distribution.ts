declare module './types' {
  interface DecorateKinds {
    /** The head of the distribution centre. */
    distributor: {
      params: {
        style: string
        levellink: string
        seticon: string
        setlink: string
        leftnav: string
        leftnavlink: string
        rightnav: string
        rightnavlink: string
        show_recommender: Choice
        /** 1 shows the distributor's level. */
        show_commission_level?: Choice
        avatar: string
        nickname: string
        levelname: string
        /** Amounts already paid out, waiting, and ready to be paid out. */
        withdraw: string
        pending: string
        havemoney: string
        levelid: string
        level: string
        recommender: string
        /** The shop's words for "withdraw" and "commission". */
        withdrawtext?: string
        moneytext?: string
        /** Complete titles, in place of those made of these words. */
        canwithdrawtext?: string
        waitrecordtext?: string
      }
      style: {
        background: string
        nicknamecolor: string
        recommendercolor: string
        titlecolor: string
        moneycolor: string
        hightlightcolor: string
        headstyle: string
      }
    }
    /** The row that opens the distributor's poster. */
    commission_sharecode: {
      params: {
        title: string
        linkurl: string
        linkurl_name: string
        subtitle: string
        iconclass: string
        showicon: Choice
        topborderradius: string
        bottomborderradius: string
      }
      style: {
        background: string
        textcolor: string
        iconcolor: string
        /** The colour of the subtitle. */
        remarkcolor?: string
        margintop: string
        marginbottom: string
        marginleft: string
        fontsize: string
      }
    }
    /** Entries with an icon and a figure. */
    blockgroup: {
      params: { rownum: number; newstyle: Choice; sorttype: 'col' | 'row' }
      style: { background: string; tipcolor: string }
      data: {
        text: string
        textcolor: string
        iconclass: string
        iconcolor: string
        linkurl: string
        tipnum: string
        tiptext: string
      }[]
    }
  }
}

export {}
