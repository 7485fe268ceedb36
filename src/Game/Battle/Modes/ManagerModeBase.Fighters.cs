/*
 * Keeps the lists of living fighters and moves them on frame by frame. Events fill the lists, so
 * whoever creates a fighter has to post its spawn event, or it gets no steps. OnCreated calls
 * InitListPlayers before InitPlayer, so that the event posted for the player's hero finds its
 * listener. OnStarted hooks up the update methods and OnEnemyDie, which turns a kill into
 * experience and loot.
 */
namespace Game;

/// <summary>Who fights, and their steps: monsters first, then heroes, then pets.</summary>
public partial class ManagerModeBase
{
    /// <summary>Those who live, in the order in which they came.</summary>
    public List<BaseCharacterController> listEnemies = [], listPlayers = [], listPets = [];

    void InitListPlayers()
    {
        Follow(listEnemies, EventID.SpawnEnemy, EventID.KillEnemy);
        Follow(listPlayers, EventID.SpawnPlayer, EventID.KillPlayer);
        Follow(listPets, EventID.SpawnPet, EventID.KillPet);
        this.When(EventID.EscapeButton, () =>
        {
            // An open info window uses up the key, which otherwise goes on to the mode's
            // CheckEscape.
            if (controlUI?.CloseInfo() != true) CheckEscape();
        });
    }

    void Follow(List<BaseCharacterController> list, EventID comes, EventID goes)
    {
        this.When<BaseCharacterController>(comes, list.Add);
        this.When<BaseCharacterController>(goes, fighter => list.Remove(fighter));
    }

    /// <summary>Makes the player's hero from its snapshot.</summary>
    protected virtual void InitPlayer()
    {
        mController = InitHero(dataHero);
        if (mController == null) return;
        mController.LoadDataHero(dataHero, false);
        mController.UpdateInfo();
        mController.RecoveryFullHP();
        SetEXPPlayer(mController.GetPercentEXP(), false);
        // Posted last, so that listeners meet a hero with his data loaded and his health full.
        this.PostEvent(EventID.SpawnPlayer, mController);
    }

    /// <summary>The player's hero stands where the map begins, and is free to go.</summary>
    protected void EnterMap()
    {
        if (mController == null) return;
        mController.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace);
        mController.isEnemy = false;
        mController.GamePlayStart();
    }

    protected static PlayerController? InitHero(DataPlayerInGamePlay data)
    {
        if (Hub.InstanceHero(data.h) is not { } hero) return null;
        hero.On = true;
        return hero.Get<PlayerController>();
    }

    protected virtual void UpdateMode(float deltaTime) => UpdateCharacter(deltaTime);

    // A fighter may join or leave meanwhile.
    protected void UpdateCharacter(float deltaTime)
    {
        // Count is read anew at each turn, since a foreach would throw once a fighter's step
        // changed the list. One who joins at the end still gets his step in this frame.
        for (var i = 0; i < listEnemies.Count; i++) listEnemies[i].UpdateCharacter(deltaTime);
        for (var i = 0; i < listPlayers.Count; i++) listPlayers[i].UpdateCharacter(deltaTime);
        for (var i = 0; i < listPets.Count; i++) listPets[i].UpdateCharacter(deltaTime);
    }

    protected virtual void FixedUpdateCharacter(float deltaTime)
    {
        // The cast demands that SpawnPlayer carries only PlayerControllers.
        for (var i = 0; i < listPlayers.Count; i++) ((PlayerController)listPlayers[i]).FixedUpdateCharacter(deltaTime);
    }

    void OnEnemyDie(EnemyController monster)
    {
        // A boss with dontCountDie brings neither experience nor loot; on other monsters that flag
        // changes nothing here.
        if (IsLost || monster is { isBoss: true, dontCountDie: true }) return;
        AddExpToPlayer((float)monster.Level.ExpCurrent, true);
        DropBonus(monster.Object.ScenePlace, isSure: false);
        fieldLoot?.ThrowItemInMap(monster);
    }
}
