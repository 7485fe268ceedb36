/// <summary>Clips as strips of moments, to judge poses, arcs and joints.</summary>
static class FigureLooks
{
    const int Width = 1280, Height = 720;

    [Look("clips-ground")]
    static Image Ground() => Strips(["hero0 idle", "hero0 run", "hero0 dash", "hero0 jump jump_fall jump_land", "hero1 run", "tuskling walk"]);

    [Look("clips-blade")]
    static Image Blade() => Strips(["hero0 attack_1", "hero0 attack_2", "hero0 attack_3", "hero0 jump_attack_start jump_attack_middle jump_attack_landing", "hero1 attack_1", "horned_rider attack_3"]);

    [Look("clips-hurt")]
    static Image Hurt() => Strips(["hero0 hurt", "hero0 stun", "hero0 die", "hero0 revive", "tuskling fall", "horned_rider die"]);

    [Look("clips-skills")]
    static Image Skills() => Strips(["hero0 skill_quake", "hero0 skill_cuts", "hero0 skill_rolling_start skill_rolling_middle skill_rolling_end", "hero0 skill_breath", "hero0 appear", "hero0 victory"]);

    [Look("clips-skills-hammer")]
    static Image HammerSkills() => Strips(["hero1 skill_tornado_start skill_tornado skill_tornado_end", "hero1 skill_call", "hero1 skill_thrust", "hero1 skill_beats", "hero1 skill_rage_start skill_rage skill_rage_end"]);

    [Look("clips-beasts")]
    static Image Beasts() => Strips(["gloomwing idle", "gloomwing run", "gloomwing bite", "gloomwing shoot", "gloomwing die", "fire_dragon a_fire"]);

    [Look("clips-companions")]
    static Image Companions()
    {
        string[] names = ["wick", "sir_moth", "lily", "cinder", "gosling", "footnote", "drizzle", "little_noon", "halfpenny"];
        return Sheet.Of([.. names.Chunk(5).Select(some => Strips([.. some.Select(name => name + " idle fly claim")]))], 1);
    }

    /// <summary>Each row names a figure and the clips that it plays one after another.</summary>
    public static Image Strips(string[] rows, int columns = 12)
    {
        // The room that one moment gets: six rows of twelve have cells of about 107 by 120.
        var cell = new Vector2((float)Width / columns, (float)Height / rows.Length);
        using var game = Show.Interface(() =>
        [
            KitLooks.Block(0, 0, Width, Height, 0x7f7aa3),
            .. rows.SelectMany((row, y) => Enumerable.Range(0, columns).Select(x =>
                Fighter(row.Split(' ')[0], cell).At((x + 0.42f) * cell.X - Width / 2, Height / 2 - (y + 0.88f) * cell.Y))),
        ]);
        // FindAll must give the figures in the order that they were laid out, row by row, because
        // only the index ties a figure to its clips. With 12 columns, figure 14 is in row 1,
        // column 2, and stands at 2/11 of the time. There must be at least two columns, as the
        // share divides by one less.
        var figures = Scenes.FindAll<Figure>();
        for (var i = 0; i < figures.Count; i++)
            Play(figures[i], rows[i / columns].Split(' ')[1..], i % columns / (columns - 1f));
        return game.Application.Told().Capture(Width * 2, Height * 2);
    }

    /// <summary>Great ones are drawn smaller.</summary>
    static SceneObject Fighter(string name, Vector2 room)
    {
        var (from, to) = Extent(Assets.Get<Rig>("Figures/" + name)!);
        var fits = room / (to - from);
        // A drawing of 400 by 300 in a cell of 107 by 120 fits at 0.27 and 0.4; the smaller, times
        // 1.1, gives 0.29. Small drawings stop at 0.42 and so keep their sizes against each other.
        return new SceneObject(name) { Scale = new(Math.Min(0.42f, 1.1f * Math.Min(fits.X, fits.Y))) }.With(new Figure { Art = "Figures/" + name });
    }

    /// <summary>The corners of the drawing, seen from between the feet.</summary>
    public static (Vector2 From, Vector2 To) Extent(Rig rig)
    {
        // Both corners start at the feet, so the box holds that point even if the pictures lie to
        // one side of it.
        var (from, to) = (Vector2.Zero, Vector2.Zero);
        foreach (var (bone, picture) in rig.Slots)
        {
            // The upper left corner, with y pointing up. An origin of (10, 20) on a bone at (5,
            // 100) puts it at (-5, 120); a size of 40 by 50 then reaches from (-5, 70) to (35,
            // 120).
            var corner = new Vector2(-picture.Origin.X, picture.Origin.Y);
            // Adds up places until a bone has a negative parent; turns of bones are not counted.
            for (var i = bone; i >= 0; i = rig.Bones[i].Parent) corner += rig.Bones[i].Place;
            from = Vector2.Min(from, corner - new Vector2(0, picture.Size.Y));
            to = Vector2.Max(to, corner + new Vector2(picture.Size.X, 0));
        }
        return (from, to);
    }

    /// <summary>Leaves it at a share of the clips' whole time, brought back to its place.</summary>
    public static void Play(Figure figure, string[] clips, float share)
    {
        const float step = 1 / 60f;
        foreach (var clip in clips) figure.Queue(0, clip);
        // Goes in steps of at most 1/60 s and ends half a step early, so a share of 1 stays just
        // inside the last clip. One second at a share of 0.5 takes 29 whole steps and a half one.
        for (var left = clips.Sum(figure.Length) * share - step / 2; left > 0; left -= step) figure.Advance(Math.Min(left, step));
        figure.Pose();
        // Takes back only the sideways way of the root, or a dash would leave its column; the
        // height stays, so that jumps show.
        figure.Object.ScenePlace -= new Vector3((figure.PlaceOf("root") - figure.Object.ScenePlace).X, 0, 0);
    }
}
