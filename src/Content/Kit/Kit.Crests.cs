namespace Content;

/// <summary>Crests above the ribbon of a celebration.</summary>
public static partial class Kit
{
    /// <summary>Golden wings and three stars. The game switches off those that were missed.</summary>
    public static SceneObject VictoryCrest(out List<SceneObject> stars)
    {
        var (left, middle, right) = (Star("First", 118), Star("Second", 150), Star("Third", 118));
        stars = [left.Children[1], middle.Children[1], right.Children[1]];
        return new SceneObject("Crest", Wings("win_popup", 330).At(0, -4), left.At(-113, 62), right.At(113, 62), middle.At(0, 84));
    }

    /// <summary>A star that falls into its place with a sound.</summary>
    static SceneObject Star(string name, float size)
    {
        var star = Image("star_won", size);
        var fall = new MotionState("Fall", 0.3f).Scale(star, (0, 2.2f), (0.18f, 0.9f), (0.3f, 1)).Turn(star, (0, 40), (0.18f, 0));
        return new(name, Image("star_missed", size),
            star.With(
                new Motion(fall) { Begin = "Fall" },
                new Speaker { Clip = Assets.Get<Sound>("Sounds/Battle/Stars/" + name), AutoPlay = true }));
    }

    public static SceneObject DefeatCrest() => new("Crest", Wings("lose_popup", 300).At(0, 58), Image("clear_map_dark", 150).At(0, 60));

    /// <summary>Golden wings and a lamp that burns.</summary>
    public static SceneObject RecordCrest() => new("Crest", Wings("win_popup", 330).At(0, -4), Image("clear_map", 150).At(0, 60));

    /// <summary>An open chest before rays of light.</summary>
    public static SceneObject ChestCrest() => new("Crest", Image("rays", 760).At(0, 40), Image("chest_open", 206).At(0, 62));

    /// <summary>Rays that shine up once, whenever "Flash" is played.</summary>
    public static SceneObject Flash(out Motion flash, float size)
    {
        const float bright = 0.15f, gone = 0.8f;
        var rays = Image(out var light, "rays", size);
        flash = new(
            new MotionState("Wait", gone).Fade(light, (0, 0)),
            new MotionState("Flash", gone).Fade(light, (0, 0), (bright, 1), (gone, 0)).Scale(rays, (0, 0.6f), (gone, 1.1f))) { Begin = "Wait" };
        return new SceneObject("Flash", rays).With(flash);
    }

    static SceneObject Wings(string sprite, float width) =>
        new("Wings", Wing(sprite, width), new SceneObject("Right", Wing(sprite, width)) { Scale = new(-1, 1, 1) });

    static SceneObject Wing(string sprite, float width)
    {
        var wing = Image(out var picture, sprite, width);
        picture.PinAsDrawn();
        return wing;
    }
}
