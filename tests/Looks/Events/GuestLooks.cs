/*
 * Opens the page of each limited event in a week when its guest is there, with some progress to
 * look at. Visit does the common part: it starts a game, moves the clock to the right week, lets
 * the days pass, fills in progress and opens the tab. The looks either return that page as it is
 * or change the account afterwards, and then have to call ShowItem, because the page was drawn
 * from the older values. BoardLooks uses Visit too.
 */
using System.Globalization;
using static Game.LimitedEventType;

/// <summary>The guests of the year, each in a week of his own.</summary>
static class GuestLooks
{
    [Look("guest-steps")]
    static Headless Steps() => Visit(EventStage);

    [Look("guest-lamps")]
    static Headless Lamps() => Visit(EventLogin, 2);

    [Look("guest-lamps-box")]
    static Headless Box() => Visit(EventLogin, 4, pack: 1);

    [Look("guest-mugs")]
    static Headless Mugs() => Visit(EventViral, 1, pack: 1);

    [Look("guest-mug")]
    static Headless Mug() => Visit(EventViral, 1);

    [Look("guest-ladder")]
    static Headless Ladder() => Visit(EventLadder, 1);

    [Look("guest-swaps")]
    static Headless Swaps() => Visit(EventExchange);

    [Look("guest-soup")]
    static Headless Soup() => Visit(EventDynamic, 4);

    /// <summary>
    /// The pack picks another week of the same guest; the day within the week stays the same.
    /// </summary>
    [Look("guest-soup-clay")]
    static Headless SoupInClay() => Visit(EventDynamic, 4, pack: 1);

    [Look("guest-soup-helmets")]
    static Headless SoupInHelmets() => Visit(EventDynamic, 4, pack: 2);

    [Look("guest-quilt")]
    static Headless Quilt() => Visit(EventPuzzle, 1);

    [Look("guest-quilt-sun")]
    static Headless SunQuilt() => WholeQuilt(0);

    [Look("guest-quilt-moon")]
    static Headless MoonQuilt() => WholeQuilt(1);

    [Look("guest-quilt-stag")]
    static Headless StagQuilt() => WholeQuilt(2);

    static Headless WholeQuilt(int pack)
    {
        var game = Visit(EventPuzzle, 1, pack);
        // Visit has set 3 here and drawn the page with it, so the full number comes afterwards and
        // the page is shown again.
        Hub.dataAccount!.dataEventPuzzle.curPuzzle = 6;
        Scenes.Find<ControlUITabLimitedEventPuzzle>()!.ShowItem();
        game.Run(0.5);
        return game;
    }

    [Look("guest-quilt-ranking")]
    static Headless Ranking()
    {
        var game = Visit(EventPuzzle, 1);
        // The names are added to the very list that the module hands out, so the window finds them
        // there when it opens. They need to be in before the click.
        var (ranks, start) = (ServerManager.Instance.ModuleEvent.GetEventRanks(EventPuzzle).list, Today.Now);
        // The times lie further apart with each place, at 400, 1377, 2354 and 3331 minutes from
        // now, so the list is already in the order of the ranking.
        foreach (var (place, name) in new[] { "Candle Clara", "Stub Stanley", "Alden Ashby", "Owl Ottoline" }.Index())
            ranks.Add(new() { uid = name, na = name, ti = UtilityGame.ConvertTimeToString(start.AddMinutes(400 + place * 977)) });
        Scenes.Find<ControlUITabLimitedEventPuzzle>()!.btnRankClick();
        game.Run(0.5);
        return game;
    }

    [Look("guest-errands")]
    static Headless Errands() => Visit(Event7ChallengeDays, 1);

    /// <summary>Of one to six things, as content from outside may sell them.</summary>
    [Look("guest-errands-packs")]
    static Headless Packs()
    {
        var game = Errands();
        string[] things = ["Skin:2:2", "Resources:Stamina:20", "KeyItem:1:3", "Resources:Skip:15", "Recipes:-3:1", "Resources:CoinRed:2"];
        var page = Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()!;
        for (var pack = 0; pack < things.Length; pack++)
        {
            var row = new TableRow("packs", 1) { ["id"] = $"{pack}", ["pointExchange"] = "90", ["maxBuy"] = "1" };
            // Each pack holds the things up to its own number: pack 0 has the first alone, pack 5
            // all six. That shows a row with every count it must find room for.
            for (var thing = 0; thing <= pack; thing++) row[$"reward_{thing}"] = things[thing];
            page.shop[pack].Show(new(row));
        }
        page.task.Text = new EventPuzzleMission("UseCharacter:3:1").MissionDes();
        game.Run(0.5);
        return game;
    }

    [Look("guest-puppets")]
    static Headless Puppets()
    {
        var game = Visit(EventRaidBot);
        var show = Hub.dataAccount!.dataEventRaidBot;
        // The level is raised before the page is shown again, together with the lists below: 0 is
        // passed and rewarded, 1 is passed but not yet rewarded. Puppet relies on that difference.
        Hub.HeroLv.SetLevel(34);
        (show.passList, show.rewardedList) = ([0, 1], [0]);
        Scenes.Find<ControlUITabLimitedEventRaidBot>()!.ShowItem();
        game.Run(1);
        return game;
    }

