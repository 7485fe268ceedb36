/// <summary>Objects that make, move, hide and destroy each other at random, also from inside their hooks.</summary>
public class LifeStormTests
{
    /// <summary>
    /// The limit counts leaves and is looked at before a blow, so a copied branch may go somewhat
    /// beyond it.
    /// </summary>
    const int Storms = 100, Blows = 400, MostObjects = 60;

    enum Stage { Raw, Created, Destroyed }

    /// <summary>
    /// Keeps its own record of the hooks it has heard and throws as soon as one comes out of turn.
    /// Started is never taken back, so a second OnStarted throws even after hiding and showing.
    /// </summary>
    class Leaf : Component
    {
        Stage stage;
        bool shown, started;

        protected override void OnCreated() => Go(stage == Stage.Raw, () => stage = Stage.Created);
        protected override void OnShown() => Go(stage == Stage.Created && !shown, () => shown = true);
        protected override void OnStarted() => Go(shown && !started, () => started = true);
        protected override void OnFrame(float dt) => Go(shown && started, () => { });
        protected override void OnHidden() => Go(shown, () => shown = false);
        protected override void OnDestroyed() => Go(stage == Stage.Created && !shown, () => stage = Stage.Destroyed);

        void Go(bool inOrder, Action next)
        {
            if (!inOrder) throw new InvalidOperationException($"{stage}, {(shown ? "shown" : "hidden")}, {(started ? "started" : "new")}\n{Environment.StackTrace}");
            // The state must move on before the blow, because the blow may hide or destroy this
            // very leaf and so call its next hook from inside this one.
            next();
            if (Dice.Roll() < 0.15f) Blow();
        }

        public bool IsRight => this.IsAlive() && stage != Stage.Destroyed && shown == Shown;
    }

    static SceneObject Twig() => new SceneObject("twig", new SceneObject("bud") { On = Dice.Roll() < 0.5f }.With(new Leaf())).With(new Leaf());

    static void Blow()
    {
        var all = Scenes.FindAll<Leaf>(hidden: true);
        if (all.Count == 0)
        {
            SceneObject.Make(Twig());
            return;
        }
        // Both may be the same leaf, so objects are also copied or moved below themselves.
        var (one, other) = (Dice.Pick(all), Dice.Pick(all));
        switch (Dice.Between(0, 8))
        {
            case 0 or 1 when all.Count < MostObjects: SceneObject.Make(Twig(), other.Object, copy => copy.On = Dice.Roll() < 0.8f); break;
            // At the limit the copy goes below a shelf that isn't put into the scene, which keeps
            // the count from growing.
            case 2: SceneObject.Make(one.Object, all.Count < MostObjects ? other.Object : new SceneObject("shelf")); break;
            case 3 or 4: one.Object.On = !one.Object.On; break;
            case 5: one.On = !one.On; break;
            case 6: one.Object.MoveTo(Dice.Roll() < 0.3f ? null : other.Object); break;
            case 7: one.Object.Destroy(); break;
        }
    }

    [Fact]
    public void Every_life_keeps_its_order()
    {
        for (var storm = 1; storm <= Storms; storm++)
        {
            using var game = Inline.Scene();
            // Each storm has its own seed, so the numbers in the message are enough to repeat a
            // failure.
            Dice.Seed(storm);
            for (var blow = 0; blow < Blows; blow++)
            {
                Blow();
                // A frame comes only with every fifth blow, so changes pile up between frames,
                // while the check follows each blow.
                if (blow % 5 == 0) game.Frames(1);
                Assert.True(Scenes.FindAll<Leaf>(hidden: true).TrueForAll(leaf => leaf.IsRight), $"storm {storm}, blow {blow}");
            }
        }
    }
}
