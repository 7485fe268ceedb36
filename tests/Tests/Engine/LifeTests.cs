public class LifeTests
{
    static SceneObject Node(string name, params SceneObject[] children) => new SceneObject(name, children).With(new Scribe());

    [Fact]
    public void Hooks_come_in_tree_order_and_inner_objects_that_are_off_wait()
    {
        var off = Node("off", Node("deep"));
        off.On = false;
        using var game = Inline.Scene(Node("a", Node("b"), off), Node("c"));
        Assert.Equal("a created, b created, c created, a shown, b shown, c shown, a started, b started, c started", Told.Lines());

        var a = Scenes.Root.Child("a")!;
        a.Child("off")!.On = true;
        Assert.Equal("off created, deep created, off shown, deep shown", Told.Lines());
        game.Frames(1);
        Assert.Equal("off started, deep started", Told.Lines());

        a.On = false;
        Assert.Equal("a hidden, b hidden, off hidden, deep hidden", Told.Lines());
        a.On = true;
        Assert.Equal("a shown, b shown, off shown, deep shown", Told.Lines());

        var b = a.Child("b")!;
        a.Destroy();
        Assert.Equal("a hidden, b hidden, off hidden, deep hidden, a destroyed, b destroyed, off destroyed, deep destroyed", Told.Lines());
        Assert.False(b.IsAlive());
        Assert.Equal("b", b.Name);
        Assert.Null(Scenes.Root.Child("a"));
    }

    [Fact]
    public void A_copy_that_is_off_is_created_and_shown_later()
    {
        using var game = Inline.Scene();
        var made = SceneObject.Make(Node("pooled"), setup: o => o.On = false);
        Assert.Equal("pooled created", Told.Lines());
        game.Frames(2);
        made.On = true;
        game.Frames(1);
        Assert.Equal("pooled shown, pooled started", Told.Lines());
    }

    [Fact]
    public void What_a_hook_destroys_hears_nothing_more()
    {
        var killer = new SceneObject("killer").With(new Scribe { WhenShown = s => s.Object.Parent!.Child("victim")!.Destroy() });
        using var game = Inline.Scene(killer, Node("victim"));
        Assert.Equal("killer created, victim created, killer shown, victim destroyed, killer started", Told.Lines());
    }

    class Early : Scribe
    {
        [Order(-1)] protected override void OnCreated() => base.OnCreated();
        [Order(1)] protected override void OnStarted() => base.OnStarted();
    }

    [Fact]
    public void An_order_moves_one_hook_only()
    {
        using var game = Inline.Scene(Node("x"), new SceneObject("hub").With(new Early()), Node("y"));
        Assert.Equal("hub created, x created, y created, x shown, hub shown, y shown, x started, y started, hub started", Told.Lines());
    }

    class Cell : Component
    {
        public List<int> Numbers = [1, 2];
        public Dictionary<int, Cell> Places = [];
        public SceneObject[] Parts = [];
        public Cell? Friend, Stranger;
        public readonly Notice Clicked = new();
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
        var outer = new Cell { Friend = inner, Stranger = stranger, Places = { [4] = inner }, Clicked = { inner.Click } };
        outer.Set(5);
        var template = new SceneObject("outer", new SceneObject("inner").With(inner)).With(outer);
        outer.Parts = [inner.Object];

        var first = SceneObject.Make(template).Get<Cell>()!;
        first.Clicked.Add(() => { });
        first.Numbers.Add(3);
        var second = SceneObject.Make(first);
        second.Clicked.Send();

        Assert.Equal([1, 2], outer.Numbers);
        Assert.Equal([1, 2, 3], second.Numbers);
        Assert.Same(second.Object.Child("inner")!.Get<Cell>(), second.Friend);
        Assert.Same(second.Friend, second.Places[4]);
        Assert.Same(second.Friend!.Object, second.Parts[0]);
        Assert.Same(stranger, second.Stranger);
        Assert.Equal((true, false), (second.On, second.Friend!.On));
        Assert.Equal((5, 0), second.Private);
        Assert.Equal((0, 0, 1), (inner.Clicks, first.Friend!.Clicks, second.Friend!.Clicks));
    }

    [Fact]
    public void Scene_places_follow_turns_and_scales()
    {
        var child = new SceneObject("child").At(1, 2, 3);
        var parent = new SceneObject("parent", child).At(10, 0, 0);
        parent.Turn = new(0, -180, 0);
        Assert.Equal(180, parent.Turn.Y);
        Assert.Equal(new Vector3(9, 2, -3), child.ScenePlace);
        child.ScenePlace = new(8, 1, 1);
        Assert.Equal(new Vector3(2, 1, -1), child.Place);
        child.Turn = new(0, 0, 30);
        Assert.Equal(new Vector3(0, 180, 30), child.SceneTurn);
        parent.Scale = new(2, 2, 2);
        Assert.Equal(new Vector3(6, 2, 2), child.ScenePlace);
    }
}
