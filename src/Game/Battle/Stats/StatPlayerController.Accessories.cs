/*
 * Turns the companion and accessories of a snapshot into effects on the hero's stats.
 * `LoadAccessory` goes through their property ids, drops those that don't suit the mode or the
 * hero, and passes the rest, scaled by level, to `Apply`. Models hang on the hero, and the drum is
 * one model shared by all its bonuses.
 */
namespace Game;

/// <summary>
/// What a hero's companion and accessories bring into a battle. Their health, damage and defence are in the base stats
/// already.
/// </summary>
public partial class StatPlayerController
{
    public void LoadAccessory(DataPlayerInGamePlay snapshot)
    {
        hero.isInfluencedByEnvironment = true;
        if (snapshot.ps > 0) Load(ObjectDataManager.Instance.GetPetSuportData(snapshot.ps)?.listIdsPropertype ?? [], level: 0);
        // The list is flat, id then level: 7, 3, -1, 0 wears accessory 7 at level 3 and skips the
        // negative id. An id without a level at the end is ignored.
        for (var i = 0; i + 1 < snapshot.al.Count; i += 2)
            if (snapshot.al[i] >= 0) Wear(AccessoriesHelper.GetAccessoryData(snapshot.al[i]), snapshot.al[i + 1]);
    }

    void Wear(AccessoryData accessory, int level)
    {
        if (accessory.Name != "") CreateAccessory(accessory.Name);
        Load(accessory.listIdsPropertype, level);
    }

    void Load(List<int> properties, int level)
    {
        foreach (var id in properties)
        {
            var property = AccessoriesHelper.GetPropertyData(id);
            if (IsApplyToUnit(property.applyToUnit) && property.IsApplyToHero(hero.id)) Load(property, level);
        }
    }

    static bool IsApplyToUnit(ApplyType unit) => unit switch
    {
        ApplyType.ALL => true,
        ApplyType.ENEMIES => !ModeManager.Instance.IsFightingMode,
        ApplyType.PLAYER => ModeManager.Instance.IsFightingMode,
        _ => false,
    };

    void Load(PropertyData property, int level)
    {
        var value = property.At(level) * (ModeManager.Instance.IsFightingMode ? property.betweenHeroes : 1);
        // The value fills just one slot: 5 becomes amount 5 and share 0 if `isNormal`, else amount
        // 0 and share 5.
        var (amount, share) = property.isNormal ? (value, 0f) : (0, value);
        Apply(new(property.statType, level, amount, share, property.valueCustom));
    }

    void Drum(float time, Bonus gain)
    {
        // Only the call that makes the drum sets its time; later ones just add their gain. Without
        // a model the gain is dropped, and the next call tries again.
        if (dongSonDrum == null)
        {
            dongSonDrum = CreateAccessory("Special/Dong Son Drums")?.Get<DongSonDrum>();
            if (dongSonDrum == null) return;
            // `Lived` enters it among the effects, so that `Reset` begins it and `Dead` ends it.
            Lived(dongSonDrum).Init(hero, time);
        }
        dongSonDrum.AddBonus(gain);
    }

    readonly List<SceneObject> models = [];

    /// <summary>An item's model, if it has one. It goes with the set.</summary>
    public SceneObject? CreateAccessory(string name)
    {
        var model = ObjectDataManager.Instance.GetAccessory(name);
        if (model == null) return null;
        model.MoveTo(hero.heart ?? hero.Object, keepPlace: false);
        models.Add(model);
        return model;
    }
}
