namespace Content;

/// <summary>What rises behind the ribbon of a celebration. Each stands on its place.</summary>
public static partial class Kit
{
    /// <summary>Golden wings and three stars; the game sets which are won.</summary>
    public static SceneObject VictoryCrest(out Picture[] stars)
    {
        var (left, middle, right) = (Image(out var first, "star_won", 118), Image(out var second, "star_won", 150), Image(out var third, "star_won", 118));
        stars = [first, second, third];
        return new SceneObject("Crest", Wings("win_popup", 330).At(0, -4), left.At(-113, 62), right.At(113, 62), middle.At(0, 84));
    }

    public static SceneObject DefeatCrest() => new("Crest", Wings("lose_popup", 300).At(0, 58), Image("clear_map_dark", 150).At(0, 60));

    /// <summary>An open chest before rays of light.</summary>
    public static SceneObject ChestCrest() => new("Crest", Image("rays", 760).At(0, 40), Image("chest_open", 206).At(0, 62));

    static SceneObject Wings(string sprite, float width) => new("Wings", Wing(sprite, width), new SceneObject("Right", Wing(sprite, width)) { Scale = new(-1, 1, 1) });

    static SceneObject Wing(string sprite, float width)
    {
        var wing = Image(out var picture, sprite, width);
        picture.PinAsDrawn();
        return wing;
    }
}
