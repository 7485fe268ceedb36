/*
 * Builds the cloth, portrait and button of a hero, and single lines of text to lay on it; callers
 * keep the out parts to change them later.
 */
using static Content.Kit;

namespace Content;

/// <summary>A hero's colours with his portrait. The selection's rows are made of them.</summary>
static class Banner
{
    public const float Width = 112, Height = 140;

    const float FaceSize = 90;

    public static SceneObject Of(out Picture cloth, out Picture face, out Button button, int hero = 0)
    {
        var banner = Image(out cloth, "banner_hero" + hero, Width, Height);
        banner.Add(Image(out face, UtilityGame.GetSpriteHeroName(hero), FaceSize).At(0, 24));
        button = new Button();
        return banner.With(new TapArea { ChosenByKeys = true }, button, new PlayAudioOnClickButton());
    }

    public static SceneObject Line(out Label text, float y, TextStyle style, string key = "")
    {
        var line = Text(out text, key, style, width: Width - 6, height: style.Size * 1.3f).At(0, y);
        // These lines also show player names, which must appear as written and not be read as
        // markup.
        text.Markup = false;
        return line;
    }
}
