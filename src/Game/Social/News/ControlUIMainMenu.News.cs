using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The news of a version are shown once, to players who knew an earlier one.</summary>
public sealed partial class ControlUIMainMenu
{
    static bool IsNewsDue => Built.Has(NewFeed) && ControlUINewFeed.IsDue;

    static void SkipNewsOfFirstGame()
    {
        if (Hub.isFirstGame) ControlUINewFeed.SetShowed();
    }
}
