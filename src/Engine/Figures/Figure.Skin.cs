namespace Engine;

/// <summary>What the figure wears.</summary>
public sealed partial class Figure
{
    [Stored] string skin = "";
    [Stored] Skin? worn;
    Region[] parts = [];

    /// <summary>By name, from the drawings beside its own ("Figures/hero0/knight" is "knight"); "" is as it is drawn.</summary>
    public string Skin
    {
        get => skin;
        set
        {
            if (value != "" && FindSkin(value) is null) Log.Warning($"{Object} has no skin \"{value}\".");
            else Wear(value == "" ? null : FindSkin(value));
        }
    }

    public Skin? FindSkin(string name) => Engine.Skin.Of(name, Assets.Get<Atlas>($"{art}/{name}"));

    /// <summary>A skin made of others.</summary>
    public void Wear(Skin? made)
    {
        worn = made;
        skin = made?.Name ?? "";
        SlotsToSetup();
    }

    internal override IEnumerable<Atlas> Atlases => Rig?.Slots.Select(slot => (worn?.Find(slot.Picture.Name) ?? slot.Picture).Atlas) ?? [];

    /// <summary>Every place shows again what the skin has for it.</summary>
    public void SlotsToSetup()
    {
        if (Rig is not { } rig) return;
        parts = new Region[rig.Slots.Length];
        for (var i = 0; i < parts.Length; i++)
            parts[i] = worn?.Find(rig.Slots[i].Picture.Name) ?? rig.Slots[i].Picture;
    }
}
