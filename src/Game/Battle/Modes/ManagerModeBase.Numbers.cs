namespace Game;

/// <summary>What the battle manager shows of hits, heals and other news of fighters.</summary>
public partial class ManagerModeBase
{
    /// <summary>Seconds that the red edges last.</summary>
    public const float HurtTime = 0.5f;

    /// <summary>The red edge of a player who only watches: it warns nobody.</summary>
    const float WatchersEdge = 0.35f;

    /// <summary>So much higher do texts begin where fighters wear the marks of their sides, which stay in view.</summary>
    const float AboveMarks = 1.1f;

    /// <summary>The template of floating texts.</summary>
    public SceneObject? objHp;

    Action hideHurt => field ??= HideHurt;

    /// <summary>Flashes the screen: the player's hero was hit.</summary>
    public void GetHurtPlayer()
    {
        if (controlUI?.bloodHurt is not { } edges) return;
        // They fade, and begin anew with each hit.
        edges.On = false;
        var watches = mController?.autoController is { aiBase: not null, isAutoAttack: true, isAutoSkill: true };
        edges.Get<Widget>()!.Alpha = watches ? WatchersEdge : 1;
        edges.On = true;
        Cancel(hideHurt);
        After(HurtTime, hideHurt);
    }

    protected void HideHurt()
    {
        if (controlUI?.bloodHurt is { } edges) edges.On = false;
    }

    /// <param name="loser">What he loses within a moment becomes one sum.</param>
    public void SetHpLostInMap(Vector3 place, float damage, bool isCrit, bool isOwn = false, StatController? loser = null, bool isBlow = true)
    {
        var value = (int)MathF.Round(damage);
        if (loser?.lostText is { } last && last.TryAdd(loser, value, isCrit, isBlow)) return;
        var text = TextAt(place);
        text?.ShowHP(value, isCrit, isOwn, SideOf(place, isOwn), isBlow);
        loser?.lostText = text;
        text?.loser = loser;
    }

    /// <summary>The hero's numbers fly off behind him, those of others away from him.</summary>
    int SideOf(Vector3 place, bool isOwn) =>
        mController is not { } hero ? 0 : (isOwn ? hero.flipChar : place.X > hero.positionX) ? 1 : -1;

    public void SetHpGainInMap(Vector3 place, float heal) => TextAt(place)?.ShowHPGain((int)MathF.Ceiling(heal));

    public void SetTextMultiDamage(Vector3 place, float multiplier) => TextAt(place)?.ShowMultiDamage(multiplier);

    public void SetDodgeInMap(Vector3 place) => TextAt(place)?.ShowDodge();

    public void SetPowerBuffInMap(Vector3 place) => TextAt(place)?.ShowPowerBuff();

    /// <summary>Under a result the clock stands: what floats or flies to the hero would hang there.</summary>
    public void ClearAir()
    {
        if (objHp != null) SmartPool.ReturnPool(objHp);
        for (var i = listPickup.Count - 1; i >= 0; i--)
            if (listPickup[i].isGone) listPickup[i].Despawn();
    }

    TextHPLost? TextAt(Vector3 place)
    {
        if (ModeManager.Instance.IsFightingMode) place.Y += AboveMarks;
        return objHp == null ? null : SmartPool.Spawn(objHp, place).Get<TextHPLost>();
    }
}
