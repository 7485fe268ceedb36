namespace Game;

/// <summary>The figure of one particular hero.</summary>
public sealed partial class SkinPlayer
{
    /// <summary>The hero that is played.</summary>
    public void Dress()
    {
        if (Hub is not { currentDataPlayer: { } hero } hub) return;
        Become(hub.selectedHeroId);
        UpdateInfoSkinNew2(
            hero.itemWeapon.level, hero.itemArmor.level, hero.activeSkinId >= 0, hero.activeSkinId, hero.weaponId, hero.armorId);
    }

    /// <summary>One of the player's heroes, as the camp knows him.</summary>
    public void Dress(DataCreatePlayerInfo slot) =>
        UpdateInfoSkinNew2(slot.LvWeapon, slot.LvArmor, slot.isActiveSkin, slot.activeSkinId, slot.LVWeaponMix, slot.LVArmorMix);

    /// <summary>A hero in battle.</summary>
    public void Dress(DataPlayerInGamePlay hero)
    {
        var (weapon, armour) = hero.ms < 1 ? (Nothing, Nothing) : (hero.ms / 10, hero.ms % 10 - 1);
        UpdateInfoSkinNew2(hero.w, hero.a, hero.sn >= 0, hero.sn == DataPlayer.OldSkin ? DataPlayer.SameSkin : hero.sn, weapon, armour);
    }

    /// <summary>A costume on the hero that it belongs to.</summary>
    public void Show(SkinData costume)
    {
        Become(costume.playerId);
        UpdateInfoSkin(0, 0, true, costume.id);
        Get<Figure>()!.Restart();
    }

    /// <summary>Whoever is given or sold: a hero as he begins, or one in the costume. Another server may give costumes that aren't known yet.</summary>
    public void Show(Item someone)
    {
        var hero = Hub.HeroOfSkin(someone.id);
        if (someone.type == TypeResources.Skin && ObjectDataManager.Instance.GetSkinData(hero, someone.value) is { } costume) Show(costume);
        else
        {
            Become(hero);
            UpdateInfoSkin(0, 0, false, 0);
        }
    }

    /// <summary>Another kind of hero.</summary>
    public void Become(int hero)
    {
        var (figure, art) = (Get<Figure>()!, $"Figures/hero{hero}");
        heroId = hero;
        if (figure.Art != art) figure.Art = art;
    }
}
