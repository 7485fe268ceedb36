/*
 * Builds the ladder window and the feast at the end of a season. The window holds a main page and
 * four more pages from LadderPages, all sharing one ControlUILadder. The main page is put together
 * from Head, Ranks and Road; Road in turn draws the landscape, three opponents and everything that
 * belongs to the present one, around the first entry of Places. The helpers store their parts in
 * the control as they go, so some arrays must exist before the parts are built.
 */
using static Content.Kit;

namespace Content;

/// <summary>The main page of the ladder: the next opponents, and the ranks.</summary>
static class Ladder
{
    const float Width = 786, Top = 226, RanksAt = 150, RankSize = 74, OwnRank = 118, BetweenRanks = 110, ProgressAt = 66;
    const float SceneHeight = 290, SceneAt = -110, Feet = -34, FigureSize = 0.67f, LandSize = 0.66f, Horizon = 98;

    /// <summary>The places of the present opponent, and of those behind him.</summary>
    static readonly float[] Places = [-212, 46, 236];

    /// <summary>
    /// Left and right of the present opponent at -212: his strength is 108 to one side, his
    /// standing 112 to the other.
    /// </summary>
    const float StrengthAt = -320, StandingAt = -100;

    /// <summary>
    /// From back to front: the layers are added in this order, and later ones cover earlier ones.
    /// </summary>
    static readonly string[] Layers = ["1-sky", "2-far", "3-mid", "4-near", "5-ground"];

    [Template("UI/Ladder")]
    static SceneObject Window()
    {
        var ladder = new ControlUILadder();
        // The list is filled at once, from left to right, so head, ranks and road have all stored
        // their parts in the ladder when this line ends.
        ladder.otherInfo = new("Main", [.. Head(ladder), .. Ranks(ladder), Road(ladder).At(0, SceneAt)]);
        ladder.shopLadder = LadderPages.Shop(ladder);
        ladder.prizeLadder = LadderPages.Prizes(ladder);
        ladder.leaderBoard = LadderPages.Board(ladder);
        ladder.groupInfo = LadderPages.Group(ladder);
        return SideWindow(ladder, Ribbon("ladder", 300),
            ladder.otherInfo, ladder.shopLadder, ladder.prizeLadder, ladder.leaderBoard, ladder.groupInfo).KeysSay("rivals");
    }

    static SceneObject[] Head(ControlUILadder ladder)
    {
        var points = Tappable(Sheet("plate", 124, 40,
            Image("ladder_point", 44).At(-52, 0),
            Text(out ladder.ladderPoint, "", TextStyle.Number, width: 74, height: 28).At(14, 0)), ladder.OpenShopLadder);
        var turns = Sheet("plate", 96, 40,
            Image("sword", 32).At(-38, 0),
            Text(out ladder.turnLeft, "", TextStyle.Number, width: 40, height: 28).At(-4, 0),
            AddButton(ladder.BuyTurn).Into(out ladder.buttonTurns).At(34, 0));
        // Kept as an object of its own, so the control can hide the whole plate and not only its
        // text.
        ladder.untilEnd = Sheet("plate", 122, 40,
            Text(out ladder.timeToEnd, "", TextStyle.Number.Sized(18), width: 110, height: 26));
        return
        [
            League.Note().At(-6, 219),
            points.At(-330, Top),
            IconButton("rankings", ladder.OpenLeaderBoardLadder, size: 46).At(-238, Top),
            Button(Plain("?", TextStyle.Button), ladder.OpenNotice, width: 46, height: 44).At(-186, Top),
            turns.At(200, Top),
            ladder.untilEnd.At(314, Top),
        ];
    }

    static IEnumerable<SceneObject> Ranks(ControlUILadder ladder)
    {
        // The chain is as long as the list of ranks in the game's data. That data must be loaded
        // before this window is built; without it the template fails here.
        var count = ObjectDataManager.Instance.rankladderData.listRankLadder.Count;
        var row = RankChain.Build(out ladder.ranks, count, BetweenRanks, RankSize, OwnRank).With(new Widget { Width = Width - 20, Height = OwnRank });
        var progress = Bar(out ladder.progressRankup, out ladder.winsToNext, Fill.Blue, 416, 30);
        // The whole chain is one button, so a press on any rank does the same.
        return
        [
            Tappable(row, ladder.OpenRewardLadderInfo).At(0, RanksAt),
            Text(out ladder.myRank, "", TextStyle.Heading, Left, 170, 30).At(-Width / 2 + 4, ProgressAt + 10),
            Text(out ladder.myBattlePoint, "", TextStyle.Small, Left, 176, 24).At(-Width / 2 + 4, ProgressAt - 16),
            progress.At(0, ProgressAt),
            Text(out ladder.nextRank, "", TextStyle.Caption.In(0xa9c4f5), Right, 170, 30).At(Width / 2 - 4, ProgressAt),
        ];
    }

