/// <summary>A battle field fuller than any in the game, all of it in view: what the engine must carry.</summary>
sealed class FieldScene : IAssetSource
{
    const int Fighters = 60, Coins = 100, IdleObjects = 200, GroundTiles = 10, Labels = 60;
    const float Width = 16;

    static readonly string[] Layers = ["1-sky", "2-far", "3-mid", "5-ground"];

    public const string Name = "field";

    public IEnumerable<string> Paths => ["Scenes/" + Name];

    /// <summary>
    /// Builds a new scene for each matching request; another path or type gets null.
    /// </summary>
    public object? Load(string path, Type type) => type == typeof(SceneObject) && path == "Scenes/" + Name ? Build() : null;

    static SceneObject Build() => Stage.Build(Name,
    [
        .. Layers.Select(Layer), .. Many(GroundTiles, Ground), .. Many(Fighters, Fighter), .. Many(Coins, Coin),
        .. Many(IdleObjects, (_, x) => new SceneObject("idle").At(x, 5).With(new Idle())),
        .. Many(Labels, (i, x) => new SceneObject("label").At(x, i % 7 - 3)
            .With(new Label { Size = 40, Edge = 4, Order = 1 }, new Counting { Number = i * 7 })),
    ], []);

    /// <summary>
    /// Spreads the objects evenly over Width around zero, each in the middle of its share: of 10
    /// ground tiles the first stands at (0.05 - 0.5) * 16 = -7.2, the last at 7.2.
    /// </summary>
    static IEnumerable<SceneObject> Many(int count, Func<int, float, SceneObject> build) =>
        Enumerable.Range(0, count).Select(i => build(i, ((i + 0.5f) / count - 0.5f) * Width));

    /// <summary>
    /// The order is the name's place in Layers, so 1-sky gets 0 and 5-ground gets 3. The atlas must
    /// exist and have a region, or the scene can't be built.
    /// </summary>
    static SceneObject Layer(string name, int order)
    {
        var atlas = Assets.Get<Atlas>("Maps/Map1/" + name)!;
        return new SceneObject(name) { DrawLayer = DrawLayer.Back }.At(0, 4.5f)
            .With(new Backdrop { Atlas = atlas, Sprite = atlas.Regions[0].Name, Order = order });
    }

    /// <summary>
    /// A box is 16 / 10 = 1.6 wide, just the distance that Many leaves between tiles, so the ground
    /// has no gaps.
    /// </summary>
    static SceneObject Ground(int i, float x) => new SceneObject("ground") { Layer = "Ground", Tag = "ground" }
        .At(x, -3).With(new BoxShape { Size = new(Width / GroundTiles, 2) });

    /// <summary>
    /// The index brings variety: even fighters start with their hit box on, multiples of three
    /// attack while the others run, and beats from 20 to 26 keep the hit boxes from switching all
    /// at once.
    /// </summary>
    static SceneObject Fighter(int i, float x)
    {
        var hitBox = new SceneObject("hit box") { On = i % 2 == 0 }
            .At(0.6f, 0.7f).With(new BoxShape { Trigger = true, Size = new(0.8f, 0.6f) });
        var feet = new SceneObject("feet").At(0, 0.5f).With(new BoxShape { Size = new(0.4f, 1) });
        return new SceneObject("fighter", hitBox, feet).At(x, -1.9f).With(
            new Figure { Art = i % 2 == 0 ? "Figures/hero0" : "Figures/hero1", Clip = i % 3 == 0 ? "attack_1" : "run", Loop = true },
            new Body { Gravity = 2.7f, Grip = 0 },
            new BoxShape { Trigger = true, Offset = new(0, 0.6f), Size = new(0.6f, 1.2f) },
            new Fighting { HitBox = hitBox, Beat = 20 + i % 7 });
    }

    static SceneObject Coin(int i, float x) => new SceneObject("coin").At(x, 1 + i % 5).With(
        new Body { Bounce = 0.4f }, new CircleShape { Radius = 0.15f }, new CircleShape { Radius = 0.2f, Trigger = true },
        new Falling { Beat = 90 + i % 30 });

    sealed class Idle : Component;

    /// <summary>Shows another number in each frame.</summary>
    sealed class Counting : Component
    {
        /// <summary>
        /// Made once, so that a new text in each frame doesn't cost a new string.
        /// </summary>
        static readonly string[] Texts = [.. Enumerable.Range(0, 1000).Select(n => (n * 37 + 100).ToString())];

        public int Number;

        /// <summary>
        /// Counts up before it reads: a label that starts at 7 first shows text 8, which is 396.
        /// The remainder leads from the last text back to the first.
        /// </summary>
        protected override void OnFrame(float dt) => Get<Label>()!.Text = Texts[++Number % Texts.Length];
    }

    /// <summary>Walks to and fro and strikes in a beat of its own.</summary>
    sealed class Fighting : Component
    {
        public SceneObject HitBox = null!;
        /// <summary>
        /// Must be set above zero, as the frame count is divided by it.
        /// </summary>
        public int Beat;
        int frame, hits;

        protected override void OnFrame(float dt)
        {
            // Whole-number division gives 1 for 120 frames, then -1 for the next 120. The vertical
            // speed is kept, so that walking doesn't undo a fall.
            Get<Body>()!.Velocity = new(frame / 120 % 2 == 0 ? 1 : -1, Get<Body>()!.Velocity.Y);
            if (++frame % Beat == 0) HitBox.On = !HitBox.On;
        }

        protected override void OnTouch(Shape own, Shape other) => hits++;
    }

    sealed class Falling : Component
    {
        public int Beat;
        int frame;

        protected override void OnFrame(float dt)
        {
            // The quotient counts the pushes, so they change sides: with a beat of 90, frame 90
            // gives 1 and pushes by -40, frame 180 gives 2 and pushes by 40.
            if (++frame % Beat == 0) Get<Body>()!.Push(new(frame / Beat % 2 == 0 ? 40 : -40, 250));
        }
    }
}
