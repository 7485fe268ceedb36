/*
 * Builds the window in which things are picked from a scrolling grid, six in a row. The controller
 * receives the grid, the scroll and an example cell, and the two buttons call its methods to fill
 * the choice or to hand it over.
 */
using static Content.Kit;

namespace Content;

/// <summary>Lets the player pick things of his bags, for any other window.</summary>
static class PickerWindow
{
    const int PerRow = 6;
    const float Width = 720, Height = 540;

    [Template("UI/ChooseItem")]
    static SceneObject ChooseItem()
    {
        var picker = new ControlUIChooseItem();
        var cells = Cells(out picker.itemsGrid, out picker.scroll, Width - 50, 340, PerRow);
        // Cells must run first, because it sets itemsGrid. The example becomes a child of that
        // grid, next to whatever cells are added later.
        picker.itemsGrid.Object.Add(Thing(out picker.example));
        return Window(picker, "choose", Width, Height,
            Well(Width - 40, 356,
                Text(out picker.noticeDonthaveAnyItem, "", TextStyle.Body.Sized(22), width: 480, height: 60),
                cells).At(0, 24),
            Text(out picker.numberSelected, "", TextStyle.Number.Sized(28), width: 110, height: 36).At(-250, -208),
            Button("quick_fill", picker.QuickFill, width: 190).At(-60, -208),
            Button("hand_over", picker.ConfirmOnClick, Tone.Green, 220).At(200, -208));
    }

    /// <summary>
    /// Wraps an ordinary thing with a lock and a line of state. The lock is made before the tree so
    /// that the view and the tree hold the same object.
    /// </summary>
    static SceneObject Thing(out ChooseItemInventoryView view)
    {
        view = new() { cannotChoose = Image("lock", 40) };
        return new SceneObject("Choice",
            Things.Thing(out view.thing),
            view.cannotChoose,
            Text(out view.state, "", TextStyle.Caption.Sized(15), width: SlotSize - 8, height: 20).At(0, 32)).With(view);
    }
}
