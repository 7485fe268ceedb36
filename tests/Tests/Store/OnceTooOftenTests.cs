/*
 * Walks through the menu's windows and presses a key in each, comparing gems spent, purchases,
 * hero level and number of heroes before and after. One test only opens a window and keeps
 * pressing; the other visits each tab, puts the focus on each shown button that costs something
 * and presses twice. Both start from Open, which first clears away whatever an earlier round left
 * on the screen.
 */
using Window = Game.TypeWindowInMainMenu;

/// <summary>Whoever presses Enter to get things out of his way loses no gems, no money and no hero.</summary>
public sealed class OnceTooOftenTests : IDisposable
{
    const int Presses = 12;

    readonly string receipts = Path.GetTempFileName();
    readonly Player player = Player.InMenu(level: 500);

    public OnceTooOftenTests()
    {
        foreach (var piece in MainMenuController.Instance.EquipmentStatDict.Values) piece.LevelEquip.SetLevel(499);
        player.Win(stages: 15);
        player.Put(TypeResourcesValue.Soul, 100_000);
        // Trick runs have their fare by now.
        (player.Hero.countPlayTrickMode, player.Hero.timePlayTrickMode) = (3, new(Clock.Local));
        Till.Open(receipts);
        player.Game.Run(1);
    }

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    /// <summary>
    /// A window is tested only if some content source has a path "UI/" plus its enum name; those in
    /// Presser.OpenedByOthers are left out.
    /// </summary>
    public static TheoryData<Window> All =>
        [.. Enum.GetValues<Window>().Except(Presser.OpenedByOthers).Where(window => GameContent.Sources.Any(source => source.Paths.Contains("UI/" + window)))];

    static UserTrackingData Spent => Hub.dataAccount!.userTrackingData;

    (long Gems, long Purchases, int Level, int Heroes) Now =>
        (Spent.GemSpend, Spent.IapCount, player.Hero.Level, player.Device.listPlayerCreated.Count);

    MainMenuBasePanel Open(Window window)
    {
        PopupManager.Instance.CloseNotificationPopUp(true);
        PopupManager.Instance.CloseCurrentPopup();
        Navigator.CloseToNonePopup();
        player.Game.Run(0.4);
        Navigator.OpenPopupAndKeepParent(window);
        player.Game.Run(0.6);
        return Navigator.GetPanelPopup(window)!;
    }

    [Theory, MemberData(nameof(All))]
    public void An_open_window_sells_nothing_by_itself(Window window)
    {
        Open(window);
        var before = Now;
        for (var press = 0; press < Presses; press++)
        {
            player.Game.Keys("!");
            player.Game.Run(0.3);
        }
        Assert.Equal(before, Now);
    }

    /// <summary>The first press asks, and the second says no; or the first one buys, and the second no more.</summary>
    [Theory, MemberData(nameof(All))]
    public void Two_presses_are_one_too_many(Window window)
    {
        var panel = Open(window);
        // The leading null stands for the window as it opens, since Choose does nothing with null;
        // a window without tabs is thus still tested once.
        foreach (var tab in (List<TapArea?>)[null, .. panel.Object.AllBelow<TapArea>().FindAll(area => area.Object.Above<TabRow>() != null)])
        {
            foreach (var dear in Dear(panel, tab))
            {
                // An earlier round may have bought something or left a question open, so each
                // button gets a freshly opened window.
                panel = Open(window);
                Choose(tab);
                // A purchase in an earlier round can have hidden this button.
                if (!dear.Shown) continue;
                Focus.GoTo(dear.Get<Button>()!);
                var before = Now;
                player.Game.Keys("!");
                var notice = PopupManager.Instance.controlNotification;
                // A Normal notice only tells something. Any other open one counts as a question,
                // and then nothing may have been bought yet.
                var (asked, after) = (notice is { IsOpen: true, typeNotice: not TypeNotificationWindow.Normal }, Now);
                player.Game.Keys("!");
                // After a question the second press must leave everything as it was before the
                // first; without one, as it was after the first.
                Assert.Equal(asked ? before : after, Now);
            }
        }
    }

    List<TapArea> Dear(MainMenuBasePanel panel, TapArea? tab)
    {
        Choose(tab);
        return panel.Object.AllBelow<TapArea>().FindAll(static area => area is { Costs: true, Shown: true } && area.Get<Button>()!.On);
    }

    void Choose(TapArea? tab)
    {
        if (tab is not { Shown: true }) return;
        player.Game.Tap(tab.Get<Widget>()!);
        player.Game.Run(0.3);
    }
}
