namespace Game;

/// <summary>What goes into the hero's bags.</summary>
public partial class FieldLoot
{
    /// <summary>The bag of materials has room for more; nobody finds anything on trial.</summary>
    protected static bool HasRoom => Hub.dataCreatePlayer?.Inventory.IsDropInGame == true;

    /// <summary>Materials and recipes, by the monster's own tables.</summary>
    protected virtual void DropAccessory(EnemyController monster)
    {
        if (monster.id < 0 || !HasRoom) return;
        var kinds = AccessoriesHelper.GetMonsterDropData(monster.id);
        var roll = RandNumber.Random01();
        if (roll < kinds.materialDrop)
        {
            var materials = AccessoriesHelper.GetDropRateMaterialData(Battle.LevelMap, monster.id);
            Drop(TypeResources.Materials, Preferred(materials) ?? Drawn(materials), monster);
        }
        else if (roll < kinds.recipeDrop)
            Drop(TypeResources.Recipes, Drawn(AccessoriesHelper.GetDropRateRecipeData(Battle.LevelMap, monster.id)), monster);
    }

    void Drop(TypeResources kind, DropItemRange? item, EnemyController monster)
    {
        if (item == null) return;
        var quantity = RandNumber.Random(item.minNumber, item.maxNumber + 1);
        CreateAccessory(new(kind, item.idItem, quantity), monster.LostHpPlace);
    }

    /// <summary>What an item of the hero's looks for first.</summary>
    static DropItemRange? Preferred(DropRateData drops)
    {
        if (Battle.mController?.statPlayer.dropRateMaterial is not { Enable: true } luck || RandNumber.Random01() >= luck.Rate) return null;
        foreach (var item in luck.Items)
            if (drops.GetDropItem(item) is { } found) return found;
        return null;
    }

    static DropItemRange? Drawn(DropRateData drops)
    {
        var roll = RandNumber.Random01();
        foreach (var item in drops.dropRate)
            if (item.rate > roll) return item;
        Log.Error("Cant not find valid data");
        return null;
    }

    public void CreateAccessory(Item item, Vector3 position, MonsterDropTempData? once = null)
    {
        if (objAccessory == null) return;
        var thing = Spawn(objAccessory, position with { Z = BeforeMap });
        thing.Get<AccessoryInGame>()!.ThrowAccessory(item.type, item.id, item.value, once);
    }

    /// <summary>What was gathered is in the player's bags.</summary>
    public virtual void OnPaid() { }
}
