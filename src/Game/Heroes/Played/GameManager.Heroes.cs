namespace Game;

/// <summary>What the heroes have opened, and how they enter a scene.</summary>
public partial class GameManager
{
    static readonly Vector3 PetArrival = new(-15, 7, 0);

    public int GetLevelMaxSlot()
    {
        var highest = 0;
        foreach (var slot in Slots) highest = Math.Max(highest, slot.LvPlayer);
        return highest;
    }

    /// <summary>The signed-in account owns this save, or none does.</summary>
    public bool IsCorrectAccount() =>
        !Preferences.Has(UtilityGame.KeyIdUser) || Preferences.Text(UtilityGame.KeyIdUser) == dataCreatePlayer!.GetIdAccount();

    /// <summary>Bags grow with the highest level that any hero has reached.</summary>
    public void CaculatorSlotInventory() => RaiseFreePlaces(GetDataCreatePlayerInfo().LvPlayer);

    void RaiseFreePlaces(int level)
    {
        var device = dataCreatePlayer!;
        device.slotInventoryUnlockFree = Math.Max(device.slotInventoryUnlockFree, AccessoriesHelper.GetSlotInventoryUnlock(level + 1));
    }

    void InitUnlockHero() =>
        listLockHero =
        [
            .. (ObjectDataManager.Instance.inAppPurchaseHero?.purchaseHeroDatas ?? [])
                .Where(row => !row.isUnlocked)
                .Select(row => row.heroId),
        ];

    /// <summary>Ends every purchase or gift of a hero.</summary>
    public void BuyHeroComplete(int heroId)
    {
        dataCreatePlayer!.UnLockCharacter(heroId);
        TellHeroes();
        // The bundle has a message of its own.
        if (!dataAccount!.userDataLegendarySquad.isPurchase) PopupManager.Instance.TellBought(HeroCame(heroId), new(TypeResources.Hero, heroId, 1));
        // Last: the box for his name takes the keys once the message is closed.
        purchaseHeroFinish.Send(heroId);
    }

    /// <summary>Who has joined, and away from the camp also the way to him: nobody sits at the fire before he has set out once.</summary>
    public static string HeroCame(int heroId)
    {
        var joined = UtilityGame.Format(UtilityGame.BuySkinComplete, ObjectDataManager.Instance.GetHero(heroId).Name);
        return Scenes.Current == nameof(NameScene.SelectCharacter) ? joined : $"{joined}\n{Localize.Text("hero_at_camp")}";
    }

    /// <summary>Corrects the days played, once in the life of a save: there were as many as daily rewards.</summary>
    void CheckDayPlay()
    {
        var tracking = dataAccount!.userTrackingData;
        if (tracking.CheckFixDayPlay) return;
        tracking.CheckFixDayPlay = true;
        tracking.DayPlay = dataCreatePlayer!.dayCollectR;
    }

    public void UpdatePlaySurvival()
    {
        if (currentDataPlayer is not { } hero) return;
        hero.isPlayedServival = true;
        hero.timePlayServival = new(Clock.Local);
    }

    public void UpdatePlayTrickMode(int value)
    {
        if (currentDataPlayer is not { } hero) return;
        hero.countPlayTrickMode = hero.TrickRunsToday + value;
        hero.timePlayTrickMode = new(Today.Here);
    }

    /// <summary>The looks that were chosen apart from the gear, for the hero selection. A costume comes off.</summary>
    public void SetDataCreatePlayerInfoMix()
    {
        var slot = GetDataCreatePlayerInfo();
        slot.activeSkinId = -1;
        slot.isActiveSkin = false;
        SetDataCreatePlayerInfoMixUp();
    }

    public void SetDataCreatePlayerInfoMixUp()
    {
        if (currentDataPlayer is not { } hero) return;
        var slot = GetDataCreatePlayerInfo();
        slot.LVWeaponMix = hero.weaponId;
        slot.LVArmorMix = hero.armorId;
    }

    /// <summary>The picture of a piece of gear.</summary>
    public string GetIcon(EquipmentType equipmentType, int heroId, int look)
    {
        var gear = ObjectDataManager.Instance.equipmentCollection;
        var looks = equipmentType switch
        {
            EquipmentType.Weapon => gear.GetWeapon(heroId),
            EquipmentType.Armor => gear.GetArmor(heroId),
            EquipmentType.Ring => gear.Ring,
            EquipmentType.Amulet => gear.Armulet,
            _ => null,
        };
        return looks?.GetLinkIcon(look) ?? "";
    }

    public string GetIcon(EquipmentType equipmentType, int look) => GetIcon(equipmentType, selectedHeroId, look);

    /// <summary>Off and free to move: the caller places it and switches it on.</summary>
    public SceneObject? InstanceHero(int heroId)
    {
        if (ObjectDataManager.Instance.GetHeroPrefab(heroId) is not { } template) return null;
        var hero = SmartPool.Spawn(template, default);
        hero.On = false;
        if (hero.Get<Body>() is { } body) body.Led = false;
        return hero;
    }

    public SceneObject? InstancePetSupport(int petId) =>
        ObjectDataManager.Instance.GetPetSupportPrefab(petId) is { } template ? SmartPool.Spawn(template, PetArrival) : null;
}
