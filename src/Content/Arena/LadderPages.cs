/*
 * Builds four pages of the ladder as scene trees: the shop, the prize stairs, the leader board and
 * the group. Each public method makes a controller that holds the given ControlUILadder, and the
 * Kit calls fill the controller's fields through out parameters while the tree is put together.
 * The controller is then attached to its page, and Closed switches the page off before it is
 * returned. The texts for player data are built empty, so they have to be filled in later through
 * those fields.
 */
using static Content.Kit;

namespace Content;

/// <summary>The ladder's shop, prizes and boards.</summary>
static class LadderPages
{
    const float Width = 776, RowWidth = 740, RowHeight = 54;
    const int PerBoard = 4;

    public static SceneObject Shop(ControlUILadder ladder)
    {
        var shop = new ControlLadderShop { ladder = ladder };
        var shelves = Shelves.Build(out var grid, Width, 2 * Shelves.PlaceHeight + 60, PerBoard);
        // The entry itself is not read, only the number of entries counts: for each one Goods
        // makes an empty card and appends its item to shop.goods. So shop.goods[i] is the i-th
        // card of the grid, and an empty list gives an empty grid. The list has to be loaded
        // before this runs, since an entry added later gets no card here.
        foreach (var _ in ObjectDataManager.Instance.laddershopData.listDataLadderShop) grid.Object.Add(Goods(shop));
        return Closed(new SceneObject("Shop",
            Sheet("plate", 124, 40,
                Image("ladder_point", 44).At(-52, 0),
                Text(out shop.ladderPoint, "", TextStyle.Number, width: 74, height: 28).At(14, 0)).At(-320, 210),
            Text("ladder_shop", TextStyle.Heading, width: 380, height: 32).At(0, 212),
            Text(out shop.rank, "", TextStyle.Heading.Sized(21), Right, 170, 30).At(Width / 2 - 40, 210),
            shelves.At(0, -30)).With(shop));
    }

    static SceneObject Goods(ControlLadderShop shop)
    {
        var goods = new LadderShopItem();
        shop.goods.Add(goods);
        var price = Beside(4, Image("ladder_point", 32), Text(out goods.price, "", TextStyle.Button.Sized(21)));
        var item = Rewards.Icon(out goods.item);
        // On one line: what is left stands below it.
        (goods.item.txtName.Width, goods.item.txtName.Height) = (166, 21);
        // Moves the name up by 8 from wherever Rewards.Icon put it, so a change to that layout
        // carries over to this card.
        goods.item.txtName.Object.Place += new Vector3(0, 8, 0);
        // Buy is bound to this card's own item, so the handler needs no index to know which card
        // was pressed. Four cards of 180 take 720 of the shelf's width of 776.
        return new SceneObject("Goods",
            item.At(0, 44),
            Text(out goods.quantity, "", TextStyle.Caption.Sized(16).In(0xffd95e), width: 170, height: 22).At(0, -42),
            Button(price, goods.Buy, width: 138, height: 46).Into(out goods.buttonBuy).At(0, -74))
            .With(new Widget { Width = 180, Height = Shelves.PlaceHeight }, goods);
    }

    /// <summary>The prizes as stairs: a lamp on each step, and its prize below.</summary>
    public static SceneObject Prizes(ControlUILadder ladder)
    {
        const float wide = 108, low = -150, rise = 36, bottom = -252;
        var prizes = new ControlLadderPrize { ladder = ladder };
        var count = ObjectDataManager.Instance.rankladderData.listRankLadder.Count;
        // The slots start as null and are filled in the loop below, in the argument passed to
        // Step.
        prizes.rows = new LadderPrizeRow[count];
        var stairs = new SceneObject("Stairs");
        for (var row = 0; row < count; row++)
        {
            // Row 0 is the highest rank, which is the last and tallest step on the right. With
            // five ranks, row 0 has rank 4, top -150 + 4 * 36 = -6, height 246 and x = (4 - 2) *
            // 108 = 216. Row 4 has rank 0, top -150, height 102 and x = -216.
            var rank = count - 1 - row;
            var top = low + rank * rise;
            // A step is placed by its centre, so half of top + bottom keeps the feet of all steps
            // level: -129 - 246 / 2 and -201 - 102 / 2 both give -252. The division by 2f matters
            // for an even count, where the middle falls between two steps.
            stairs.Add(Step(prizes.rows[row] = new(), wide, top - bottom, rank == count - 1).At((rank - (count - 1) / 2f) * wide, (top + bottom) / 2));
        }
        return Closed(new SceneObject("Prizes",
            new SceneObject("Dawn", Image("rays", 1100).At(324, 112), Glow(0xffb050, 520, 460, 0.6f).At(324, 112))
                .With(new Panel { Width = 808, Height = 526, Clips = true, Corner = 20 }),
            Text("ladder_prizes", TextStyle.Reward.Sized(30), Left, 300, 40).At(-372, 196),
            Text("ladder_prizes_say", TextStyle.Caption.Sized(19), Left, 380, 54).At(-372, 150), stairs).With(prizes));
    }

