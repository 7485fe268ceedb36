/*
 * Gives heroes, costumes, companions and experience to the records that GameManager keeps.
 * GrantToHeroes sorts a grant by its type and answers false for what it doesn't handle, so that
 * its caller can tell. The purchases hand their grant to Purchase.Try as a callback and stop when
 * that returns false; tracking, messages and events come only after a success.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>Heroes, costumes and companions: granted, and bought with what the game pays.</summary>
public partial class ResourcesUtil
{
    public float GetResourceEXP => (float)Hub.HeroLv.ExpCurrent;

    /// <summary>What goes to heroes instead of into bags.</summary>
    public static bool GrantToHeroes(TypeResources type, int id, long value)
    {
        switch (type)
        {
            case Resources when id == (int)TypeResourcesValue.EXP:
                // Without a running mode the result is null, and a mode may also decline with
                // false; in both cases the experience goes straight to HeroLv.
                if (ManagerModeBase.Instance?.AddExpToHero(value) != true) Hub.HeroLv.SetCurrentExp(Hub.HeroLv.ExpCurrent + value);
                return true;
            case TypeResources.Skin:
                // For a costume the value is its number, not an amount, and a negative id means
                // the selected hero.
                Hub.SetSkinOwned(Hub.HeroOfSkin(id), (int)value);
                return true;
            case TypeResources.Hero:
                Instance.ReceiveHero(id, isSpendMoney: false);
                return true;
            case TypeResources.PetSupport:
                Hub.SetPetSupportOwned(id);
                return true;
            default:
                return false;
        }
    }

    public void ReceiveHero(int idHero, bool isSpendMoney)
    {
        Hub.BuyHeroComplete(idHero);
        // A gift, or a hero without a price row, adds nothing to the money spent.
        if (isSpendMoney && ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(idHero) is { } price)
            GameCounter.Instance.AddSpendMoney(price.dola);
    }

    /// <summary>Buys a hero. A player who can't pay is offered what he lacks.</summary>
    public bool BuyItembyIngameMoneySuccess(PurchaseHeroData item, Item price, string shopSource)
    {
        var (source, hero) = (shopSource + "hero", $"{item.heroId}");
        if (!Purchase.Try(price, source, hero, () => Hub.BuyHeroComplete(item.heroId))) return false;
        // No message here, since BuyHeroComplete tells the player itself.
        Track(ResourceDeed.Earn, TypeResources.Hero, item.heroId, 1, source, hero);
        return true;
    }

    /// <summary>Buys a costume.</summary>
    public void BuyItembyIngameMoneySuccess(int heroId, SkinData item, Item price)
    {
        const int eachHero = 1000;
        if (!Purchase.Try(price, ItemSources.ShopGem + "skin", $"{heroId}_{item.id}", () => Hub.SetSkinOwned(heroId, item.id))) return;
        // Hero and costume share one number: costume 3 of hero 2 is tracked as 2003. They stay
        // distinct while costume ids are below 1000.
        Track(ResourceDeed.Earn, TypeResources.Skin, item.id + heroId * eachHero, 1, ItemSources.ShopGem + "shop", "0");
        PopupManager.Instance.TellBought(UtilityGame.NotificationBuySkinSucces, new(TypeResources.Skin, heroId, item.id));
        this.PostEvent(EventID.BuySkinSuccess);
    }

    /// <summary>Buys a companion.</summary>
    public void BuyItembyIngameMoneySuccess(PetSupportData item)
    {
        const string source = ItemSources.ShopGem + ItemSources.PetSupport;
        if (!Purchase.Try(item.cost, source, $"{item.id}", () => Hub.SetPetSupportOwned(item.id))) return;
        Track(ResourceDeed.Earn, TypeResources.PetSupport, item.id, 1, ItemSources.ShopGem + "shop", "0");
        // Follows the grant, because its window may offer to equip the companion at once.
        Hub.WelcomeCompanion(item.id);
        this.PostEvent(EventID.BuyPetSupportSuccess);
    }
}
