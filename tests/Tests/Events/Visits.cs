using System.Globalization;

/// <summary>A player in the weeks of the guests: comes, opens their lamps, takes what is there.</summary>
static class Visits
{
    /// <summary>Into the menu. Monday is 1; the year 2026 has 53 weeks.</summary>
    public static void GoTo(this Player player, int week, int day = 1, double hour = 9, bool killed = false)
    {
        player.Game.Later(ISOWeek.ToDateTime(2026, 1, DayOfWeek.Monday).AddDays((week - 1) * 7 + day - 1).AddHours(hour) - Clock.Utc);
        player.Enter(killed);
    }

    /// <summary>Into the menu, until the guests are there.</summary>
    public static void Enter(this Player player, bool killed = false)
    {
        if (killed) player.ReturnKilled();
        LanguageManager.Instance.InitLanguage();
        player.EnterMenu();
        player.Game.Frames(5);
    }

    /// <summary>By the bar of the menu, or the satchel, and the guest's lamp. Rules are read at once.</summary>
    public static void Visit(this Player player, LimitedEventType guest)
    {
        var way = Menu.controlPanelRight.buttonLimitedEvent!;
        if (way.Object.Shown) player.Game.Tap(way.Get<Widget>()!);
        else player.Game.PressInSatchel("Lanterns");
        player.Game.Run(1);
        var window = Scenes.Find<ControlUILimitedEvent>()!;
        player.Game.Tap(Array.Find(window.buttons, lamp => lamp.type == guest)!.Get<Widget>()!);
        player.Game.Run(0.5);
        Assert.True(LimitedEvents.HasRoom(LimitedEvents.Now.All.Single(row => row.Kind == guest)), $"{guest} brings more than his page shows");
        if (Scenes.Find<ControlTabLimitedEventLevel>() is { ruleObject.On: true }) player.Game.Press("Next");
        player.Game.Run(0.5);
    }

    /// <summary>Enter takes what is there and closes what tells of it, until nothing is left. Of what is offered he likes the last.</summary>
    public static void TakeAll(this Player player)
    {
        for (var press = 0; press < 40 && Scenes.Find<ControlTabLimitedEventSteps>() is not { buttonClaim.Object.Shown: false }; press++)
        {
            if (Scenes.Find<ChooseItemRandomBox>() is { IsOpened: true, id: < 0 } box) player.Game.Tap(box.listChoose[^1].Get<Widget>()!);
            player.Game.Keys("!");
            player.Game.Run(0.7);
        }
    }
}

/// <summary>What a guest has given, by the ids that analytics hear, through all kills.</summary>
sealed class Gifts(string source)
{
    readonly List<string> given = [];
    readonly HashSet<(TypeResources, int)> things = [];
    (long Frame, string Id) moment;
    ResourcesUtil? ledger;

    /// <summary>As often as the program has begun anew.</summary>
    public void Listen()
    {
        if (ledger == Ledger) return;
        (ledger = Ledger).Tracked.Add(Hear);
    }

    void Hear(ResourceRecord change)
    {
        if (change.Deed != ResourceDeed.Earn || !change.Source.StartsWith(source, StringComparison.Ordinal)) return;
        if (moment != (Clock.Frame, change.SourceId)) things.Clear();
        moment = (Clock.Frame, change.SourceId);
        // Several things may come together.
        var isFirst = things.Count == 0;
        if (!things.Add((change.Type, change.Id)) || isFirst) given.Add(change.SourceId);
    }

    public override string ToString() =>
        string.Join(' ', given.CountBy(static id => id).OrderBy(static gift => gift.Key, StringComparer.Ordinal)
            .Select(static gift => gift.Value == 1 ? gift.Key : $"{gift.Key}x{gift.Value}"));
}
