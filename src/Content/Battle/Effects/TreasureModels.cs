/*
 * Builds the models of three treasures as a picture with a timed motion. Drum and Door go through
 * Resting: they begin in an invisible "Rest" clip and show nothing until their second clip is
 * played, so the same object can work again. Ember plays its clip and sound as soon as it exists
 * and destroys itself when the clip is over.
 */
namespace Content;

/// <summary>Three jewels that are seen when they work. They hang at the hero's heart.</summary>
static class TreasureModels
{
    const float DownToTheGround = -1.1f;

    /// <summary>A drum that appears at his feet, hops, and lands with a blast.</summary>
    [Template("Accessory/Special/Dong Son Drums")]
    static SceneObject Drum()
    {
        // The first three are seconds: the top of the hop, the landing and the end. `reach` is the
        // full width of the hit box, so it stretches 3 to either side.
        const float up = 0.22f, down = 0.42f, over = 0.85f, reach = 6;
        // The rules and their damage point at each other, so the link back can only be set once
        // both exist.
        var rules = new DongSonDrum { damage = new() { typePlayer = TypeCharacter.Actor } };
        rules.damage.drum = rules;
        var (drum, picture) = Thing("treasure_26", 78);
        var wave = Effects.Look("landing", 420);
        var shine = wave.Get<Picture>()!;
        var blast = new SceneObject("Blast") { Tag = PlayerController.TagPlayerAttack, On = false }
            .With(new BoxShape { Trigger = true, Offset = new(0, 1), Size = new(reach, 2.6f) }, rules.damage);
        // The moment of landing, 0.42 s, ties the clip together: the drum is at its widest, the
        // wave jumps from unseen to full within 0.01 s, and Strike is called. Rest follows at 0.52
        // s. Change `down` and these move along, but it must stay well below `over`.
        rules.anim = Resting(new MotionState("eff_dong_son_drums", over)
            .Move(drum, (0, 0, 0.3f), (up, 0, 0.95f), (down, 0, 0.3f), (down + 0.1f, 0, 0.42f), (down + 0.2f, 0, 0.3f))
            .Scale(drum, (0, 0.3f), (0.1f, 1), (up, 1.05f), (down, 1.25f), (down + 0.15f, 1), (over, 0.9f))
            .Fade(picture, (0, 0), (0.08f, 1), (over - 0.2f, 1), (over, 0))
            .Scale(wave, (0, 0.3f), (down, 0.3f), (down + 0.25f, 1.2f))
            .Fade(shine, (0, 0), (down - 0.01f, 0), (down, 1), (down + 0.12f, 0.9f), (down + 0.35f, 0))
            .Call(down, rules.Strike).Call(down + 0.1f, rules.Rest), picture, shine);
        // The jewel hangs at the heart, so drum, wave and hit box are lowered together.
        return new SceneObject("Drum", new SceneObject("Ground", wave, drum, blast).At(0, DownToTheGround)).With(rules, rules.anim);
    }

    /// <summary>A door that slams before him.</summary>
    [Template("Accessory/Special/Arvilas Protection")]
    static SceneObject Door()
    {
        var (door, picture) = Thing("treasure_51", 150);
        return new SceneObject("Door", door).With(Resting(new MotionState("eff_arvilas_protection", 0.5f)
            .Move(door, (0, 0.9f, 0.5f), (0.07f, 0.7f, 0), (0.12f, 0.78f, 0), (0.17f, 0.7f, 0))
            .Scale(door, (0, 0.6f), (0.07f, 1.15f), (0.14f, 1), (0.5f, 0.95f))
            .Fade(picture, (0, 0), (0.04f, 1), (0.32f, 1), (0.5f, 0)), picture));
    }

    /// <summary>An ember that flares as it brings him back to life.</summary>
    [Template("Accessory/Special/Philosopher Stone")]
    static SceneObject Ember()
    {
        const float high = 0.5f, over = 1.4f;
        var (ember, picture) = Thing("treasure_70", 96);
        var flame = Effects.Look("level_up", 420);
        // The ember is drawn from the start and fades in the last 0.4 s, while the flame behind it
        // first swells up. The destroy timer uses the same `over`, so neither is cut off.
        var flare = new Motion(new MotionState("Flare", over)
            .Move(ember, (0, 0, 0), (high, 0, 1.1f), (over, 0, 1.6f))
            .Scale(ember, (0, 0.4f), (high, 1.3f), (over, 0.7f))
            .Fade(picture, (0, 1), (over - 0.4f, 1), (over, 0))
            .Scale(flame, (0, 0.2f), (high, 1), (over, 1.2f))
            .Fade(flame.Get<Picture>()!, (0, 0), (0.15f, 1), (high + 0.2f, 0.8f), (over, 0))) { Begin = "Flare" };
        return new SceneObject("Ember", flame, ember).With(
            flare,
            new Speaker { Clip = Assets.Get<Sound>("Sounds/Battle/Hero/Revive"), AutoPlay = true },
            new DestroyObjectInTime { time = over });
    }

    static (SceneObject Thing, Picture Picture) Thing(string icon, float width)
    {
        var thing = Kit.Image(out var picture, icon, width);
        // Above the drawings from Effects.Look, which have order 1.
        picture.Order = 2;
        return (thing, picture);
    }

    /// <summary>The clip of a treasure that is hidden until it works.</summary>
    static Motion Resting(MotionState work, params ReadOnlySpan<Picture> pictures)
    {
        // A clip without length whose one key makes the pictures invisible. A picture that is not
        // passed in would be seen while the treasure rests.
        var rest = new MotionState("Rest", 0);
        foreach (var picture in pictures) rest.Fade(picture, (0, 0));
        return new(rest, work) { Begin = "Rest" };
    }
}
