/// <summary>Boxes that jump about, and switch each other off and on when they touch.</summary>
public class TouchStormTests
{
    /// <summary>
    /// Each storm runs 150 frames on 14 boxes with 3 random changes before each frame, and the
    /// feelers add more from inside their callbacks. The test asserts nothing itself: a feeler that
    /// hears a second touch without an end, or an end without a touch, throws.
    /// </summary>
    const int Storms = 40, Frames = 150, Boxes = 14;
    const float Field = 4;

    class Feeler : Component
    {
        /// <summary>
        /// The shapes touched right now. None is in both sets: a new touch leaves the other set
        /// before it enters this one, and Forget moves them all across.
        /// </summary>
        readonly HashSet<Shape> felt = [];

        /// <summary>Touched before it was hidden: their end is heard only if it is back by then.</summary>
        readonly HashSet<Shape> before = [];

        protected override void OnHidden() => Forget();

        // Both hear a touch, even when the first one hides the second.
        protected override void OnShown() => Forget();

        /// <summary>
        /// Empties the current touches so that the same shape may touch anew, while an end that
        /// comes late is still accepted.
        /// </summary>
        void Forget()
        {
            before.UnionWith(felt);
            felt.Clear();
        }

        protected override void OnTouch(Shape own, Shape other)
        {
            // The checks come before Stir, which may hide this very box and so change both sets.
            before.Remove(other);
            Check(felt.Add(other), "touched twice");
            if (Dice.Roll() < 0.2f) Stir();
        }

        protected override void OnTouching(Shape own, Shape other) => Check(felt.Contains(other), "feels what it never touched");

        protected override void OnTouchEnd(Shape own, Shape other)
        {
            Check(before.Remove(other) || felt.Remove(other), "parted twice");
            if (Dice.Roll() < 0.2f) Stir();
        }

        void Check(bool right, string what)
        {
            if (!right) throw new InvalidOperationException($"{Name} {what}");
        }
    }

    static SceneObject Box(int number) => new SceneObject($"box {number}").With(new Body { Led = true }, new BoxShape { Trigger = true }, new Feeler());

    static float Somewhere() => Dice.Between(-Field, Field);

    static void Stir()
    {
        var all = Scenes.FindAll<Feeler>(hidden: true);
        var box = Dice.Pick(all).Object;
        switch (Dice.Between(0, 5))
        {
            case 0 or 1: box.Place = new(Somewhere(), Somewhere(), 0); break;
            case 2: box.On = !box.On; break;
            // Off and on within one moment leaves the box as it was, but has to end its touches
            // and begin them again.
            case 3: box.On = !box.On; box.On = !box.On; break;
            // Keeps the crowd from dying out: with 8 boxes found one is destroyed, with 7 a new
            // one is made.
            case 4 when all.Count > Boxes / 2: box.Destroy(); break;
            case 4: SceneObject.Make(Box(all.Count)); break;
        }
    }

    [Fact]
    public void Every_touch_has_one_end()
    {
        for (var storm = 1; storm <= Storms; storm++)
        {
            using var game = Inline.Scene([.. Enumerable.Range(0, Boxes).Select(Box)]);
            // Another seed for each storm gives another run of changes.
            Dice.Seed(storm);
            for (var frame = 0; frame < Frames; frame++)
            {
                for (var i = 0; i < 3; i++) Stir();
                game.Frames(1);
            }
        }
    }
}
