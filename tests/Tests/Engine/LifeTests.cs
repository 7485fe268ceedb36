/// <summary>
/// Checks the order in which components hear of being created, shown, started, hidden and
/// destroyed, and what happens when hooks make or destroy objects themselves. Scribes write down
/// each hook, and Told.Lines returns what was written since it was last asked, so each call also
/// clears the way for the next check. The last two tests leave the hooks aside and look at a
/// component without an object and at places in the scene.
/// </summary>
public class LifeTests
{
    static SceneObject Node(string name, params SceneObject[] children) => new SceneObject(name, children).With(new Scribe());

    [Fact]
    public void Hooks_come_in_tree_order_and_inner_objects_that_are_off_wait()
    {
        var off = Node("off", Node("deep"));
        off.On = false;
        using var game = Inline.Scene(Node("a", Node("b"), off), Node("c"));
        // Each kind of hook goes through the whole tree before the next kind begins. An inner
        // object that is off hears nothing yet, not even its creation, and neither does what lies
        // below it.
        Assert.Equal("a created, b created, c created, a shown, b shown, c shown, a started, b started, c started", Told.Lines());

        var a = Scenes.Root.Child("a")!;
        a.Child("off")!.On = true;
        // Creation and showing happen inside the assignment; only the start waits for a frame.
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
        // The setup runs before the first hook, so the copy is never shown in between. Unlike an
        // inner object that is off, it is created right away.
        var made = SceneObject.Make(Node("pooled"), setup: o => o.On = false);
        Assert.Equal("pooled created", Told.Lines());
        game.Frames(2);
        made.On = true;
        game.Frames(1);
        Assert.Equal("pooled shown, pooled started", Told.Lines());
    }

    [Fact]
    public void Who_moves_below_something_that_is_off_is_hidden()
    {
        var off = Node("off");
        off.On = false;
        using var game = Inline.Scene(Node("a"), off);
        Told.Lines();
        Scenes.Root.Child("a")!.MoveTo(Scenes.Root.Child("off"));
        Assert.Equal("a hidden", Told.Lines());
        Scenes.Root.Child("off")!.On = true;
        // The moved object was created long ago and is only shown again, while its new parent goes
        // through creation first.
        Assert.Equal("off created, off shown, a shown", Told.Lines());
        Scenes.Root.On = false;
        Assert.Equal("off hidden, a hidden", Told.Lines());
    }

    [Fact]
    public void What_a_hook_destroys_hears_nothing_more()
    {
        var killer = new SceneObject("killer").With(new Scribe { WhenShown = s => s.Object.Parent!.Child("victim")!.Destroy() });
        using var game = Inline.Scene(killer, Node("victim"));
        // The victim goes between creation and showing. It was never shown, so it isn't told that
        // it is hidden either.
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
        // The hub stands in the middle, so that moving to the front and to the end can both be
        // seen, while its showing keeps its place in the tree.
        using var game = Inline.Scene(Node("x"), new SceneObject("hub").With(new Early()), Node("y"));
        Assert.Equal("hub created, x created, y created, x shown, hub shown, y shown, x started, y started, hub started", Told.Lines());
    }

    /// <summary>
    /// Makes objects at the two worst moments: one in the scene as it is hidden, and one below
    /// itself while it is being destroyed.
    /// </summary>
    class Maker : Scribe
    {
        protected override void OnHidden()
        {
            base.OnHidden();
            SceneObject.Make(Node("remains"));
        }

        protected override void OnDestroyed()
        {
            base.OnDestroyed();
            SceneObject.Make(new SceneObject("heir").With(new Heir()), Object);
        }
    }

    class Heir : Scribe
    {
        protected override void OnCreated()
        {
            base.OnCreated();
            // If the heir outlived its scene, this beat would add "lives" to the lines.
            Every(0, 0.1f, Live, real: true);
        }

        void Live() => Say("lives");
    }

    class Saver : Component
    {
        protected override void OnDestroyed() => Preferences.Set("saved", 1);
    }

    static Headless Makers() =>
        Headless.Start(1, new Inline(("Scenes/one", () => new SceneObject("one").With(new Maker())), ("Scenes/two", () => Node("two"))));

    [Fact]
    public void What_is_made_while_a_scene_ends_dies_with_it()
    {
        using var game = Makers();
        game.Load("one");
        Told.Lines();
        game.Load("two");
        // Time for about ten beats of an heir that had survived. The remains and the heir are
        // created but never shown, so they are destroyed without being hidden.
        game.Run(1);
        Assert.Equal("one hidden, remains created, one destroyed, heir created, remains destroyed, heir destroyed, two created, two shown, two started", Told.Lines());
    }

    [Fact]
    public void A_game_that_quits_makes_nothing_new_ends_kept_objects_last_and_then_saves()
    {
        using var game = Makers();
        game.Load("one");
        Scenes.Keep(SceneObject.Make(Node("service").With(new Saver())));
        // Fetched before the restart, so that it is the list of the game that ends. The maker
        // tries to make its two objects here as well, but no line of theirs may appear.
        var told = Application.State<List<string>>();
        told.Clear();
        game.Restart();
        Assert.Equal(["one hidden", "one destroyed", "service hidden", "service destroyed"], told);
        // The value is set in the very last hook, so the preferences must be written after it.
        Assert.Equal(1, Preferences.Whole("saved"));
    }

    [Fact]
    public void A_component_alone_is_plain_data()
    {
        var monster = new Scribe();
        monster.On = false;
        Assert.Null(monster.Get<Scribe>());
        Assert.Equal(("", false), (monster.Name, monster.Shown));
    }

    [Fact]
    public void Scene_places_follow_turns_and_scales()
    {
        var child = new SceneObject("child").At(1, 2, 3);
        var parent = new SceneObject("parent", child).At(10, 0, 0);
        parent.Turn = new(0, -180, 0);
        Assert.Equal(180, parent.Turn.Y);
        // Half a turn about Y makes (1, 2, 3) into (-1, 2, -3), and the parent adds 10 to X.
        // Setting the scene place goes the same way back.
        Assert.Equal(new Vector3(9, 2, -3), child.ScenePlace);
        child.ScenePlace = new(8, 1, 1);
        Assert.Equal(new Vector3(2, 1, -1), child.Place);
        child.Turn = new(0, 0, 30);
        Assert.Equal(new Vector3(0, 180, 30), child.SceneTurn);
        parent.Scale = new(2, 2, 2);
        // Scale comes before the turn: (2, 1, -1) becomes (4, 2, -2), then (-4, 2, 2), then X
        // gains 10.
        Assert.Equal(new Vector3(6, 2, 2), child.ScenePlace);
    }
}
