namespace Game;

/// <summary>Costumes and support pets: what is owned, and what is worn.</summary>
public partial class GameManager
{
    /// <summary>Whose costume it is. One without a hero is for the selected hero.</summary>
    public int HeroOfSkin(int heroId) => heroId < 0 ? selectedHeroId : heroId;

    public void SetSkinOwned(int heroId, int idSkin)
    {
        dataCreatePlayer!.dataSkinHeroes.GetDataSkinHero(heroId).ownedSkinsId.Add(idSkin);
        this.PostEvent(EventID.OwnSkin);
    }

    public bool IsOwnedSkin(int heroId, int skinId) =>
        dataCreatePlayer!.dataSkinHeroes.GetDataSkinHero(heroId).ownedSkinsId.Contains(skinId);

    /// <summary>The player has it already. Only of heroes, costumes and the like, which he can't have twice.</summary>
    public bool IsOwned(Item item) => item.type switch
    {
        // Not every hero has a costume of that number.
        TypeResources.Skin when item.id < 0 => currentDataPlayer != null
            && (IsOwnedSkin(selectedHeroId, item.value) || ObjectDataManager.Instance.GetSkinData(selectedHeroId, item.value) == null),
        TypeResources.Skin => IsOwnedSkin(item.id, item.value),
        TypeResources.PetSupport => dataCreatePlayer!.ownedPetSupport.Contains(item.id),
        TypeResources.Hero => dataCreatePlayer!.IsUnlockedHero(item.id),
        _ => false,
    };

    /// <summary>A costume for a hero whom the player would have to buy first.</summary>
    public static bool FitsNobody(Item item) => item.type == TypeResources.Skin && ControlUICreateCharacter.IsForSale(item.id);

    public void SetPetSupportOwned(int idPetSupport)
    {
        if (dataCreatePlayer!.ownedPetSupport.Contains(idPetSupport)) return;
        dataCreatePlayer.ownedPetSupport.Add(idPetSupport);
        this.PostEvent(EventID.OwnPetSupport);
    }

    /// <summary>In the menu a new one may come along at once.</summary>
    public void WelcomeCompanion(int idPetSupport)
    {
        var popups = PopupManager.Instance;
        var friend = new Item(TypeResources.PetSupport, idPetSupport, 1);
        if (sceneMainMenu == null || popups.IsNotificationOpening()) popups.TellBought(UtilityGame.NotificationBuyPetSupportSuccess, friend);
        else
        {
            popups.OpenNotification2("", Localize.Text("new_friend") + "\n" + Localize.Text("new_friend_comes"),
                Localize.Text("later"), null, Localize.Text("take_along"), () =>
            {
                SetEquipPetSupport(idPetSupport);
                this.PostEvent(EventID.ChangeAccessoryEquipped);
            });
            popups.controlNotification.Celebrate(friend);
        }
    }

    public void SetEquipPetSupport(int idPetSupport)
    {
        if (currentDataPlayer is not { } hero) return;
        hero.activePetSupportId = idPetSupport;
        if (!SceneMainMenu.IsNull) SceneMainMenu.Instance.ShowPetSupport(idPetSupport);
    }

    public void ResetMixWeapon() => currentDataPlayer?.ResetMixWeapon();
}
