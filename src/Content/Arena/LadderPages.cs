using static Content.Kit;

namespace Content;

/// <summary>The ladder's other pages: its shop, its prizes, and the best.</summary>
static class LadderPages
{
    const float Width = 776, RowWidth = 740, RowHeight = 54;
    const int PerBoard = 4;

    public static SceneObject Shop(ControlUILadder ladder)
    {
        var shop = new ControlLadderShop { ladder = ladder };
        var shelves = Shelves.Build(out var grid, Width, 2 * Shelves.PlaceHeight + 60, PerBoard);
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
        goods.item.txtName.Object.Place += new Vector3(0, 8, 0);
        return new SceneObject("Goods",
            item.At(0, 44),
            Text(out goods.quantity, "", TextStyle.Caption.Sized(16).In(0xffd95e), width: 170, height: 22).At(0, -42),
            Button(price, goods.Buy, width: 138, height: 46).Into(out goods.buttonBuy).At(0, -74))
            .With(new Widget { Width = 180, Height = Shelves.PlaceHeight }, goods);
    }

    public static SceneObject Prizes(ControlUILadder ladder)
    {
        var prizes = new ControlLadderPrize { ladder = ladder };
        prizes.rows = new LadderPrizeRow[ObjectDataManager.Instance.rankladderData.listRankLadder.Count];
        var rows = prizes.rows.Select((_, row) => Prize(prizes.rows[row] = new()).At(0, 150 - row * (RowHeight + 4))).ToArray();
        return Closed(new SceneObject("Prizes",
            [Text("ladder_prizes", TextStyle.Heading, width: 400, height: 32).At(0, 212), .. rows]).With(prizes));
    }

    static SceneObject Prize(LadderPrizeRow row)
    {
        row.focusObj = Sheet("slot_chosen", 488, RowHeight + 8);
        return Card(480, RowHeight, row.focusObj,
            Image(out row.icon, "rank_0", 48).At(-200, 0),
            Text(out row.prizeRank, "", TextStyle.Heading.Sized(22), Left, 200, 30).At(-160, 0),
            Text(out row.prizeValue, "", TextStyle.Number, Right, 120, 30).At(180, 0),
            Image("ladder_point", 38).At(208, 0)).With(row);
    }

    public static SceneObject Board(ControlUILadder ladder)
    {
        var board = new ControlLadderLeaderBoard { ladder = ladder, allButtonTab = new Toggle[3] };
        // In the order of their words.
        var gained = Tab(out board.allButtonTab[0], "battle_point_change", board.ChangeTabBattlePointChange, 190);
        var wins = Tab(out board.allButtonTab[1], "win", board.ChangeTabWinBattle, 150);
        var power = Tab(out board.allButtonTab[2], "battle_point", board.ChangeTabBattlePoint, 150);
        board.waitingObj = Text("waiting", TextStyle.Body, width: 500, height: 40);
        board.own = new();
        board.objectContent = new("Board",
            Row(Near, power, wins, gained).With(new TabRow()).At(0, 206),
            Rows(out board.list, RowWidth + 16, 336, RowHeight + 4, () => Line(new())).At(-6, 6),
            Line(board.own).At(-6, -210));
        return Closed(new SceneObject("Leaders", League.Note(110, 44).At(-334, 206), board.waitingObj, board.objectContent).With(board));
    }

    public static SceneObject Group(ControlUILadder ladder)
    {
        var all = new ControlShowInfoGroup { ladder = ladder, own = new() { ladder = ladder } };
        return Closed(new SceneObject("Group",
            Text("ladder_all", TextStyle.Heading, width: 500, height: 32).At(0, 206),
            Rows(out all.list, RowWidth + 16, 352, RowHeight + 4, () => Choice(new() { ladder = ladder })).At(-6, 4),
            Member(all.own).At(-6, -212)).With(all));
    }

    static SceneObject Choice(LadderInfoRow row) => Tappable(Member(row), row.OnClickSelect);

    static SceneObject Member(LadderInfoRow row)
    {
        row.selectedObj = Sheet("slot_chosen", RowWidth + 6, RowHeight + 6);
        var name = Text(out row.nameUser, "", TextStyle.Caption, Left, 220, 28).At(-296, 0);
        row.nameUser.Markup = false;
        row.iconDefeat = Text("beaten", TextStyle.Warning.Sized(19), Right, 90, 26).At(350, 0);
        return Card(RowWidth, RowHeight, row.selectedObj,
            Image(out row.rank, ControlUILadderReward.SpriteOf(0), 44).At(-332, 0),
            name,
            Text(out row.level, "", TextStyle.Body, Left, 80, 28).At(-66, 0),
            Image("sword", 28).At(36, 0),
            Text(out row.battlePoint, "", TextStyle.Number.Sized(20), Left, 84, 28).At(54, 0),
            Image("feature_duel", 28).At(160, 0),
            Text(out row.win, "", TextStyle.Number.Sized(20), Left, 40, 28).At(178, 0),
            Text(out row.playOff, "", TextStyle.Loss.Sized(22), Left, 36, 28).At(222, 0),
            row.iconDefeat).With(row);
    }

    static SceneObject Line(LadderLeaderBoardRow row)
    {
        row.focusObj = Sheet("slot_chosen", RowWidth + 6, RowHeight + 6);
        var name = Text(out row.nameUser, "", TextStyle.Caption, Left, 220, 28).At(-282, 0);
        row.nameUser.Markup = false;
        return Card(RowWidth, RowHeight, row.focusObj,
            Text(out row.rankNumber, "", TextStyle.Number, width: 70, height: 30).At(-328, 0),
            name,
            Text(out row.level, "", TextStyle.Body, Left, 90, 28).At(-50, 0),
            Text(out row.rank, "", TextStyle.Body.In(0xffd95e), Left, 140, 28).At(60, 0),
            Text(out row.point, "", TextStyle.Number, Right, 130, 30).At(350, 0)).With(row);
    }

    static SceneObject Closed(SceneObject page)
    {
        page.On = false;
        return page;
    }
}
