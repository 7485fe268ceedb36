/// <summary>Fights of heroes as players see them.</summary>
static class VersusLooks
{
    [Look("versus")]
    static Image Fight()
    {
        using var fight = new HeroFight(TypeMode.PVPMode, 0, 3);
        HeroFight.Own.autoController.SetAutoPlayer(true);
        fight.Game.Run(6);
        return fight.Game.Application.Capture(1280, 720);
    }

    [Look("versus-strip")]
    static Image Strip() => Strip(TypeMode.PVPMode, 0, 4, 2);

    [Look("duel-strip")]
    static Image Duel() => Strip(TypeMode.AutoDuelMode, 1, 5, 3);

    static Image Strip(TypeMode mode, int own, int other, int arena)
    {
        using var fight = new HeroFight(mode, own, other, arena: arena);
        HeroFight.Own.autoController.SetAutoPlayer(true);
        // Each picture is 1.7 further on than the last, so the 24 cover 40.8 of game time. They
        // are all drawn, in order, before Sheet.Of is called, and so before the fight is disposed
        // of.
        return Sheet.Of([.. Enumerable.Range(0, 24).Select(_ =>
        {
            fight.Game.Run(1.7);
            return fight.Game.Application.Capture(480, 270);
        })], 4);
    }
}
