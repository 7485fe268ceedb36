/// <summary>Routines that start, stop, hide and wait for each other.</summary>
public class RoutineStormTests
{
    const int Storms = 40, Frames = 200, MostRuns = 40;

    /// <summary>
    /// The test's own record of one routine, kept apart from the engine's handle so that the two
    /// can be compared.
    /// </summary>
    class Run
    {
        /// <summary>
        /// Ended is set just before the engine is made to stop the routine, Done by the routine's
        /// own last step.
        /// </summary>
        public bool Ended, Done;
        public Routine? Handle;
        public Run? Inner;

        /// <summary>Whoever is waited for ends with it.</summary>
        public void End()
        {
            if (Done || Ended) return;
            Ended = true;
            Inner?.End();
        }
    }

    class Runner : Component
    {
        public readonly List<Run> Runs = [];

        public void EndAll()
        {
            for (var i = 0; i < Runs.Count; i++) Runs[i].End();
        }

        /// <summary>
        /// Listed before it starts, so a run is known to Stir even during its own first step.
        /// </summary>
        public Run Begin()
        {
            var run = new Run();
            Runs.Add(run);
            run.Handle = Run(Steps(run));
            return run;
        }

        IEnumerator<Wait> Steps(Run run)
        {
            for (var steps = Dice.Between(1, 12); steps > 0; steps--)
            {
                // Stirring from inside a routine lets it stop itself, or hide its own runner, in
                // the middle of a step.
                if (Dice.Roll() < 0.2f) Stir();
                yield return Dice.Roll() < 0.2f ? Wait.FrameEnd : Wait.Frame;
                // Reached only when the engine resumes the routine, which it must not do after
                // End.
                if (run.Ended) throw new InvalidOperationException($"{Name} runs on after its end");
            }
            if (!run.Ended && Dice.Roll() < 0.3f && Runs.Count < MostRuns)
            {
                run.Inner = Begin();
                yield return Wait.For(run.Inner.Handle!);
                if (run.Ended) throw new InvalidOperationException($"{Name} runs on after its end");
            }
            run.Done = true;
        }
    }

    /// <summary>
    /// Does one random thing to one runner, hidden ones included. Numbers below 4 begin a run, but
    /// do nothing once 40 are listed.
    /// </summary>
    static void Stir()
    {
        var runners = Scenes.FindAll<Runner>(hidden: true);
        if (runners.Count == 0) return;
        var one = Dice.Pick(runners);
        switch (Dice.Between(0, 8))
        {
            case < 4 when one.Runs.Count < MostRuns: one.Begin(); break;
            case 4:
                // Only hiding its object ends them, not switching off the component.
                if (one.Object.On) one.EndAll();
                one.Object.On = !one.Object.On;
                break;
            // Switching the component alone marks no run as ended, so its routines must stay
            // alive.
            case 5: one.On = !one.On; break;
            case 6:
                one.EndAll();
                one.StopRoutines();
                break;
            // The handle is missing until Run has returned, so a run still being started is passed
            // over.
            case 7 when one.Runs.Find(run => run.Handle != null) is { } run:
                run.End();
                run.Handle!.Stop();
                break;
        }
    }

    [Fact]
    public void None_outlives_its_end_and_none_is_forgotten()
    {
        for (var storm = 1; storm <= Storms; storm++)
        {
            using var game = Inline.Scene([.. Enumerable.Range(0, 5).Select(i => new SceneObject($"runner {i}").With(new Runner()))]);
            // Seeding with the storm's number gives each storm its own chances and lets a failing
            // one be repeated.
            Dice.Seed(storm);
            for (var frame = 0; frame < Frames; frame++)
            {
                Stir();
                game.Frames(1);
                foreach (var runner in Scenes.FindAll<Runner>(hidden: true))
                {
                    // What is left has neither ended nor finished, so a handle that says done
                    // would mean the engine dropped a routine.
                    runner.Runs.RemoveAll(run => run.Ended || run.Done);
                    Assert.All(runner.Runs, run => Assert.False(run.Handle!.IsDone));
                }
            }
        }
    }
}
