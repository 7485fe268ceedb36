namespace Game;

/// <summary>The arena: a closed field, on which a potion falls now and then.</summary>
public class ManagerMapPVP : ManagerMapBase
{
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
        typeGround = TypeGround.Normal;
        Assets.Make($"Map/PVP/Bg{mapId + 1}", map);
        Every(BetweenPotions, BetweenPotions, DropBonusItem);
    }

    /// <summary>Whoever plays by himself goes for it.</summary>
    void DropBonusItem() =>
        PlayerAI.itemBonus = ManagerModeBase.Instance.DropBonus(Dice.Pick(positionDropBonus).ScenePlace, true);
}
