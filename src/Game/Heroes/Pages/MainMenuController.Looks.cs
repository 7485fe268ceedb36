namespace Game;

/// <summary>What the hero wears in the menu.</summary>
public sealed partial class MainMenuController
{
    const int Nothing = -1;
    const float StrongerSeconds = 0.7f;

    static readonly Colour Stronger = Colour.Of(0xfff0b0);

    /// <summary>`Nothing` takes the costume off.</summary>
    public void EquipSkin(int idSkin)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        var slot = Hub.GetCurrDataPlayerCreated();
        hero.activeSkinId = slot.activeSkinId = idSkin;
        slot.isActiveSkin = idSkin >= 0;
        SetCurrentEquipment();
    }

    /// <summary>He lights up with what was bought for him.</summary>
    public void ShowStronger() => MyController?.skeletonAnimation?.Flash(Stronger, StrongerSeconds);

    /// <summary>He holds it before him.</summary>
    public void ShowNewPiece() => MyController?.SkinController?.ShowGear();

    public void UnEquipSkin() => EquipSkin(Nothing);

    public void SetCurrentEquipment() => MyController?.SkinController?.Dress();

    /// <summary>The looks that were chosen apart from the gear.</summary>
    public void SetCurrentEquipmentMix()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.activeSkinId = Nothing;
        SetCurrentEquipment();
    }
}
