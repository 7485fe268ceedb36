public class ServiceTests
{
    class Bank : SingletonMonoDontDestroy<Bank>
    {
        public int Gold;
        protected override void OnCreated() => Instance.Gold = 5;
    }

    class Unknown : SingletonMonoDontDestroy<Unknown>;

    class Pool : SingletonMono<Pool>;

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
        SceneObject.Make(new SceneObject("second").With(new Pool()));
        Assert.Null(Scenes.Root.Child("second"));
        game.Load("two");
        Assert.True(Pool.IsNull);
        Assert.NotSame(pool, Pool.Instance);
    }

    class Farewell : Component
    {
        protected override void OnDestroyed() => this.PostEvent(EventID.LevelUp);
    }

    [Fact]
    public void A_post_while_the_game_quits_reaches_nobody()
    {
        using var game = TwoScenes();
        game.Load("one");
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
        bus.RegisterListener(EventID.LevelUp, (_, _) => { heard += "a"; bus.RegisterListener(EventID.LevelUp, (_, _) => heard += "+"); });
        bus.RegisterListener(EventID.LevelUp, (_, p) => { heard += "b"; if (p == null) bus.PostEvent(EventID.LevelUp, null, 1); throw new("b failed"); });
        owner.RegisterListener(EventID.LevelUp, (_, _) => heard += "o");
        bus.RegisterListener(EventID.LevelUp, (_, _) => heard += "c");
        game.Expect("b failed");

        owner.PostEvent(EventID.LevelUp);
        Assert.Equal("ab" + "ab" + "oc+" + "oc", heard);
        heard = "";
        owner.Object.Destroy();
        bus.PostEvent(EventID.LevelUp, null, 1);
        Assert.Equal("ac++", heard);

        game.Load("two");
        heard = "";
        EventDispatcher.Instance.PostEvent(EventID.LevelUp);
        Assert.Equal("", heard);
    }
}
