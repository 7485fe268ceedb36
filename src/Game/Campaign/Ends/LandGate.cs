namespace Game;

/// <summary>The gate at the end of a land. Behind it lies the one to which the signpost leads.</summary>
public sealed class LandGate : Component
{
    const float Opens = 0.8f, Comes = 0.4f, Ajar = 0.2f, NextStone = 0.04f;

    /// <summary>The gate with its sign and its way; what stands in its place at the end of the hardest road.</summary>
    public SceneObject leads = null!, done = null!;

    /// <summary>What is seen through it, by map id.</summary>
    public SceneObject[] views = [];

    public SceneObject left = null!, right = null!, closed = null!;

    /// <summary>The stones that lead to it. They shine one after the other.</summary>
    public SceneObject way = null!;
    public Label land = null!, road = null!;

    bool isOpen;

    /// <summary>The next harder road, if there is one.</summary>
    public static TypeLevelMap? Harder(TypeLevelMap difficulty)
    {
        var next = UtilityGame.listTypeMap.IndexOf(difficulty) + 1;
        return next < UtilityGame.listTypeMap.Length ? UtilityGame.listTypeMap[next] : null;
    }

    public void Show()
    {
        var campaign = MapLevelManager.Instance;
        var next = campaign.NewLampBehind(campaign.WhereHeGoesOn());
        leads.On = next != null;
        done.On = next == null;
        Glide.Stop(done);
        done.Scale = Vector3.Zero;
        if (next is not var (there, map, stage)) return;
        isOpen = campaign.IsUnlocked(there, map, stage);
        closed.On = !isOpen;
        for (var i = 0; i < views.Length; i++) views[i].On = i == map;
        land.Text = StageNames.Land(map);
        road.Text = there == TypeLevelMap.Normal ? "" : UtilityGame.GetLocalizeTypeLevelMap(there);
        Glide.Stop(left);
        Glide.Stop(right);
        left.Scale = Vector3.One;
        right.Scale = new(-1, 1, 1);
        foreach (var stone in way.Children) stone.On = false;
    }

    /// <summary>Its wings open once the way to them shines.</summary>
    public IEnumerator<Wait> Open()
    {
        if (done.On) Glide.Scale(done, 1, Comes).Ease(Curve.Over);
        if (!leads.On || !isOpen) yield break;
        foreach (var stone in way.Children)
        {
            stone.On = true;
            yield return Wait.RealSeconds(NextStone);
        }
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.PVPOpenGate);
        Glide.Scale(left, new Vector3(Ajar, 1, 1), Opens).Ease(Curve.InOut);
        Glide.Scale(right, new Vector3(-Ajar, 1, 1), Opens).Ease(Curve.InOut);
    }
}
