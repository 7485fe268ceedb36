using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Each version brings its news once, to those who knew the one before.</summary>
public sealed partial class ControlUIMainMenu
{
    static bool IsNewsDue => Built.Has(NewFeed) && ControlUINewFeed.IsDue;

    static void SkipNewsOfFirstGame()
    {
        if (Hub.isFirstGame) ControlUINewFeed.SetShowed();
    }
}
