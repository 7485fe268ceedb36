/// <summary>What shows when treasures do their work.</summary>
static class TreasureLooks
{
    /// <summary>
    /// The text is a number of frames to wait before the first picture, so that the strip begins
    /// shortly before the drum does its work.
    /// </summary>
    [Look("treasure-drum")]
    static Image Drum() => Fight(26, "475", 0.05, 20);

    [Look("treasure-shadow")]
    static Image Shadow() => Fight(71, "1170", 0.12, 25);

    [Look("clips-shadow")]
    static Image Clips() => FigureLooks.Strips(["borrowed_shadow idle run", "borrowed_shadow chop", "borrowed_shadow emerge vanish"]);

    [Look("treasure-door")]
    static Image Door() => Fight(51, "", 0.05, 10, hero =>
    {
        // Eight blows of 50, 400 in all, with no frame between them. The strip starts directly
        // after the last.
        for (var i = 0; i < 8; i++) Strike(hero, 50);
    });

    [Look("treasure-ember")]
    static Image Ember() => Fight(70, "", 0.1, 15, hero => hero.stat.health.Minus(1e9f));

    /// <summary>
    /// The blow needs somebody who deals it, so at least one enemy must be listed. On the practice
    /// ground that is so once the scene has loaded.
    /// </summary>
    static void Strike(PlayerController hero, float damage) =>
        hero.TakeDamageCharacter(new() { damage = damage, canHurt = true, reduceDamage = 1, characterController = ManagerModeBase.Instance.listEnemies[0] });

    static Image Fight(int treasure, string wait, double every, int pictures, Action<PlayerController>? happens = null)
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        // Number and level of the treasure, written before the load so that the hero enters
        // wearing it.
        PracticeGround.Battle.dataHero.al = [treasure, 10];
        DataSceneManager.Instance.heroId = 0;
        game.Load(PracticeGround.Name);
        game.Frames(60);
        var hero = ManagerModeBase.Instance.mController!;
        hero.SetPosition(hero.Object.ScenePlace with { X = -1.5f });
        // An empty text means 20 frames, enough to settle after the move.
        game.Frames(wait == "" ? 20 : int.Parse(wait, System.Globalization.CultureInfo.InvariantCulture));
        happens?.Invoke(hero);
        return game.Strip(pictures, every, 5, 480, 270);
    }
}
