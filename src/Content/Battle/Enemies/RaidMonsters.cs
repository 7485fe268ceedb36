using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>Monsters that only raids have.</summary>
static class RaidMonsters
{
    /// <summary>Runs past the hero more than it fights. Each hit shakes gold out of its sack.</summary>
    [Template("Enemy/Map7/Pack Rat")]
    static SceneObject PackRat()
    {
        var rules = new EnemyController();
        return Foe(rules, new EnemyAI0 { chargeSpeed = 1.5f }, "pack_rat", 0.9f, 1.4f, 1.5f,
            [RunPast(3), Strike("chop", 1.4f), Rest(0.8f)],
            [Strike("brace", 5), Charge(2.5f), Rest(1)]).With(new LeakySack { thief = rules });
    }

    /// <summary>A former hero. Nothing throws him off his feet, but each of his blows can be avoided.</summary>
    [Template("Enemy/Map7/Uncle Parry")]
    static SceneObject UncleParry()
    {
        return Foe("uncle_parry", 0.9f, 2.2f, 3,
            [Strike("thrust", 2.9f), Retreat(2), Strike("thrust", 2.9f), Rest(1.8f)],
            [Strike("chop", 2.4f), Strike("sweep", 2.4f), Rest(1.8f)],
            [Strike("brace", 6), Charge(2), Rest(1.5f)]).Steadfast();
    }

    /// <summary>Stays on its treasure, and snaps at whoever comes near.</summary>
    [Template("Enemy/Map7/Sulking Chest")]
    static SceneObject SulkingChest()
    {
        var rules = Rising("appear");
        rules.useVelocityPushBack = false;
        return Foe(rules, new EnemyAI0(), "sulking_chest", 1.3f, 1.2f, 1.8f, [Strike("snap", 1.8f), Rest(1.2f)]).Steadfast();
    }
}
