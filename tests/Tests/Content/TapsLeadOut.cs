/*
 * Opens the menu's windows one at a time, once for each page, and taps until none is left open.
 * The windows come from the enum, without those in Handed and those that have no template. Tabs
 * finds the pages, WayOut picks the button to tap, and the window None tells that the player is
 * out.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Who has only a mouse or a finger gets out of every window, from each of its pages.</summary>
public class TapsLeadOut
{
    const int MostTaps = 3;

    /// <summary>They show only what another window hands them.</summary>
    static readonly TypeWindowInMainMenu[] Handed = [SkinEquip, BonusPVE];

    public static TheoryData<TypeWindowInMainMenu> Windows =>
        [.. Enum.GetValues<TypeWindowInMainMenu>().Except(Handed).Where(static window => Parts.Templates.Contains($"UI/{window}"))];

    [Theory, MemberData(nameof(Windows))]
    public void Taps_lead_out(TypeWindowInMainMenu window)
    {
        using var player = Player.InMenu(level: 50);
        // Starting with one page gives a window without tabs its single try. The real number is
        // known only once the window is open: with 3 tabs the loop goes on to page 2.
        for (var (page, pages) = (0, 1); page < pages; page++)
        {
            Navigator.OpenPopupAndKeepParent(window);
            player.Game.Run(1);
            var tabs = Tabs(Navigator.GetPanelPopup(window)!.Object);
            if (page < tabs.Count) player.Game.Tap(tabs[page].Get<Widget>()!);
            for (var taps = 0; taps < MostTaps && Navigator.currentWindow != None; taps++)
            {
                player.Game.Run(1);
                if (WayOut() is { } way) player.Game.Tap(way.Get<Widget>()!);
            }
            Assert.True(Navigator.currentWindow == None, $"No tap leads out of page {page + 1}.");
            pages = tabs.Count;
        }
    }

    static List<Button> Tabs(SceneObject window) =>
        [.. window.AllBelow<TabRow>().SelectMany(static row => row.Object.AllBelow<Button>()).Where(static tab => tab.Object.Below<Toggle>() != null)];

    /// <summary>The cross, or else the button that leads on.</summary>
    static Button? WayOut()
    {
        // Asks whatever leads now, not the window under test, because a tap may have brought up
        // another one.
        var buttons = Focus.Leading!.Object.AllBelow<Button>();
        return buttons.Find(static button => button.Picture?.Sprite == "close")
            ?? buttons.Find(static button => button.Get<TapArea>()!.Control == Controls.Confirm);
    }
}
