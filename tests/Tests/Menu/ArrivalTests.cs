using static Game.TypeWindowInMainMenu;

/// <summary>The short way from the door to the road.</summary>
public sealed class ArrivalTests : IDisposable
{
    readonly Player player = new();

    public ArrivalTests()
    {
        LanguageManager.Instance.InitLanguage();
        player.Win(60);
        player.SetLevel(30);
        Player.GiftsOpen(true);
    }

    public void Dispose() => player.Dispose();

    /// <summary>What stood before the road, one after the other, in the order in which the player took or closed it.</summary>
    List<string> Arrive()
    {
        player.EnterMenu();
        List<string> seen = [];
        for (var look = 0; look < 40; look++)
        {
            player.Game.Run(0.25);
            var popups = PopupManager.Instance;
            var front = !popups.IsAllPopupClose() ? $"{popups.currentPopup}" : $"{Navigator.currentWindow}";
            if (front == "None") continue;
            // What he takes is shown over the window that gives it.
            if (front != seen.LastOrDefault() && front != "ShowItems") seen.Add(front);
            Controls.Tap(front is "Event" or "BonusLevelUp" ? Controls.Confirm : Controls.Back);
        }
        return seen;
    }

    /// <summary>Members' gifts, quests that were never claimed, yesterday's level and a market all wait for him: two windows, and the rest at his next visit.</summary>
    [Theory]
    [InlineData(false, "Event, EventSaleGem")]
    [InlineData(true, "BonusLevelUp, Event")]
    public void Two_windows_stand_before_the_road_at_most(bool hasNewLevel, string expected)
    {
        player.Device.accumulateSpendLocal = 20;
        player.Game.Later(System.Globalization.ISOWeek.ToDateTime(2026, 9, DayOfWeek.Friday).AddHours(9) - Clock.Utc);
        Arrive();
        player.Game.Later(TimeSpan.FromDays(1));
        Leftovers.Add(new() { allItem = [new(TypeResourcesValue.Gold, 440)] });
        player.ReturnKilled();
        if (hasNewLevel) player.Hero.lastLevelShow--;
        Assert.Equal(expected, string.Join(", ", Arrive()));
        Assert.Equal(hasNewLevel ? "EventSaleGem" : "", string.Join(", ", Arrive()));
    }

    /// <summary>The day's gift or a new level came between the two halves of his click, and the road never heard of it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_opens_under_a_finger_that_presses_for_the_road(bool hasNewLevel)
    {
        if (hasNewLevel) player.Hero.lastLevelShow--;
        player.Game.Load("mainMenu");
        player.Game.Run(0.5);
        var sign = Scenes.FindAll<Localize>().Find(static text => text.localizationKey == "campaign")!.Object.Above<Button>()!.Get<Widget>()!;
        player.Game.Touch(sign);
        player.Game.Run(3);
        player.Game.LetGo(sign);
        player.Game.Run(1);
        Assert.Equal((MapRequest, hasNewLevel), (Navigator.currentWindow, PopupManager.Instance.currentPopup == PopupType.BonusLevelUp));
    }

    /// <summary>Whoever goes his own way is met by nothing when he comes back from it.</summary>
    [Fact]
    public void Nothing_opens_behind_a_window_that_the_player_has_closed()
    {
        player.Game.Load("mainMenu");
        player.Game.Run(0.5);
        player.Game.Press("Gear");
        player.Game.Run(3);
        player.Game.Keys("x");
        player.Game.Run(5);
        Assert.Equal(None, Navigator.currentWindow);
        Assert.Contains("Event", Arrive());
    }
}
