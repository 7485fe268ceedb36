/*
 * Shows a hero in the search list or in a team and passes his moves to ControlUIDuelModeAdmin,
 * which lets him join or leave. In a drag this row stays where it is: the shared row control.held
 * takes on its hero and follows the finger. On release that row is hidden and its hero is dropped
 * at the finger's place.
 */
namespace Game;

/// <summary>A hero who can be dragged into a team and out of it. With keys his buttons do that.</summary>
public sealed class InfoRowDuelModeAdminDragDrop : Component
{
    public Picture iconHero = null!;
    public Label nameHero = null!, levelHero = null!;

    ControlUIDuelModeAdmin control = null!;
    DataPlayerInGamePlay dataInGame = new();

    protected override void OnCreated()
    {
        // Without a TapArea the row can't be dragged, but its buttons still work.
        if (Get<TapArea>() is not { } area) return;
        area.Dragged.Add(this, Drag);
        area.Released.Add(this, Release);
    }

    public void SetDataInGame(DataPlayerInGamePlay? hero, ControlUIDuelModeAdmin control)
    {
        Object.On = hero != null;
        if (hero == null) return;
        (dataInGame, this.control) = (hero, control);
        iconHero.Sprite = UtilityGame.GetSpriteNameCharacter(hero.h);
        nameHero.Text = hero.n;
        levelHero.Text = NumberText.Level(hero.l);
    }

    public void OnViewDetail() =>
        this.PostEvent(EventID.ShowFightData, new ViewFightData(dataInGame, null) { isCanFight = false, isKeepParent = true });

    public void JoinBlue() => control.Move(dataInGame, control.containerTeamBlue);
    public void JoinRed() => control.Move(dataInGame, control.containerTeamRed);
    /// <summary>
    /// Without a team, Move can only take him out of the one he is in.
    /// </summary>
    public void Leave() => control.Move(dataInGame, null);

    void Drag(Vector2 way)
    {
        var held = control.held;
        // The first movement puts the held row where this one is; later ones only add their way to
        // it.
        if (!held.Object.On)
        {
            held.SetDataInGame(dataInGame, control);
            held.Object.ScenePlace = Object.ScenePlace;
        }
        held.Object.Place += new Vector3(way, 0);
    }

    /// <summary>Drops the dragged hero. This row may have got another one meanwhile.</summary>
    void Release()
    {
        var held = control.held;
        // A release without a drag before it never showed the held row, so there is nothing to
        // drop.
        if (!held.Object.On) return;
        held.Object.On = false;
        control.Drop(held.dataInGame, Get<TapArea>()!.Finger!.Place);
    }
}
