/// <summary>The window in the main menu where a run of the survival or the trick mode begins.</summary>
static class BeforeRun
{
    public static Player InMenu(TypeMode mode)
    {
        var player = Player.InMenu();
        player.OpenRequest(mode);
        return player;
    }

    public static void OpenRequest(this Player player, TypeMode mode)
    {
        ModeManager.Instance.CurrentModePlay = mode;
        Navigator.OpenPopupAndCloseParent(mode == TypeMode.SurvivalMode ? TypeWindowInMainMenu.Survival : TypeWindowInMainMenu.TrickGame);
        player.Game.Run(0.5);
    }
}
