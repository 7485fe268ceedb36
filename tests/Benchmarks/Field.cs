/// A battle field fuller than any in the game: what its engine must carry.
static class Field
{
    const int Fighters = 60, Bones = 15, Coins = 100, IdleObjects = 200, GroundTiles = 10;

    public static Headless Start()
    {
        var game = Headless.Start(1, new FieldSource());
        game.Load("field");
        return game;
    }

    sealed class FieldSource : IAssetSource
    {
        public IEnumerable<string> Paths => ["Scenes/field"];

        public object? Load(string path, Type type) => type == typeof(SceneObject) && path == "Scenes/field" ? Build() : null;
    }

    static SceneObject Build()
    {
        var field = new SceneObject("field");
        for (var i = 0; i < GroundTiles; i++)
            field.Add(new SceneObject("ground") { Layer = "Ground", Tag = "ground" }
                .At(i * 4 - 18, -1).With(new BoxShape { Size = new(4, 2) }));
        for (var i = 0; i < Fighters; i++) field.Add(Fighter(i));
        for (var i = 0; i < Coins; i++) field.Add(Coin(i));
        for (var i = 0; i < IdleObjects; i++) field.Add(new SceneObject("idle").At(i, 5).With(new Idle()));
        return field;
    }

    static SceneObject Fighter(int i)
    {
        var hitBox = new SceneObject("hit box").At(0.6f, 0.7f).With(new BoxShape { Trigger = true, Size = new(0.8f, 0.6f) });
        hitBox.On = i % 2 == 0;
        return new SceneObject("fighter", Bone(Bones), hitBox, new SceneObject("feet").At(0, 0.5f).With(new BoxShape { Size = new(0.4f, 1) }))
            .At(i * 0.5f - 15, 0.1f)
            .With(new Body { Gravity = 2.7f, Grip = 0 }, new BoxShape { Trigger = true, Offset = new(0, 0.6f), Size = new(0.6f, 1.2f) },
                new Fighting { HitBox = hitBox, Beat = 20 + i % 7 });
    }

    static SceneObject Bone(int left) => left == 1 ? new("bone") : new SceneObject("bone", Bone(left - 1)).At(0.1f, 0);

    static SceneObject Coin(int i) => new SceneObject("coin").At(i * 0.3f - 15, 3 + i % 5)
        .With(new Body { Bounce = 0.4f }, new CircleShape { Radius = 0.15f },
            new CircleShape { Radius = 0.2f, Trigger = true }, new Falling { Beat = 90 + i % 30 });

    sealed class Idle : Component;

    /// Walks to and fro and strikes in a beat of its own.
    sealed class Fighting : Component
    {
        public SceneObject HitBox = null!;
        public int Beat;
        int frame, hits;

        protected override void OnFrame(float dt)
        {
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
            if (++frame % Beat == 0) Get<Body>()!.Push(new(frame / Beat % 2 == 0 ? 40 : -40, 250));
        }
    }
}
