namespace Game;

/// <summary>What the battle manager shows of hits, heals and other news of fighters.</summary>
public partial class ManagerModeBase
{
    const float HurtTime = 0.5f;

    /// <summary>The template of floating texts.</summary>
    public SceneObject? objHp;

    Action hideHurt => field ??= HideHurt;

    /// <summary>Flashes the screen: the player's hero was hit.</summary>
    public void GetHurtPlayer()
    {
        if (controlUI?.bloodHurt is not { } edges) return;
        edges.On = true;
        Cancel(hideHurt);
        After(HurtTime, hideHurt);
    }

    protected void HideHurt()
    {
        if (controlUI?.bloodHurt is { } edges) edges.On = false;
    }

    public void SetHpLostInMap(Vector3 place, float damage, bool isCrit, bool isOwn = false) =>
        TextAt(place)?.ShowHP((int)MathF.Round(damage), isCrit, isOwn);

    public void SetHpGainInMap(Vector3 place, float heal) => TextAt(place)?.ShowHPGain((int)MathF.Ceiling(heal));

    public void SetTextMultiDamage(Vector3 place, float multiplier) => TextAt(place)?.ShowMultiDamage(multiplier);

    public void SetDodgeInMap(Vector3 place) => TextAt(place)?.ShowDodge();

    public void SetPowerBuffInMap(Vector3 place) => TextAt(place)?.ShowPowerBuff();

    TextHPLost? TextAt(Vector3 place) => objHp == null ? null : SmartPool.Spawn(objHp, place).Get<TextHPLost>();
}