    static SceneObject Road(ControlUILadder ladder)
    {
        // The panel cuts the layers to 776 by 280, which leaves a rim of 5 inside the well. The
        // opponents are added outside this panel, so it doesn't cut them.
        var view = new SceneObject("Road", [.. Layers.Select(Layer)])
            .With(new Panel { Width = Width - 10, Height = SceneHeight - 10, Clips = true, Corner = 13 });
        var light = new SceneObject("Light").With(
            new Picture { Image = Engine.Image.Glow, Width = 330, Height = 380, Colour = Colour.Of(0xffc46a, 0.55f) });
        // Someone writes into this array by place, so it must be there first. ToArray on the next
        // line makes the opponents at once and a single time; Select alone would wait until the
        // list is read.
        ladder.characters = new LadderOpponent[Places.Length];
        var people = Places.Select((x, place) => Someone(ladder, place).At(x, 0)).ToArray();
        var pages = new TabRow();
        ladder.buttonBefore = PageButton(ladder.SelectPrevious, back: true).Into(out Button before).Get<Button>()!;
        ladder.buttonAfter = PageButton(ladder.SelectNext).Into(out Button after).Get<Button>()!;
        (pages.Previous, pages.Next) = (before.Get<TapArea>(), after.Get<TapArea>());
        // The fight button, the time until the start and the note that all are beaten share one
        // place at -102. They would cover each other, so the control holds each of them and should
        // show one at a time.
        return Well(Width, SceneHeight,
        [
            view,
            light.At(Places[0], 20),
            .. people,
            Strength(ladder).At(StrengthAt, 62),
            Standing(ladder).At(StandingAt, 62),
            Text(out ladder.nameRebirth, "", TextStyle.Count.In(0xffd95e), width: 180, height: 22).At(Places[0], 128),
            IconButton("feature_ladder", ladder.OpenGroup, size: 50).At(Width / 2 - 34, 114),
            BigButton("to_fight", "", ladder.FightClick, width: 250, height: 68).Into(out ladder.fightButton).At(Places[0], -102),
            UntilStart(ladder).At(Places[0], -102),
            ladder.allBeaten = Sheet("plate", 250, 68, Text("ladder_all_beaten", TextStyle.Small.In(0xffd95e), width: 230, height: 52)).At(Places[0], -102),
            before.Object.At(-Width / 2 + 4, 20),
            after.Object.At(Width / 2 - 4, 20),
        ]).With(pages);
    }

    static SceneObject Strength(ControlUILadder ladder)
    {
        const int jewels = 3;
        const float size = 42;
        ladder.accessories = new ViewAccessoriesOther[jewels];
        // Select only uses the place and ignores the value, as the entries are still empty and are
        // filled during this very pass.
        var worn = ladder.accessories.Select((_, place) =>
        {
            var jewel = ladder.accessories[place] = new();
            return Sheet("slot_back", size, size,
                Image(out jewel.accessorySprite, "", size - 8),
                Text(out jewel.level, "", TextStyle.Count.Sized(14), Right).At(size / 2 - 3, 9 - size / 2)).With(jewel);
        }).ToArray();
        var power = Sheet("plate", 92, 32,
            Image("sword", 26).At(-32, 0),
            Text(out ladder.battlePoint, "", TextStyle.Number.Sized(18), width: 60, height: 24).At(12, 0));
        return Column(4, [power, .. worn]);
    }

    /// <summary>The rank and wins of the opponent, and a mark for each of his defeats, with their name.</summary>
    static SceneObject Standing(ControlUILadder ladder) => ladder.standingOther = Column(2,
        Image(out ladder.rank, ControlUILadderReward.SpriteOf(0), 46),
        Sheet("plate", 66, 30,
            Image("feature_duel", 24).At(-19, 0),
            Text(out ladder.winOther, "", TextStyle.Number.Sized(18), width: 36, height: 24).At(11, 0)),
        ladder.defeats = Sheet("plate", 92, 44,
            Text("ladder_season_losses", TextStyle.Small.Sized(16), width: 72, height: 20).At(0, 9),
            Text(out ladder.lostOther, "", TextStyle.Loss.Sized(22), width: 60, height: 24).At(0, -9)));