    static SceneObject Step(LadderPrizeRow row, float width, float height, bool isLast)
    {
        const float lamp = 82;
        // The centre of the step is the origin, so height / 2 is its upper edge and lamp, pin and
        // face are measured from there. The gold sheet has the size of the plain one, so it can
        // take its place when focusObj is on.
        row.focusObj = new SceneObject("Own",
            Glow(0xffc060, 190, 190, 0.8f).At(0, height / 2 + lamp / 2),
            Sheet("panel_gold", width - 2, height),
            Image("pin", 70).At(0, height / 2 + lamp + 40),
            Image(out row.face, "", 46, 46).At(0, height / 2 + lamp + 48));
        // The last step gets a lamp of 100 instead of 82. Its shift of 6 instead of -2 makes up
        // for the larger half: 41 + 6 - 50 = -3 against 41 - 2 - 41 = -2, so both kinds of lamp
        // sink slightly into the step.
        return new SceneObject("Step",
            Sheet("panel_row", width - 2, height),
            row.focusObj,
            Image(out row.icon, "rank_0", isLast ? lamp + 18 : lamp).At(0, height / 2 + lamp / 2 + (isLast ? 6 : -2)),
            Beside(2, Text(out row.prizeValue, "", TextStyle.Reward.Sized(22).In(0xffffff)), Image("ladder_point", 30)).At(0, height / 2 - 30),
            Text(out row.prizeRank, "", TextStyle.Caption.Sized(18), width: width - 10, height: 26).At(0, height / 2 - 60)).With(row);
    }

    public static SceneObject Board(ControlUILadder ladder)
    {
        var board = new ControlLadderLeaderBoard { ladder = ladder, allButtonTab = new Toggle[3] };
        // The tabs are listed in the order of `LeaderBoardTab`.
        var gained = Tab(out board.allButtonTab[0], "battle_point_change", board.ChangeTabBattlePointChange, 190);
        var wins = Tab(out board.allButtonTab[1], "win", board.ChangeTabWinBattle, 150);
        var power = Tab(out board.allButtonTab[2], "battle_point", board.ChangeTabBattlePoint, 150);
        // The waiting text is a sibling of objectContent and not a part of it, so one can be
        // hidden while the other shows.
        board.waitingObj = Text("waiting", TextStyle.Body, width: 500, height: 40);
        board.own = new();
        // The tabs stand on screen as power, wins, gained, which is the reverse of their indexes
        // in allButtonTab. Moving them in this row is harmless, but their array slots must keep
        // the order of the enum. The factory passes a new row object on each call, so no two lines
        // of the list share their fields.
        board.objectContent = new("Board",
            Sheet("rail", 28, 420).At(-300, -30), Sheet("rail", 28, 420).At(288, -30),
            Row(Near, power, wins, gained).With(new TabRow()).At(0, 206),
            Rows(out board.list, RowWidth + 16, 336, RowHeight + 4, () => Line(new())).At(-6, 6),
            Line(board.own).At(-6, -210));
        return Closed(new SceneObject("Leaders", League.Note(110, 44).At(-334, 206), board.waitingObj, board.objectContent).With(board));
    }

