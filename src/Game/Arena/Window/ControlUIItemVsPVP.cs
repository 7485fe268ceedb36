/*
 * Shows one hero before a fight and lets him run in. UpdateUIInfo fills labels, face, figure and
 * jewels from one DataVsPVP, while RunIn only moves the stand and switches the figure from running
 * to idling. The stand's place decides the edge he comes from, so the same code serves both sides.
 */
namespace Game;

/// <summary>A hero before a fight: his looks, numbers and jewels.</summary>
public sealed class ControlUIItemVsPVP : Component
{
    const float Seconds = 0.4f, BehindTheGate = 0.25f, Way = 620;

    public SkinPlayer skin = null!;

    /// <summary>The place of the hero. It tells his side of the screen, too.</summary>
    public SceneObject stand = null!;
    public Picture face = null!;
    public Label lbName = null!, lbLevel = null!, nameRebirth = null!;
    public Label lbElo = null!, lbWinRating = null!, lbTotalBattle = null!, lbAtk = null!, lbDef = null!, lbHp = null!;
    public ItemGiftCode[] items = [];

    Vector3? home;

    public void UpdateUIInfo(DataVsPVP side)
    {
        var hero = side.data;
        lbName.Text = side.name;
        lbLevel.Text = $"{hero.l + 1}";
        lbElo.Text = $"{side.elo}";
        lbTotalBattle.Text = $"{side.battleCount}";
        lbWinRating.Text = NumberText.WonShare(side.winRating, side.battleCount);
        ControlUIModeBase.UpdateRebirthData(nameRebirth, hero.lr);
        var stats = Hub.GetStatsByDataPlayerInGame(hero);
        lbAtk.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDamage]);
        lbDef.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDefense]);
        lbHp.Text = UtilityGame.ConvertKMT(stats[StatType.Health]);
        face.Sprite = UtilityGame.GetSpriteNameCharacter(hero.h);
        skin.Show(hero);
        // The list holds pairs, an id and the number that belongs to it, so the slot at i = 2
        // reads places 4 and 5.
        for (var i = 0; i < items.Length; i++) ShowWorn(items[i], hero.al, i * 2);
    }

    /// <summary>Lets the hero run in from his edge of the screen, while the gate opens.</summary>
    public void RunIn()
    {
        // Kept from the first call only, since a later one may find the stand still on its way.
        home ??= stand.Place;
        var place = home.Value;
        Glide.Stop(stand);
        // Moves him outwards on his own side: a home at X = -300 starts from -920, one at 300 from
        // 920.
        stand.Place = place with { X = place.X + MathF.Sign(place.X) * Way };
        skin.Get<Figure>()!.Play(0, "run", loop: true);
        Glide.Move(stand, place, Seconds).Delay(BehindTheGate).Ease(Curve.Linear)
            .Then(() => skin.Get<Figure>()!.Play(0, "idle", loop: true));
    }

    static void ShowWorn(ItemGiftCode view, List<int> worn, int pair)
    {
        // A negative id or a pair beyond the end of the list leaves the slot off: with [5, 3, -1,
        // 0] the first slot shows accessory 5 and "+3", the second and third nothing.
        view.Object.On = pair + 1 < worn.Count && worn[pair] >= 0;
        if (!view.Object.On) return;
        view.SetItem(new Item(TypeResources.Accessory, worn[pair], 1), false, worn[pair + 1]);
        view.txtValue.Text = worn[pair + 1] > 0 ? $"+{worn[pair + 1]}" : "";
        view.txtName.Text = "";
    }
}