    /// <summary>Shown instead of the fight until the season begins.</summary>
    static SceneObject UntilStart(ControlUILadder ladder) => ladder.untilStart = Sheet("plate", 250, 68,
        Text("new_season_start_in", TextStyle.Small, width: 230, height: 24).At(0, 15),
        Text(out ladder.timeToStart, "", TextStyle.Number, width: 230, height: 28).At(0, -12));

    static SceneObject Layer(string name)
    {
        var atlas = Assets.Get<Atlas>("Maps/Map1/" + name)!;
        var region = atlas.Regions[0];
        var picture = new Picture { Atlas = atlas, Sprite = region.Name };
        picture.NaturalSize();
        // The picture is placed by its middle, so the region's origin and half its size are turned
        // into an offset within a land of 1280 by 720. A region of that full size with origin 0
        // lands at 0 and at 98 + (360 - 360) * 0.66 = 98, the Horizon. LandSize is needed in the
        // place as well as in the scale, or the layers would drift apart.
        return new SceneObject(name) { Scale = new(LandSize) }.With(picture)
            .At((region.Size.X / 2 - region.Origin.X - 640) * LandSize, Horizon + (360 + region.Origin.Y - region.Size.Y / 2) * LandSize);
    }

    static SceneObject Someone(ControlUILadder ladder, int place)
    {
        var opponent = ladder.characters[place] = new LadderOpponent { ladder = ladder, place = place, hero = new SkinPlayer() };
        var figure = HeroFigure.Of(opponent.hero, FigureSize);
        figure.Turn = UtilityGame.flipCharacter;
        opponent.iconDefeat = Text("beaten", TextStyle.Warning, width: 180, height: 30).At(0, 104);
        var name = Text(out opponent.nameOther, "", TextStyle.Caption.Sized(18), width: 172, height: 24);
        opponent.nameOther.Markup = false;
        var level = Text(out opponent.level, "", TextStyle.Caption.Sized(17).In(0xffd95e), width: 90, height: 22);
        // The present opponent has a flat plate with name and level side by side, and no press.
        // Those behind have a higher one with the level below the name, and a press selects them.
        // Their places are 190 apart and the plates 184 wide, so 6 remain between them.
        var plate = place == 0
            ? Sheet("plate", 236, 32, name.At(-26, 0), level.At(88, 0)).At(0, -50)
            : Tappable(Sheet("plate", 184, 56, name.At(0, 11), level.At(0, -13)), opponent.OnClickSelect).At(0, -96);
        return new SceneObject("Opponent", figure.At(0, Feet), plate, opponent.iconDefeat).With(opponent);
    }

    [Template("UI/LadderReward")]
    static SceneObject SeasonReward()
    {
        var reward = new ControlUILadderReward();
        // The old rank and the arrow form one object, climbedFrom, so they can be hidden together
        // and leave only the new rank, which is drawn larger: 118 against 84.
        var climbed = Beside(Apart,
            reward.climbedFrom = Row(Apart, Rank(out reward.oldRank, out reward.lbOldRank, 84), Image("arrow", 48)),
            Rank(out reward.newRank, out reward.lbNewRank, 118));
        var ok = BigButton("ok", "", reward.Close, width: 256, height: 78);
        return Feast(reward, 0, VictoryCrest(out _), Ribbon("ladder_season", 420), ok,
            Text(out reward.lbTime, "", TextStyle.Small, width: 400, height: 26).At(0, 120),
            climbed.At(0, 38),
            Beside(Near, Text("ladder_season_wins", TextStyle.Body), Text(out reward.lbTotalWin, "", TextStyle.Number)).At(0, -76),
            Beside(Near, Text(out reward.lbReward, "", TextStyle.Reward), Image("ladder_point", 44)).At(0, -122));
    }

    /// <summary>
    /// Used for both ranks of the feast. The icon starts as rank_0, and the out parameters let the
    /// control put in the real rank and name.
    /// </summary>
    static SceneObject Rank(out Picture icon, out Label name, float size) =>
        Column(2, Image(out icon, "rank_0", size), Text(out name, "", TextStyle.Heading.Sized(21), width: 170, height: 28));
}
