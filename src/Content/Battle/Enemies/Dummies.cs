/*
 * Builds the training dummy, an object tagged as an enemy whose behaviour comes from
 * TrainingDummy. The parts are made first, because that component needs references to them: the
 * numbers' place, the life bar, the hurt motion and the dust effects. A new part has to be both a
 * child of the dummy and handed to the component that uses it.
 */
namespace Content;

static class Dummies
{
    /// The straw shows through: many that are hit at once don't dazzle.
    static readonly Colour Flash = Colour.Of(0xfff6e0, 0.72f);

    /// A straw man to practise on.
    public static SceneObject Dummy()
    {
        var heart = new SceneObject("Heart").At(0, 1.2f);
        var above = new SceneObject("Numbers").At(0, 2.75f);
        var life = Fighters.Life(out var bar).At(0, 2.5f, 2);
        var spark = Effects.Spark(out var hurt).At(0, 1.2f);
        life.On = false;
        var speaker = new Speaker();
        var foot = new SceneObject("Foot");
        var effects = new PlayEffectByFrame { effects = [Dust("die", 10), Dust("revive", 8)] };
        // "Solid" is the narrow box that is no trigger, from the ground to 1.4. The trigger on the
        // dummy itself is wider and reaches up to 2.
        var dummy = new SceneObject("Dummy", heart, above, foot, life, spark,
            new SceneObject("Figure") { Turn = UtilityGame.flipCharacter }.With(new Figure { Art = "Figures/dummy" }),
            new SceneObject("Solid").At(0, 0.7f).With(new BoxShape { Size = new(0.5f, 1.4f) })) { Tag = "Enemy" };
        // The shadow is made for the finished dummy, so it can't be among the children above.
        dummy.Add(Fighters.Shadow(dummy, 60));
        return dummy.With(
            new Body { Gravity = 2.7f, Grip = 0.6f, StoppedBy = ["Ground", "Block"] },
            new BoxShape { Trigger = true, Offset = new(0, 1), Size = new(0.8f, 2) },
            speaker, effects,
            new CharacterSoundController { playAudio = speaker, s_gethurt = [Assets.Get<Sound>("Sounds/Straw")!] },
            new TrainingDummy
            {
                typePlayer = TypeCharacter.Enemy, a_idle = "idle", a_die = "die", a_getHurt = "hurt", a_rise = "revive",
                posShowLostHp = above, posAttacks = [heart], animGetHurt = hurt, life = bar, lifeBar = life,
                playEffectByFrame = effects, getHurtColor = Flash,
            });

        // Ties a landing puff at the foot to one frame of a clip: frame 10 of "die", frame 8 of
        // "revive".
        EffectData Dust(string clip, int frame) => new()
        {
            animName = clip,
            frames = [new() { vfx = Assets.Get<SceneObject>("Effect/Landing"), parent = foot, frame = frame, isAuto = true, isNoFollow = true, isPreloader = true }],
        };
    }
}