    /// <summary>Nobody is left to fight.</summary>
    [Look("guest-puppets-down")]
    static Headless PuppetsDown()
    {
        var game = Visit(EventRaidBot);
        // A copy is walked through, so the loop does not depend on what Claim does to the
        // collection.
        foreach (var puppet in PuppetShow.Puppets.ToArray())
        {
            // Passed first, claimed second: the reward is for a puppet that has been beaten.
            Hub.dataAccount!.dataEventRaidBot.passList.Add(puppet.id);
            PuppetShow.Claim(puppet);
        }
        Scenes.Find<ControlUITabLimitedEventRaidBot>()!.ShowItem();
        game.Run(1);
        return game;
    }

    [Look("guest-puppet")]
    static Headless Puppet()
    {
        var game = Puppets();
        // Puppets has left number 1 passed and without its reward, so this row has something to
        // give when it is clicked.
        Scenes.Find<ControlUITabLimitedEventRaidBot>()!.allRowEventRaidBot[1].OnClick();
        game.Run(1);
        // It tells what his new level brought.
        PopupManager.Instance.CloseCurrentPopup();
        game.Run(1);
        return game;
    }

    [Look("guest-walk")]
    static Headless Walk() => Visit(EventLevelChallenges);

    /// <summary>Read once, then never again.</summary>
    [Look("guest-walk-rule")]
    static Headless WalkRule() => Visit(EventLevelChallenges, knowsRule: false);

    /// <summary>Two went before, one is on his way.</summary>
    [Look("guest-walk-on")]
    static Headless WalkOn()
    {
        var game = Walk();
        // The last of the three entries has no isEnd and carries the hero and slot now selected,
        // which makes him the one on his way. The two before him are closed.
        var (hub, progress) = (Hub, Hub.dataAccount!.dataEventLevelChallenges);
        progress.historyChallenges =
        [
            new() { heroId = 2, isEnd = true, levelMaxReach = 80 },
            new() { heroId = 4, isEnd = true, levelMaxReach = 30 },
            new()
            {
                heroId = hub.selectedHeroId, createIndexSlot = hub.GetDataCreatePlayerInfo().indexCreate,
                levelMaxReach = 20, rewarded = [0],
            },
        ];
        Scenes.Find<ControlTabLimitedEventLevel>()!.ShowItem();
        game.Run(1);
        return game;
    }

    /// <summary>The one on his way wears a horseshoe in the camp.</summary>
    [Look("guest-walk-camp")]
    static Headless WalkCamp()
    {
        // The history lies in the account and not in the page, so it is still there when another
        // scene is loaded. The camp can tell who is on his way by hero and slot.
        var game = WalkOn();
        game.Load(nameof(NameScene.SelectCharacter));
        game.Run(2);
        return game;
    }

    [Look("guest-encore")]
    static Headless Encore()
    {
        var game = Visit(EventAmazing);
        // The score is written past the event itself, and the page learns of it through ShowItem.
        // EncoreRules opens its window over this state.
        Hub.dataAccount!.dataEventAmazing.score = 280;
        Scenes.Find<ControlUITabLimitedEventAmazing>()!.ShowItem();
        game.Run(1);
        return game;
    }

    [Look("guest-encore-rules")]
    static Headless EncoreRules()
    {
        var game = Encore();
        Scenes.Find<ControlUITabLimitedEventAmazing>()!.OpenRule();
        game.Run(1);
        return game;
    }

    /// <summary>After so many days of his week, on each of which the player looked in.</summary>
    public static Headless Visit(LimitedEventType kind, int days = 0, int pack = 0, bool knowsRule = true)
    {
        // The game must run before its clock can be moved. The jump is the span from now to
        // Monday, nine o'clock, of the week that belongs to the guest and pack; EventStage makes
        // none.
        var game = MainMenuLooks.Start(stages: 6);
        // Stored before the page opens, since that is when it matters: with 1 the rule counts as
        // read and does not cover the page, with 0 it comes up.
        Preferences.Set("Rule_Event_Level_Challenges", knowsRule ? 1 : 0);
        // The first one is there at once.
        if (kind != EventStage) game.Later(ISOWeek.ToDateTime(2026, Visitors.WeekOf(kind, pack), DayOfWeek.Monday).AddHours(9) - Clock.Utc);
        // The days pass one by one, with the menu loaded on each, because a single jump would
        // leave days on which the player was away. With days = 2 the menu loads three times and
        // the clock moves on twice; with 0 it loads once.
        for (var day = 0; day <= days; day++)
        {
            if (day > 0) game.Later(TimeSpan.FromDays(1));
            game.Load("mainMenu");
            game.Run(2);
        }
        // Progress is filled in for several guests whatever the kind, which keeps one path for all
        // looks. It comes after the days have passed, so that no change of day can touch it.
        foreach (var stage in (int[])[2, 4]) Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Normal, 0, stage);
        Hub.dataAccount!.dataEventViralAccumulation.timeCount = 1500;
        Hub.dataAccount.dataEventLadder.winLadder = [12];
        // Three pieces are found and lie at 30, 1 and 4. WholeQuilt replaces the number later.
        var quilt = Hub.dataAccount.dataEventPuzzle;
        (quilt.curPuzzle, quilt.listReached) = (3, [30, 1, 4]);
        Ledger.AddResource(TypeResources.Recipes, -1, 4);
        // The window opens only now, when the progress is in place. The tab is chosen a second
        // later, because its control has to be there before Find can return it.
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        game.Run(1);
        Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(kind);
        game.Run(1);
        return game;
    }
}