    public static SceneObject Group(ControlUILadder ladder)
    {
        // The player's own row and the rows of the list are all given the ladder when they are
        // created. The own row is built by Member directly and so cannot be tapped, while those of
        // the list go through Choice.
        var all = new ControlShowInfoGroup { ladder = ladder, own = new() { ladder = ladder } };
        return Closed(new SceneObject("Group",
            Sheet("rail", 28, 430).At(-330, -28), Sheet("rail", 28, 430).At(322, -28),
            Text("ladder_all", TextStyle.Heading.Sized(26), width: 500, height: 34).At(0, 208),
            Rows(out all.list, RowWidth + 16, 356, Rung, () => Choice(new() { ladder = ladder })).At(-6, 8),
            Member(all.own, isOwn: true).At(-6, -214)).With(all));
    }

    /// <summary>
    /// The portrait of 68 is taller than the sheet of 58 behind it, so 71 per row leaves 3 between
    /// the portraits of two neighbours.
    /// </summary>
    const float Rung = 71;

    static SceneObject Choice(LadderInfoRow row) => Tappable(Member(row, isOwn: false), row.OnClickSelect);

    /// <summary>A line of the group. Its two hearts are the defeats that a hero may suffer.</summary>
    static SceneObject Member(LadderInfoRow row, bool isOwn)
    {
        row.selectedObj = new("Selected");
        var name = Text(out row.nameUser, "", TextStyle.Heading.Sized(22).In(0xffffff), Left, 240, 28).At(-246, 12);
        // The name is a player's text, so it is shown as it is and not read for markup. This has
        // to follow the Text call, which creates the label.
        row.nameUser.Markup = false;
        row.iconDefeat = Text("beaten", TextStyle.Warning.Sized(20), Right, 100, 28).At(330, 0);
        row.hearts = new Picture[2];
        var hearts = Row(0, Image(out row.hearts[0], "health", 34), Image(out row.hearts[1], "health", 34));
        return new SceneObject("Member",
            Sheet(isOwn ? "rung_own" : "rung", RowWidth - 30, 58), row.selectedObj,
            Portrait(out row.face, 68).At(-296, 1),
            name,
            Text(out row.level, "", TextStyle.Caption.Sized(17).In(0xffe9b0), Left, 80, 22).At(-246, -13),
            Image(out row.rank, ControlUILadderReward.SpriteOf(0), 46).At(18, 0),
            Image("sword", 32).At(76, 0),
            Text(out row.battlePoint, "", TextStyle.Caption.Sized(22), Left, 90, 28).At(96, 0),
            Image("feature_duel", 34).At(196, 0),
            Text(out row.win, "", TextStyle.Caption.Sized(22), Left, 44, 28).At(216, 0),
            hearts.At(288, 0), row.iconDefeat).With(new Widget { Width = RowWidth - 40, Height = 62 }, row);
    }

    static SceneObject Line(LadderLeaderBoardRow row)
    {
        // The highlight has the size of the plain sheet and comes right after it in the tree, so
        // switching it on changes the look of the line without moving anything.
        row.focusObj = Sheet("rung_own", RowWidth - 20, 56);
        var name = Text(out row.nameUser, "", TextStyle.Heading.Sized(22).In(0xffffff), Left, 240, 28).At(-288, 0);
        row.nameUser.Markup = false;
        // The sheet of 56 is a little higher than the widget's 54, and the list's 58 per row still
        // leaves 2 between sheets. The TapArea is attached but off, so a line does not react to
        // taps until it is turned on.
        return new SceneObject("Place", Sheet("rung", RowWidth - 20, 56), row.focusObj,
            Image("badge_gold", 50).At(-324, 1),
            Text(out row.rankNumber, "", TextStyle.Key.Sized(20), width: 42, height: 28).At(-324, 1),
            name,
            Text(out row.level, "", TextStyle.Caption.In(0xffe9b0), Left, 90, 28).At(-40, 1),
            Text(out row.rank, "", TextStyle.Caption, Left, 140, 28).At(60, 1),
            Text(out row.point, "", TextStyle.Caption.Sized(23), Right, 130, 30).At(336, 1)).With(new Widget { Width = RowWidth, Height = RowHeight }, new TapArea { On = false }, row.note = new(), row);
    }

    /// <summary>
    /// Returns the same object, switched off. Whoever opens a page has to turn it on.
    /// </summary>
    static SceneObject Closed(SceneObject page)
    {
        page.On = false;
        return page;
    }
}
