namespace Game;

/// <summary>A hero before a fight: his looks, what he can, and what he wears.</summary>
public sealed class ControlUIItemVsPVP : Component
{
    public SkinPlayer skin = null!;
    public Picture face = null!;
    public Label lbName = null!, lbLevel = null!, nameRebirth = null!;
    public Label lbElo = null!, lbWinRating = null!, lbTotalBattle = null!, lbAtk = null!, lbDef = null!, lbHp = null!;
    public ItemGiftCode[] items = [];

    public void UpdateUIInfo(DataVsPVP side)
    {
        var hero = side.data;
        lbName.Text = side.name;
        lbLevel.Text = $"{hero.l + 1}";
        lbElo.Text = $"{side.elo}";
        lbTotalBattle.Text = $"{side.battleCount}";
        lbWinRating.Text = UtilityGame.Format("{0:F1}%", side.winRating * 100);
        ControlUIModeBase.UpdateRebirthData(nameRebirth, hero.lr);
        var stats = GameManager.Instance.GetStatsByDataPlayerInGame(hero);
        lbAtk.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDamage]);
        lbDef.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDefense]);
        lbHp.Text = UtilityGame.ConvertKMT(stats[StatType.Health]);
        face.Sprite = UtilityGame.GetSpriteNameCharacter(hero.h);
        skin.Become(hero.h);
        skin.Dress(hero);
        for (var i = 0; i < items.Length; i++) ShowWorn(items[i], hero.al, i * 2);
    }

    static void ShowWorn(ItemGiftCode view, List<int> worn, int pair)
    {
        view.Object.On = pair + 1 < worn.Count && worn[pair] >= 0;
        if (!view.Object.On) return;
        view.SetItem(new Item(TypeResources.Accessory, worn[pair], 1), false, worn[pair + 1]);
        view.txtValue.Text = worn[pair + 1] > 0 ? $"+{worn[pair + 1]}" : "";
        view.txtName.Text = "";
    }
}
