namespace Game;

/// <summary>The arena: a closed field, on which a potion falls now and then.</summary>
public class ManagerMapPVP : ManagerMapBase
{
    /// <summary>How many arenas there are.</summary>
    public const int Count = 4;

    const float BetweenPotions = 8;

    public SceneObject posGateLeft = null!, posGateRight = null!;

    /// <summary>Where the opponent begins, and where potions fall.</summary>
    public SceneObject posStartEnemy = null!;
    public SceneObject[] positionDropBonus = [];

    /// <summary>Holds the backdrop.</summary>
    public SceneObject map = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        SetPosCamera();
    }

    public override void SetPosCamera() =>
        ManagerStateCamera.Instance.UpdatePosGate(posGateLeft.ScenePlace.X, posGateRight.ScenePlace.X);

    /// <summary>Arenas count from 0.</summary>
    public void UpdateMap(int mapId)
    {
        typeGround = GetTypeGround(mapId);
        moveEnvironment = MoveFactory.GetMove(typeGround);
        Assets.Make($"Map/PVP/Bg{mapId + 1}", map);
        Every(BetweenPotions, BetweenPotions, DropBonusItem);
    }

    public static TypeGround GetTypeGround(int mapId)
    {
        if (mapId is >= 0 and < Count) return mapId switch { 2 => TypeGround.Ice, 3 => TypeGround.Wind, _ => TypeGround.Normal };
        Log.Info("Map id is not exist");
        return TypeGround.Normal;
    }

    /// <summary>Heroes who play by themselves go for it.</summary>
    void DropBonusItem() =>
        PlayerAI.itemBonus = ManagerModeBase.Instance.DropBonus(Dice.Pick(positionDropBonus).ScenePlace, true);
}
