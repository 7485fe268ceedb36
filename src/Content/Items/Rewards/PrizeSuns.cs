using static Content.Kit;

namespace Content;

/// <summary>The sun in which a prize is shown.</summary>
static class PrizeSuns
{
    /// <summary>From the middle of the sun to the upper edge of the ribbon, where heroes stand.</summary>
    const float Feet = -130, HeroSize = 0.82f, Apart = 176;

    /// <summary>A single thing in the light of its rarity. If it is a hero or a costume, he stands there himself.</summary>
    /// <param name="tells">A press tells more about it.</param>
    public static SceneObject Build(PrizeSun sun, ItemGiftCode icon, bool tells)
    {
        const float size = 96, large = 1.9f;
        const int someone = 110;
        (icon.widthMax, icon.heightMax, icon.widthMaxSkinOrHero, icon.heightMaxSkinOrHero) = ((int)size, (int)size, someone, someone);
        sun.picture = new SceneObject("Pictures", Image(out icon.sprItem, "", size), Image(out icon.spriteAccessory, "", 44).At(34, 34));
        icon.face = new SceneObject("Face", sun.picture).With(new Widget { Width = size, Height = size });
        if (tells) Tappable(icon.face, icon.OnClick);
        return Build(sun, icon.face, 1, Image(out icon.frame, "prize_light", 218), new SceneObject("Large", icon.face) { Scale = new(large) });
    }

    /// <summary>Several things: a full chest, or those heroes who are among them.</summary>
    public static SceneObject OfMany(PrizeSun sun, int places)
    {
        var chest = sun.picture = Image("chest_open", 206);
        // Of wood: a panel would look like a second window behind the first.
        var podium = Sheet("shelf", Apart, 48);
        sun.podium = podium.Get<Picture>();
        return Build(sun, chest, places, chest.At(0, -8), podium.At(0, Feet - 20));
    }

    static SceneObject Build(PrizeSun sun, SceneObject thing, int places, params ReadOnlySpan<SceneObject> within)
    {
        sun.thing = thing;
        sun.apart = Apart;
        sun.guests = new SkinPlayer[places];
        var view = Sun(within);
        for (var i = 0; i < places; i++)
            view.Add(Cheering(sun.guests[i] = new()));
        return view.With(sun);
    }

    /// <summary>A hero who stands on the ribbon, before the sun.</summary>
    public static SceneObject Cheering(SkinPlayer hero) => HeroFigure.Of(hero, HeroSize, "victory").At(0, Feet);
}
