/*
 * Plays two weeks of a player who never pays and collects what the menu shows into one sheet.
 * NeverPays keeps a single game through all 14 days: it raises the progress, visits the menu and
 * moves the clock on by a day. Visit loads the menu anew, and Close clears open windows so that
 * the next picture starts from the bare menu.
 */
using Window = Game.TypeWindowInMainMenu;

/// <summary>What somebody sees who never pays: on arrival, in the satchel and in the shop.</summary>
static class WeekLooks
{
    const int StagesADay = 8;

    [Look("never-pays")]
    static Image NeverPays()
    {
        List<Image> pictures = [];
        var game = MainMenuLooks.Start();
        Preferences.Set(ControlUIMainMenu.KeyOpenedByItself, "");
        var won = 0;
        for (var day = 1; day <= 14; day++)
        {
            // Progress grows by 8 a day and stops at 90: day 11 has 88, day 12 would have 96 and
            // gets 90.
            won = Math.Min(won + StagesADay, 90);
            Past.Win(won);
            Hub.HeroLv.SetLevel(won);
            Hub.currentDataPlayer!.lastLevelShow = won + 1;
            Visit(game);
            if (day is 1 or 3 or 7 or 14)
            {
                pictures.Add(game.Capture());
                Close(game);
                // A second arrival on the same day shows what still comes up once the first has
                // been closed.
                Visit(game);
                pictures.Add(game.Capture());
                Close(game);
                foreach (var window in (Window[])[Window.Satchel, Window.Shop])
                {
                    Navigator.OpenPopupAndCloseParent(window);
                    game.Run(1);
                    pictures.Add(game.Capture());
                    Close(game);
                }
            }
            game.Later(TimeSpan.FromDays(1));
        }
        game.Dispose();
        // Four days with four pictures each make 16: two arrivals, the satchel and the shop.
        return Sheet.Of([.. pictures], 4);
    }

    static void Visit(Headless game)
    {
        game.Load("mainMenu");
        game.Run(4);
    }

    static void Close(Headless game)
    {
        PopupManager.Instance.CloseCurrentPopup();
        Navigator.CloseToNonePopup();
        game.Run(0.5);
    }
}
