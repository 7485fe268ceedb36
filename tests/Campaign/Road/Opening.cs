/// <summary>The very first fight, by somebody who does what lessons ask for, and else fights as he can.</summary>
static class Opening
{
    const int Longest = 300;

    public static IEnumerable<string> Lines(int tries) =>
        from hand in new[] { Hands.Beginner, Hands.Striker, Hands.Fencer }
        from seed in Enumerable.Range(1, tries)
        select Play(hand, seed);

    static string Play(Hands hand, int seed)
    {
        using var game = Headless.Start(seed, [.. GameContent.Sources]);
        game.Load($"{NameScene.loadingMenu}");
        game.Run(1);
        Controls.Tap(Controls.Confirm);
        // The wait ends only when the trying stage stands and the hero can be steered, so the
        // battle and its controller are there to be read below.
        var player = new Newcomer(game);
        player.Until(static () => Scenes.Current == $"{NameScene.gameplayHeroTryingMode}" && ManagerModeBase.Instance is { mController.isControl: true });
        var battle = ManagerModeBase.Instance;
        var (press, hero, least, begun) = (Playing.Of(hand, battle), battle.mController!, 1f, Clock.Game);
        // The condition does the playing as well: each time it is asked, it presses unless a
        // lesson is on, and keeps the lowest health seen so far. The count of seconds starts just
        // before, so loading and the entrance are left out.
        player.Until(() =>
        {
            if (!TutorialUiManager.Instance.isPlaying) press();
            least = Math.Min(least, hero.stat.health.GetPercent());
            return battle.isFinishGame || battle.isWinGame;
        }, Longest);
        return FormattableString.Invariant($"{hand,-8}  {(hero.isDead ? "falls" : "wins"),-5}  {Clock.Game - begun,4:0} s  least health {least,4:0%}");
    }
}
