namespace Game;

/// <summary>The creatures that heroes call.</summary>
public partial class ManagerSpawnEnemyBase
{
    /// <summary>They are large, and stand behind the heroes, so as not to hide them.</summary>
    const float BehindHeroes = 0.2f;

    /// <summary>The opposing hero, in battles that have one.</summary>
    public PlayerController? EController => Battle.GetEnemy();

    /// <summary>By a hero's ultimate.</summary>
    public virtual PetController? SpawnPet(bool isEnemy) => Owner(isEnemy) is { } hero ? SetPet(isEnemy, hero.id) : null;

    /// <summary>By the summoner's staff.</summary>
    public PetController? SpawnSummoner(bool isEnemy) => SetPet(isEnemy, UtilityGame.SUMMONER_ID);

    PlayerController? Owner(bool isEnemy) => isEnemy ? EController : Battle.mController;

    PetController? SetPet(bool isEnemy, int id)
    {
        if (Owner(isEnemy) is not { } hero || Battle.InstancePet(id)?.Get<PetController>() is not { } pet) return null;
        pet.playerController = hero;
        pet.autoController = AutoPetController.GetInstance(pet);
        pet.autoController.aiBase.mController = hero;
        pet.SetPosition(new(hero.positionX, Battle.groundY, BehindHeroes));
        pet.InitUpdateInfo();
        pet.autoController.aiBase.EnableAI();
        this.PostEvent(EventID.SpawnPet, pet);
        return pet;
    }
}
