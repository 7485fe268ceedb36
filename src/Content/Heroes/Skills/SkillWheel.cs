/*
 * Builds a wheel of seven skills with the name and description of the chosen one below. Build
 * creates the control, adds the spokes and the ring of icons, and lets FixedPositionSkill set the
 * icons in place. Icon is a Face that can be tapped; Face alone serves where no button is wanted.
 * Both take a place in Skills, not a skill index: place 4 is skill 10.
 */
using static Content.Kit;

namespace Content;

/// <summary>A hero's own skills around his plain attack, and below them what the chosen one does.</summary>
static class SkillWheel
{
    const float Reach = 118, Radius = 84, Middle = 62, Around = 56, Last = 76, Ground = 330;

    /// <summary>Their places in the skill tree: the plain attack, five skills to cast, and the companion.</summary>
    public static readonly int[] Skills = [0, 1, 4, 5, 10, 11, 19];

    /// <param name="figure">The figure that plays the chosen skill.</param>
    /// <param name="width">The width of the text.</param>
    public static SceneObject Build(out ControlUISkillCharacter wheel, Figure? figure, float width, float size = 1)
    {
        // The control comes first, because the steps below write their parts into it. The figure
        // may be null and is passed on as it is.
        wheel = new ControlUISkillCharacter
        {
            content = new SceneObject("Wheel") { Scale = new(size) },
            skillDataIndex = new DataIndex(),
            show = new SkillShow(),
            figure = figure,
            timeRotate = 0.2f,
        };
        // The count starts at 1 because the plain attack sits in the middle and needs no spoke.
        // Spokes are added before the ring so that the icons cover their ends.
        for (var i = 1; i < Skills.Length; i++) wheel.content.Add(Spoke(Angle(i)));
        var ring = new FixedPositionSkill { radian = Radius, angleStart = Angle(1) };
        wheel.content.Add(new SceneObject("Ring", [.. Skills.Select((_, place) => Icon(place, out var _))]).With(ring));
        // Fix comes after the ring has its icons, as it has nothing to place before that.
        ring.Fix();
        var ground = new SceneObject("Ground").With(
            new Picture { Image = Engine.Image.Glow, Width = Ground * size, Height = Ground * size, Colour = Colour.Of(0x0a1130, 0.7f) });
        // The texts stand outside the scaled wheel, so size is worked into their places by hand.
        // At size 1 the letters are 19 high and the text stands at -184.
        var text = Text(out wheel.descriptionSkill, "", TextStyle.Body.Sized(16 + 3 * size), width: width, height: 76)
            .At(0, -Reach * size - 66);
        wheel.descriptionSkill.Align = new(0.5f, 1);
        return new SceneObject("Skills", ground, wheel.content,
            Text(out wheel.nameSkill, "", TextStyle.Heading, width: width, height: 30).At(0, -Reach * size - 12),
            text)
            .With(wheel.skillDataIndex, wheel.show, wheel);
    }

    /// <summary>The first skill stands at the bottom.</summary>
    static float Angle(int place) => (place - 1) * 360f / (Skills.Length - 1) - 90;

    /// <summary>
    /// The pivot at the left end lets the spoke turn about the middle of the wheel and reach out to
    /// the icons, 84 away.
    /// </summary>
    static SceneObject Spoke(float angle) =>
        new SceneObject("Spoke") { Turn = new(0, 0, angle) }.With(
            new Picture { Sprite = "link_dark", Width = Radius, Height = 14, Pivot = new(0, 0.5f) });

    public static SceneObject Icon(int place, out ItemSkillCharacter icon)
    {
        var face = Face(place, out icon);
        return Tappable(face, icon.ButtonEquip);
    }

    /// <summary>The face of a skill without a button.</summary>
    public static SceneObject Face(int place, out ItemSkillCharacter icon)
    {
        // The plain attack gets a ring of 62, the last place a sun of 76, and the others rings of
        // 56.
        var (shape, size) = place == 0 ? ("skill_ring", Middle) : place == Skills.Length - 1 ? ("skill_sun", Last) : ("skill_ring", Around);
        icon = new ItemSkillCharacter
        {
            skillIndex = Skills[place],
            effectSelect = new SceneObject("Chosen", Halo(size), Image(shape, size)),
        };
        // Nothing is chosen at first. The bright shape covers the dark one of the same size when
        // this is switched on.
        icon.effectSelect.On = false;
        return new SceneObject($"Skill {place}",
            Image(shape + "_dark", size),
            icon.effectSelect,
            Image(out icon.avata, "", size * 0.62f, size * 0.62f))
            .With(new Widget { Width = size, Height = size }, icon);
    }

    static SceneObject Halo(float size) =>
        new SceneObject("Halo").With(
            new Picture { Image = Engine.Image.Glow, Width = size * 1.9f, Height = size * 1.9f, Colour = Colour.Of(0xffe9a8, 0.9f) });
}
