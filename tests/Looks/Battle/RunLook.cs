/// <summary>A hero in a run of the survival or the trick mode.</summary>
static class RunLook
{
    /// <summary>With what he has when he comes to that stage. He plays by himself.</summary>
    public static Headless Enter(TypeMode mode, int stage)
    {
        var loadout = Journey.Of(0).Loadouts[stage];
        var game = MainMenuLooks.Start();
        loadout.Enter(0);
        Begin(game, mode);
        return game;
    }

    /// <summary>From the menu.</summary>
    public static void Begin(Headless game, TypeMode mode)
    {
        ModeManager.Instance.CurrentModePlay = mode;
        Hub.SetAutoAttack(mode, true);
        Hub.SetAutoSkill(mode, true);
        if (mode == TypeMode.SurvivalMode) MapLevelManager.Instance.StartSurvival([]);
        else MapLevelManager.Instance.StartTrickMode([]);
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRunMode, 10);
        game.Run(1);
        ManagerModeBase.Instance.mController!.autoController.SetAutoPlayer(true);
    }
}
