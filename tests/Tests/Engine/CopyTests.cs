/// <summary>
/// Copies objects with SceneObject.Make and checks where the copy's fields lead. References to
/// something inside the template must lead to its twin inside the copy, those to something outside
/// stay as they are, and collections must be separate. Cell and Bag are components whose fields
/// hold references in many shapes, down to the targets of handlers. Each test builds a template,
/// copies it, and then changes or calls the copy to see that the template is left alone.
/// </summary>
public class CopyTests
{
    class Cell : Component
    {
        public List<int> Numbers = [1, 2];
        public Dictionary<int, Cell> Places = [];
        public SceneObject[] Parts = [];
        public Cell? Friend, Stranger;
        public readonly Notice Clicked = new();
        /// <summary>
        /// Private fields are copied only with this mark: after Set(5) a copy has (5, 0).
        /// </summary>
        [Stored] int kept;
        int forgotten;
        public int Clicks;

        public void Click() => Clicks++;
        public void Set(int value) => kept = forgotten = value;
        public (int, int) Private => (kept, forgotten);
    }

    [Fact]
    public void A_copy_takes_values_and_leads_to_its_own_parts()
    {
        using var game = Inline.Scene();
        var stranger = new Cell();
        var inner = new Cell { On = false };
        // The handler is bound to inner, so a copy's notice has to call the copy's own inner cell.
        var outer = new Cell { Friend = inner, Stranger = stranger, Places = { [4] = inner }, Clicked = { inner.Click } };
        outer.Set(5);
        var template = new SceneObject("outer", new SceneObject("inner").With(inner)).With(outer);
        // Can be set only now, as inner got its object when the template was built.
        outer.Parts = [inner.Object];

        var first = SceneObject.Make(template).Get<Cell>()!;
        first.Clicked.Add(() => { });
        // Changes the first copy only: the template keeps two numbers, while the second copy, made
        // from the first, gets three.
        first.Numbers.Add(3);
        // Given a component, Make copies its whole object and returns the component's twin.
        var second = SceneObject.Make(first);
        second.Clicked.Send();

        Assert.Equal([1, 2], outer.Numbers);
        Assert.Equal([1, 2, 3], second.Numbers);
        Assert.Same(second.Object.Child("inner")!.Get<Cell>(), second.Friend);
        Assert.Same(second.Friend, second.Places[4]);
        Assert.Same(second.Friend!.Object, second.Parts[0]);
        // The stranger is no part of the template, so it is shared and not copied.
        Assert.Same(stranger, second.Stranger);
        Assert.Equal((true, false), (second.On, second.Friend!.On));
        Assert.Equal((5, 0), second.Private);
        // One click, and only on the second copy's inner cell.
        Assert.Equal((0, 0, 1), (inner.Clicks, first.Friend!.Clicks, second.Friend!.Clicks));
    }

    /// <summary>A map with a field of its own, which can't be told how to compare.</summary>
    class Shelf : Dictionary<int, string>
    {
        /// <summary>
        /// Lost if a copy took over just the entries of the map.
        /// </summary>
        public List<int> Order = [];
    }

    class Bag : Component
    {
        public SceneObject[] Objects = [];
        public HashSet<string> Names = [];
        public readonly List<int> Numbers = [];
        public (SceneObject? Object, int) Pair;
        public List<(SceneObject Object, float)> Pairs = [];
        public Dictionary<SceneObject, int> Counts = [];
        public Shelf Shelf = new();
        public readonly Notice Clicked = new();
    }

    /// <summary>Kinds that are copied often get a quicker way.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(300)]
    public void Whatever_holds_a_reference_leads_to_the_copys_parts(int copies)
    {
        using var game = Inline.Scene();
        var child = new SceneObject("child");
        var bag = new Bag
        {
            Objects = [child], Names = new(StringComparer.OrdinalIgnoreCase) { "a" }, Numbers = { 1, 2 },
            Shelf = new() { [1] = "book", Order = { 1 } }, Pair = (child, 1), Pairs = [(child, 2)], Counts = { [child] = 3 },
            Clicked = { child.ToFront, static () => Application.State<List<string>>().Add("clicked") },
        };
        // "last" stands behind the child, so that ToFront has something to pass: the twin goes
        // from index 0 to 1.
        var template = new SceneObject("bag", child, new SceneObject("last")).With(bag);
        // Makes all copies but the last, which is the one looked at; for 1 it does nothing.
        for (; copies > 1; copies--) SceneObject.Make(template);
        var copy = SceneObject.Make(template).Get<Bag>()!;
        var twin = copy.Object.Child("child")!;

        Assert.All([copy.Objects[0], copy.Pair.Object, copy.Pairs[0].Object, copy.Counts.Keys.Single()], held => Assert.Same(twin, held));
        // Finds "A" for "a" only if the copy kept the set's comparer.
        Assert.Contains("A", copy.Names);
        Assert.Equal(("book", 1), (copy.Shelf[1], copy.Shelf.Order.Single()));
        Assert.NotSame(bag.Shelf, copy.Shelf);
        Assert.Equal([1, 2], copy.Numbers);
        copy.Clicked.Send();
        // The bound handler moved the twin and left the template's child at 0.
        Assert.Equal(("clicked", 1, 0), (Told.Lines(), twin.Index, child.Index));
    }

    [Fact]
    public void A_template_may_not_bind_local_variables()
    {
        using var game = Inline.Scene();
        var log = game.Listen();
        var clicks = 0;
        // The lambda captures clicks, so its target is a closure and no part of the template; one
        // line in the log must say so.
        var bag = new Bag { Clicked = { () => clicks++ } };
        SceneObject.Make(new SceneObject("bag").With(bag));
        Assert.Contains("local variables", Assert.Single(log));
    }
}
