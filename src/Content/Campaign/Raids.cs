/*
 * Builds the windows of the raid mode: the road with its stages, the notice about raids, the
 * purchase of turns and the prizes after a win. Each template method makes its control first, lets
 * the builders fill the control's fields through out parameters, and binds buttons to the
 * control's methods. The largest, Stages, shares one ControlUIRaidInfo among RaidRoad.Build, which
 * sets its places and lamps, and Stage, which sets its chosen row. Texts given as "" are labels
 * that the controls hold.
 */
using static Content.Kit;

namespace Content;

/// <summary>The stages of a raid, and what a won one brings.</summary>
static class Raids
{
    const float CellSize = 80, Width = 786;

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
            power.At(-230, 206),
            turns.At(210, 206),
            RaidRoad.Build(raid, Width, 272).At(0, 42),
            Stage(raid).At(0, -179)).KeysSay("keys_road");
        // The cross is looked up in the finished window, so this can't move above SideWindow.
        raid.close = CrossOf(window);
        return window;
    }

    /// <summary>The chosen stage: its prizes, the power that it needs, and the way in.</summary>
    static SceneObject Stage(ControlUIRaidInfo raid)
    {
        // One ItemRaid serves the whole card. It is kept as raid.chosen, and its grid is the same
        // object that is attached to "Rewards" below, so a change to the grid reaches the cells.
        var row = raid.chosen = new ItemRaid { control = raid, grid = new Grid { CellWidth = 92, CellHeight = 84 } };
        // The lock and the level take the same place as the play button, (238, 0). With both on
        // they would cover each other.
        row.btnRequier = Beside(Near, Image("lock", 40), Text(out row.lbLevelRequier, "", TextStyle.Heading));
        var power = Beside(4, Text("raid_power", TextStyle.Body.Sized(18)), Image("sword", 30), Text(out row.lbBattleP, "", TextStyle.Number));
        var fight = Beside(Near, Text("to_fight", TextStyle.BigButton), Image("stamina", 42), Text(out row.lbStamina, "", TextStyle.BigButton.Sized(26)));
        var skip = Button(Beside(6, Text("skip_stage", TextStyle.Button), Image("ticket", 36)), row.OnClickSkip, width: 146, height: 62).Into(out row.btnSkip);
        // The cost and the note hang on the skip button itself, so they move and hide with it.
        skip.Add(Beside(4, Image("stamina", 28), Text(out row.lbSkipStamina, "", TextStyle.Number.Sized(20))).At(0, -48));
        // A fight also brings what is gathered on the way.
        skip.Add(Text("skip_prize_only", TextStyle.Small.Sized(18), width: 166, height: 24).At(0, -71));
        // Measures with Width / 2 count from the left edge of the card. The icon, 46 wide with its
        // middle at 30, ends at 53, and the number starts at 54.
        return Card(Width, 150,
            Image("clear_map", 46).At(30 - Width / 2, 46),
            Text(out row.lbNumber, "", TextStyle.Reward.Sized(30), Left, 60, 40).At(54 - Width / 2, 46),
            power.At(-180, 46),
            new SceneObject("Rewards", Reward(out row.itemReward)).At(-332, -20).With(row.grid),
            skip.At(14, 20),
            Button(fight, row.OnClickPlay, Tone.Green, 276, 86).Into(out row.btnPlay).At(238, 0),
            row.btnRequier.At(238, 0)).With(row);
    }

    /// <summary>
    /// Makes one cell and hands out its component. The cell is 80 wide in a grid step of 92 by 84,
    /// which leaves gaps of 12 and 4.
    /// </summary>
    static SceneObject Reward(out ItemRewardRaid reward)
    {
        reward = new ItemRewardRaid { widthMax = 62, heightMax = 62 };
        var name = Text(out reward.txtName, "", TextStyle.Small);
        // The name starts hidden but still belongs to the cell, because txtName refers to it.
        name.On = false;
        var cell = Sheet("slot_back", CellSize, CellSize,
            Image(out reward.sprItem, "", 62),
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
        // The control gets the number, the price and the buy button. The two buttons for less and
        // more are dropped with out _, so the control can't reach them through fields.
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
        // The extra prize and its video button form one object, so that won.gift can switch both
        // at once.
        won.gift = Beside(Apart,
            Rewards.Icon(out won.bonusAdsItem),
            Button(watch, won.OnClickWatchVideo, width: 290).Into(out won.buttonGift));
        var rewards = Rewards.Icons(out won.items, 640);
        // Has to follow Rewards.Icons, which creates won.items.
        won.items.fillsTheView = 4;
        return Feast(won, 0, ChestCrest(), Ribbon("raid_won", 390), BigButton("ok", "", won.Close, width: 256, height: 78),
            Text("you_receive_item", TextStyle.Body.Sized(24), width: 560, height: 34).At(0, 112),
            Below(Near, rewards, won.gift).At(0, -24));
    }
}
