using static Content.Kit;

namespace Content;

/// <summary>The stages of a raid, and what a won one brings.</summary>
static class Raids
{
    const float RowWidth = 760, RowHeight = 96, CellSize = 70, Cells = -288, Ways = 272;

    [Template("UI/PopupRaidInfo")]
    static SceneObject Stages()
    {
        var raid = new ControlUIRaidInfo();
        var power = Beside(Near,
            Text("your_power", TextStyle.Body),
            Image("sword", 32),
            Text(out raid.lvBattlePoint, "", TextStyle.Number));
        var turns = Beside(Apart,
            Text("raid_turns", TextStyle.Body),
            Text(out raid.lbTurn, "", TextStyle.Reward),
            AddButton(raid.ShowPopupBuyTurn).Into(out raid.btnTurns));
        var window = SideWindow(raid, Ribbon(out raid.lbName),
            Rows(out raid.wrap, RowWidth + 20, 420, RowHeight + 8, () => Stage(raid)).At(-4, -36),
            power.At(-230, 206),
            turns.At(210, 206));
        return window.KeysSay("keys_road");
    }

    static SceneObject Stage(ControlUIRaidInfo raid)
    {
        var row = new ItemRaid { control = raid, grid = new Grid { CellWidth = CellSize + 8, CellHeight = CellSize } };
        row.btnRequier = Beside(Near, Image("lock", 34), Text(out row.lbLevelRequier, "", TextStyle.Body.Sized(22)));
        var power = Beside(4, Image("sword", 28), Text(out row.lbBattleP, "", TextStyle.Number));
        var price = Beside(4, Image("stamina", 28), Text(out row.lbStamina, "", TextStyle.Number));
        var skip = Beside(6, Text("skip_stage", TextStyle.Button), Image("ticket", 36));
        return Card(RowWidth, RowHeight,
            Text(out row.lbNumber, "", TextStyle.Reward.Sized(30), width: 50, height: 40).At(32 - RowWidth / 2, 0),
            new SceneObject("Rewards", Reward(out row.itemReward)).At(Cells, 0).With(row.grid),
            power.At(-40, 18),
            price.At(-40, -18),
            Button(skip, row.OnClickSkip, width: 146, height: 62).Into(out row.btnSkip).At(92, 0),
            Button("to_fight", row.OnClickPlay, width: 180, height: 66).Into(out row.btnPlay).At(Ways, 0),
            row.btnRequier.At(Ways, 0)).With(row);
    }

    static SceneObject Reward(out ItemRewardRaid reward)
    {
        reward = new ItemRewardRaid { widthMax = 50, heightMax = 50 };
        var name = Text(out reward.txtName, "", TextStyle.Small);
        name.On = false;
        var cell = Sheet("slot_back", CellSize, CellSize,
            Image(out reward.sprItem, "", 50),
            Text(out reward.txtValue, "", TextStyle.Count, Right).At(CellSize / 2 - 6, 13 - CellSize / 2),
            name);
        return Tappable(cell, reward.OnClick).With(reward);
    }

    [Template("UI/PopupRaid")]
    static SceneObject AllRaids() => Window(new ControlUIRaid(), "feature_raid", 560, 300,
        Image("feature_raid", 130).At(0, 24),
        Text("raids_say", TextStyle.Body, width: 480, height: 60).At(0, -90));

    [Template("UI/BuyTurnRaid")]
    static SceneObject MoreTurns()
    {
        var turns = new ControlUIBuyTurnRaid();
        return Window(turns, "buy_turns", 520, 340,
            Text("how_many_turns", TextStyle.Body.Sized(24), width: 440, height: 34).At(0, 92),
            Offers.HowMany(out turns.numberBuy, turns.Dec, out _, turns.Inc, out _).At(0, 18),
            Offers.Buy(out turns.price, turns.Buy).Into(out turns.btnBuy).At(0, -100));
    }

    [Template("UI/RewardRaidMode")]
    static SceneObject Won()
    {
        var won = new RewardItemsRaid();
        var watch = Beside(Near, Image("postcard", 40), Text("more_for_a_video", TextStyle.Button, width: 210, height: 44));
        won.gift = Beside(Apart,
            Rewards.Icon(out won.bonusAdsItem),
            Button(watch, won.OnClickWatchVideo, width: 290).Into(out won.buttonGift));
        var rewards = Rewards.Icons(out won.items, 640);
        won.items.fillsTheView = 4;
        return Feast(won, 0, ChestCrest(), Ribbon("raid_won", 390), BigButton("ok", "", won.Close, width: 256, height: 78),
            Text("you_receive_item", TextStyle.Body.Sized(24), width: 560, height: 34).At(0, 112),
            Below(Near, rewards, won.gift).At(0, -24));
    }
}
