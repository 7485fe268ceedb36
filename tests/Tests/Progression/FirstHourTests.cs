/// <summary>A newcomer who does only what he is told comes through the whole first hour, and is told everything once.</summary>
public class FirstHourTests
{
    /// <summary>
    /// The first fight comes before the loop and the loop runs from 1 to 18, which makes 19 fights
    /// in all.
    /// </summary>
    const int Stages = 19;

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keys)]
    public void Every_lesson_comes_once_at_its_time(Device device)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var newcomer = new Newcomer(game, device);
        var told = "";
        // Hung in before Begin, so that the lessons of the first fight are told too. The leading
        // "lesson" is cut off: "lesson_hero" adds "_hero".
        newcomer.Begins.Add(null, lesson => told += lesson["lesson".Length..]);
        newcomer.Begin();
        newcomer.Fight();
        for (var stage = 1; stage < Stages; stage++)
        {
            newcomer.LookIn();
            newcomer.SetOut();
            newcomer.Fight();
        }
        newcomer.LookIn();
        // A lesson that came again after the restart would lengthen the string and break the exact
        // comparison.
        game.Restart();
        newcomer.Return();
        newcomer.LookIn();
        Assert.Equal("_keys_hero_road_next_gear_quests_jewels_fame_skills_survival", told);
    }

    /// <summary>The signs name a stage, and nothing else: whoever has won it plays.</summary>
    [Fact]
    public void What_the_road_opens_can_be_played_the_same_evening()
    {
        const int untilSurvival = 10, untilRaids = 15;
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var newcomer = new Newcomer(game);
        newcomer.Begin();
        newcomer.Fight();
        // The loop covers stages 1 to 9, which makes ten fights with the one above. The second
        // call adds 10 to 14, fifteen in all.
        Win(1, untilSurvival);
        Play("Fight", TypeMode.SurvivalMode);
        Win(untilSurvival, untilRaids);
        Play("Gold", TypeMode.RaidMode);

        void Win(int from, int to)
        {
            for (var stage = from; stage < to; stage++)
            {
                newcomer.LookIn();
                newcomer.SetOut();
                newcomer.Fight();
            }
            newcomer.LookIn();
        }

        void Play(string mode, TypeMode kind)
        {
            game.Press("Modes");
            game.Press(mode);
            game.Press("Fight");
            game.RunUntil(() => ManagerModeBase.Instance is { mController.isControl: true } && ModeManager.Instance.CurrentModePlay == kind, 15);
            ManagerModeBase.Instance.BackMenu();
        }
    }

    /// <summary>Killed in the middle of each lesson he learns it the next time.</summary>
    [Fact]
    public void What_was_broken_off_comes_again()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var newcomer = new Newcomer(game);
        newcomer.Begin();
        newcomer.Fight();
        var (told, left) = ("", new HashSet<string>());
        // Added after the first fight, so the lessons before it are missing here and the string
        // starts with "_gear".
        newcomer.Begins.Add(null, lesson => told += lesson["lesson".Length..]);
        // Add is true only when a step is new to the set, so each step ending in " 2" is broken
        // off once and let through on the next try.
        newcomer.IsCalledAway = step => step.EndsWith(" 2") && left.Add(step);
        for (var stage = 1; stage < Stages; stage++)
        {
            while (!LooksIn())
            {
                game.Kill();
                newcomer.Return();
            }
            newcomer.SetOut();
            newcomer.Fight();
        }
        Assert.Equal("_gear_gear_quests_quests_jewels_jewels_fame_fame_skills_skills_survival_survival", told);

        bool LooksIn()
        {
            // A step that is called away ends in this exception, and false makes the loop kill the
            // program and try again.
            try { newcomer.LookIn(); }
            catch (OperationCanceledException) { return false; }
            return true;
        }
    }
}
