/*
 * Holds the drawings of the small companions by id and builds a template for each of them. The
 * templates differ just in the id they pass to Companion, which joins the figure, its particles,
 * its step effect and its controller. Other windows count and order companions by Art, so a new
 * one needs an entry there as well as a template.
 */
using System.Collections.Immutable;

namespace Content;

/// <summary>The companions who float beside a hero's shoulder.</summary>
static class SmallCompanions
{
    /// <summary>Their drawings, by their ids.</summary>
    public static readonly ImmutableSortedDictionary<int, string> Art = new Dictionary<int, string>
    {
        [1] = "wick", [2] = "sir_moth", [3] = "lily", [4] = "cinder", [5] = "gosling", [6] = "footnote", [7] = "drizzle", [8] = "little_noon",
        [StatPlayerController.Griffin] = "halfpenny",
    }.ToImmutableSortedDictionary();

    /// <summary>Their place beside the hero's heart, a little nearer to the camera.</summary>
    static readonly Vector3 BesideShoulder = new(-1.1f, 0.55f, -1);

    [Template("PetSupport/Pet1")] static SceneObject Wick() => Companion(1);
    [Template("PetSupport/Pet2")] static SceneObject SirMoth() => Companion(2);
    [Template("PetSupport/Pet3")] static SceneObject Lily() => Companion(3);
    [Template("PetSupport/Pet4")] static SceneObject Cinder() => Companion(4);
    [Template("PetSupport/Pet5")] static SceneObject Gosling() => Companion(5);
    [Template("PetSupport/Pet6")] static SceneObject Footnote() => Companion(6);
    [Template("PetSupport/Pet7")] static SceneObject Drizzle() => Companion(7);
    [Template("PetSupport/Pet8")] static SceneObject LittleNoon() => Companion(8);
    /// <summary>
    /// This id comes from StatPlayerController, and Art uses the same constant as its key. Should
    /// it ever equal one of 1 to 8, the index initialiser would replace that drawing without an
    /// error.
    /// </summary>
    [Template("PetSupport/Pet13")] static SceneObject Halfpenny() => Companion(StatPlayerController.Griffin);

    /// <summary>
    /// The id must be a key of Art, or the lookup throws KeyNotFoundException. For id 1 the figure
    /// is "Figures/wick" and the object is named "wick".
    /// </summary>
    static SceneObject Companion(int id)
    {
        var figure = new Figure { Art = "Figures/" + Art[id] };
        // Starts off and is handed to the controller as vfx. It is a child of the companion and is
        // also pinned to the figure's "mouth", so the burst comes from there as the figure moves.
        var swallows = new SceneObject("Swallows") { On = false }.With(new Particles
        {
            Burst = 9,
            Size = new(10, 26),
            EndSize = 0.2f,
            Life = new(0.25f, 0.5f),
            Speed = new(80, 260),
            Spread = 180,
            Colour = Colour.Of(0xffe88c),
            Order = 2,
        });
        figure.Pin(swallows, "mouth");
        var (steps, companion) = (new PlayEffectByFrame(), new SceneObject(Art[id], swallows));
        // Ties the event "foot_step_1" of the clip "fly" to the "AirStep" effect, whose template
        // stands below. These names are plain strings, so a renamed one is not caught when
        // compiling.
        steps.Shows("fly", "foot_step_1", "AirStep", companion);
        var rules = new PetSupportController { id = id, skeletonAnimation = figure, vfx = swallows, offSet = BesideShoulder };
        return companion.With(figure, steps, rules);
    }

    /// <summary>Appears where a companion has stepped on the air.</summary>
    [Template("Effect/AirStep")]
    static SceneObject AirStep() => new Burst("AirStep")
        .Add("sparks", 150, lasts: 0.6f, from: 0.5f, to: 0.7f, order: -1, strength: 0.8f).Make();
}
