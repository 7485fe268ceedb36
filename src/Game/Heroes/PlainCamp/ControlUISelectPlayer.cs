/*
 * Switches the camp between the list of heroes and the form for a new one, and decides from the
 * number of heroes whether there is a list to go back to.
 */
namespace Game;

/// <summary>The two windows of the plain camp: one of them is open.</summary>
public sealed class ControlUISelectPlayer : Component
{
    public ControlUILoading controlUILoading = null!;
    public ManagerCreateSelectSlotPlayer slotPlayerControl = null!;
    public CreateCharacterUI createChar = null!;

    static bool HasHeroes => SceneLoadCharacter.Instance.Slots.Count > 0;

    public void ChangeToSelectChar() => Open(slotPlayerControl.Object, createChar.Object);

    public void ChangeToCreateChar()
    {
        createChar.btnBack.On = HasHeroes;
        Open(createChar.Object, slotPlayerControl.Object);
    }

    static void Open(SceneObject window, SceneObject other) => (other.On, window.On) = (false, true);

    public void BackWindow()
    {
        // Back leads from the form to the list only if a hero exists; otherwise it asks to quit.
        if (createChar.Object.On && HasHeroes) ChangeToSelectChar();
        else PopupManager.Instance.AskToQuit();
    }
}
