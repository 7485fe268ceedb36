namespace Game;

/// <summary>For the developer console, in a battle: shots that no skill calls for.</summary>
static class HeroCommands
{
    [Command("lets the gunner slow whoever stands before him")]
    static void ShootSlowBullet() => Order<GunnerController>(static gunner => gunner.ShootSlowBullet());

    [Command("lets the mage send a star after the nearest, also behind her")]
    static void ShootHoming() => Order<MageController>(static mage => mage.ShootHoming());

    static void Order<T>(Action<T> shot) where T : PlayerController
    {
        if (ManagerModeBase.Instance?.mController is T hero) shot(hero);
        else Log.Info($"That takes a battle with the {typeof(T).Name}.");
    }
}
