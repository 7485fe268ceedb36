/// <summary>The camp in its plainest form.</summary>
static class PlainCampLooks
{
    [Look("plain-camp")]
    static Headless Select() => Enter(9);

    [Look("plain-camp-new")]
    static Headless Create() => Enter(0);

    [Look("plain-camp-about")]
    static Headless About()
    {
        var game = Enter(0);
        Scenes.Find<CreateCharacterUI>()!.ClickButtonTabInfo();
        game.Run(0.3);
        return game;
    }

    /// <summary>
    /// The heroes are made before the scene loads, because it decides by them what to show: none
    /// leads to making a new one. The remainder keeps the kind of hero below MAX_HERO however many
    /// are asked for.
    /// </summary>
    static Headless Enter(int heroes)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(60);
        for (var hero = 0; hero < heroes; hero++) Hub.CreateHero(hero % UtilityGame.MAX_HERO, $"Hero {hero + 1}");
        game.Load("SelectCharacterPlain");
        game.Run(1);
        return game;
    }
}
