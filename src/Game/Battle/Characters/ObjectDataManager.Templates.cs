namespace Game;

/// <summary>Templates by id. They are handed out themselves, not as copies, unless it says so.</summary>
public partial class ObjectDataManager
{
    const int MonstersEachMap = 8;

    public SceneObject? GetHeroPrefab(int index) => Assets.Get<SceneObject>($"Player/Player{index}");

    public SceneObject? GetPetSupportPrefab(int index) => Assets.Get<SceneObject>($"PetSupport/Pet{index}");

    public PetController? GetPet(int index)
    {
        var pet = Assets.Get<PetController>(index == UtilityGame.SUMMONER_ID ? "Accessory/Summoner" : $"SkillUlti/Skill_Ulti_Nv{index}");
        if (pet != null) pet.id = index;
        return pet;
    }

    /// <summary>A missing one is said in the log and gives an empty monster that belongs to no scene.</summary>
    public EnemyController GetEnemy(int index)
    {
        var monster = (uint)index < listEnemiesName.Count
            ? Assets.Get<EnemyController>($"Enemy/Map{index / MonstersEachMap + 1}/{listEnemiesName[index]}")
            : null;
        if (monster == null)
        {
            Log.Error($"null enemy id {index} ");
            return new();
        }
        monster.id = index;
        return monster;
    }

    /// <summary>A new copy of an accessory's effect, or nothing without a template.</summary>
    public SceneObject? GetAccessory(string name) => Assets.Make($"Accessory/{name}");

    /// <summary>A new copy, or nothing without a template.</summary>
    public SceneObject? GetRebirthVfx(int rebirthLevel) => Assets.Make($"vfx_rebirth_lv{rebirthLevel}");
}
