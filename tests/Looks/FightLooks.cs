/// Moments of a fight, played with the player's controls.
static class FightLooks
{
    static Headless Practice(int hero = 0, double until = 1.5)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        // The hero is written into the loaded scene asset, so this must come before Load brings
        // the scene up.
        Assets.Get<SceneObject>("Scenes/gameplayHeroTryingMode")!.Get<ManagerHeroTryingMode>()!.dataHero.h = hero;
        game.Load("gameplayHeroTryingMode");
        game.Run(until);
        return game;
    }

    [Look("fight-run")]
    static Headless Running()
    {
        var game = Practice();
        Controls.SetAxis("Horizontal", 1);
        game.Run(0.4);
        return game;
    }

    [Look("fight-combo")]
    static Image Combo()
    {
        var game = Practice();
        Controls.SetAxis("Horizontal", 1);
        game.Run(0.65);
        Controls.SetAxis("Horizontal", 0);
        // The run is stopped before the attack is held, so the blows start from 0.65 seconds of
        // running, and the button stays down for all of the strip.
        Controls.Hold("Attack");
        game.Run(0.1);
        return game.Strip(8, 0.15);
    }
}
