/*
 * Builds the borrowed shadow as an ally with a single blow, through Fighters.Ally, and then
 * shrinks it to 0.6.
 */
namespace Content;

/// <summary>The shadow that fights beside whoever has borrowed it.</summary>
static class BorrowedShadow
{
    const float Size = 0.6f, Reach = 1.4f, Speed = 3, ShadowWidth = 60;
    /// <summary>
    /// Ally spreads these evenly over eleven levels: the sixth gives 0.8 + 1.2 * 5 / 10 = 1.4 times
    /// the hero's damage.
    /// </summary>
    const float WeakestAttack = 0.8f, StrongestAttack = 2;

    [Template("Accessory/Summoner")]
    static SceneObject Summoner()
    {
        var view = new PetSkeletonView { a_start = "emerge", list_a_attack = [Fighters.AllyBlow(new(0, Reach), "Fist", "chop")] };
        var shadow = Fighters.Ally(new SummonerController { a_die = "vanish" }, view, "borrowed_shadow", (WeakestAttack, StrongestAttack),
            Speed, ShadowWidth);
        shadow.Scale = new(Size);
        return shadow;
    }
}
