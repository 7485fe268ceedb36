/// <summary>
/// Pins down the lifetime of services and the rules of the event bus. A SingletonMonoDontDestroy is
/// made from its Managers entry on first use and survives scene changes, whereas a SingletonMono
/// belongs to the current scene. EventDispatcher is such a scene-bound service: listeners
/// registered in one scene hear nothing posted in the next. The small nested classes stand for the
/// kinds of service and component under test.
/// </summary>
public class ServiceTests
{
    class Bank : SingletonMonoDontDestroy<Bank>
    {
        public int Gold;
        /// <summary>
        /// Going through Instance rather than this proves that Instance is already set when
        /// OnCreated runs.
        /// </summary>
        protected override void OnCreated() => Instance.Gold = 5;
    }

    /// <summary>
    /// No Managers entry exists for it, so its Instance is null rather than an exception.
    /// </summary>
    class Unknown : SingletonMonoDontDestroy<Unknown>;

    /// <summary>
    /// The attribute lets Instance create the service when the scene has none. Menu goes without
    /// it, and asking for a missing Menu throws.
    /// </summary>
    [MakesItself]
    class Pool : SingletonMono<Pool>;

    class Menu : SingletonMono<Menu>;

    static Headless TwoScenes() => Headless.Start(1, new Inline(
        ("Scenes/one", () => new SceneObject("one")),
        ("Scenes/two", () => new SceneObject("two")),
        ("Managers/Bank", () => new SceneObject("Bank").With(new Bank()))));

    [Fact]
    public void A_persistent_service_is_made_once_and_outlives_scenes()
    {
        using var game = TwoScenes();
        game.Load("one");
        var bank = Bank.Instance;
        Assert.Equal(("(singleton) Bank", 5), (bank.Name, bank.Gold));
        game.Load("two");
        Assert.Same(bank, Bank.Instance);
        Assert.Null(Unknown.Instance);
    }

    [Fact]
    public void A_scene_service_ends_with_its_scene()
    {
        using var game = TwoScenes();
        game.Load("one");
        Assert.True(Pool.IsNull);
        var pool = Pool.Instance;
        Assert.Same(pool, Pool.Instance);
        // A second Pool does not replace the first: its object is gone from the scene root right
        // after it is made.
        SceneObject.Make(new SceneObject("second").With(new Pool()));
        Assert.Null(Scenes.Root.Child("second"));
        game.Load("two");
        // IsNull only looks. It has to be asked before Instance, which would make a new Pool at
        // once.
        Assert.True(Pool.IsNull);
        Assert.NotSame(pool, Pool.Instance);
    }

    [Fact]
    public void Who_asks_for_a_service_that_the_scene_lacks_is_told_so()
    {
        using var game = TwoScenes();
        game.Load("one");
        Assert.Equal("The scene \"one\" has no Menu.", Assert.Throws<NotHereException>(static () => Menu.Instance).Message);
        SceneObject.Make(new SceneObject("menu").With(new Menu()));
        Assert.Equal("menu", Menu.Instance.Name);
    }

    class Farewell : Component
    {
        /// <summary>
        /// Posting from OnDestroyed is the hard case, since the bus may be going down at the same
        /// moment.
        /// </summary>
        protected override void OnDestroyed() => this.PostEvent(EventID.LevelUp);
    }

    [Fact]
    public void A_post_while_the_game_quits_reaches_nobody()
    {
        using var game = TwoScenes();
        game.Load("one");
        // Under KeptRoot the component lives until the game is disposed at the end of the test.
        // Nothing is asserted: the test passes if that last post raises no error.
        SceneObject.Make(new SceneObject("kept").With(new Farewell()), Scenes.KeptRoot);
    }

    [Fact]
    public void A_post_reaches_each_listener_once_whatever_they_do()
    {
        using var game = TwoScenes();
        game.Load("one");
        var heard = "";
        var bus = EventDispatcher.Instance;
        var owner = SceneObject.Make(new SceneObject("owner").With(new Scribe())).Get<Scribe>()!;
        // Each call of this listener adds another one, which must not be heard in the post that is
        // under way.
        bus.When(EventID.LevelUp, () => { heard += "a"; bus.When(EventID.LevelUp, () => heard += "+"); });
        // Posts again from inside a post, but only when the payload is null, or it would recurse
        // without end. Then it throws, to show that the listeners after it are still served.
        bus.RegisterListener(EventID.LevelUp, (_, p) => { heard += "b"; if (p == null) bus.PostEvent(EventID.LevelUp, null, 1); throw new("b failed"); });
        owner.When(EventID.LevelUp, () => heard += "o");
        bus.When(EventID.LevelUp, () => heard += "c");
        game.Expect("b failed");

        owner.PostEvent(EventID.LevelUp);
        // The outer post runs a and b, and b starts the inner post. That one runs a, b, o, c and
        // the + added by the outer a. Then the outer post goes on with o and c, without the + that
        // came after it had begun.
        Assert.Equal("ab" + "ab" + "oc+" + "oc", heard);
        heard = "";
        owner.Object.Destroy();
        bus.PostEvent(EventID.LevelUp, null, 1);
        // The listener that threw has been dropped, and o went with its destroyed owner. The two +
        // are those added by the earlier posts; the one added in this post stays silent.
        Assert.Equal("ac++", heard);

        game.Load("two");
        heard = "";
        EventDispatcher.Instance.PostEvent(EventID.LevelUp);
        Assert.Equal("", heard);
    }

    [Fact]
    public void Who_listens_for_another_type_than_the_event_brings_is_refused_at_once()
    {
        using var game = TwoScenes();
        game.Load("one");
        var bus = EventDispatcher.Instance;
        var heard = 0;
        bus.When<int>(EventID.ComboHit, blows => heard = blows);
        bus.PostEvent(EventID.ComboHit, bus, 3);
        Assert.Equal(3, heard);
        // The type is checked on registering, not on posting, so a wrong listener shows up even if
        // the event never comes.
        Assert.Equal("KillEnemy brings EnemyController, not PetController.",
            Assert.Throws<ArgumentException>(() => bus.When<PetController>(EventID.KillEnemy, _ => { })).Message);
        Assert.Equal("EscapeButton brings nothing, not String.",
            Assert.Throws<ArgumentException>(() => bus.When<string>(EventID.EscapeButton, _ => { })).Message);
        // The match need not be exact: KillEnemy brings an EnemyController, and a listener for
        // BaseCharacterController is accepted.
        bus.When<BaseCharacterController>(EventID.KillEnemy, _ => { });
    }
}
