/*
 * Keeps one member of a group in step with its SelectController. InitSelect() must come first: it
 * stores the controller, subscribes to changeSelect and shows the starting state. From then on a
 * button only asks the controller to change its key, and the message that follows reaches
 * ListenSelect(), which calls Select() or UnSelect().
 */
namespace Game;

/// <summary>One of a group that is chosen by its key. Only the plain menu has it.</summary>
public abstract class SelectBase : Component
{
    public string key = "";
    public bool startSelect;

    Subscription? listening;

    public SelectController? controller { get; private set; }
    public bool isSelect { get; private set; }

    public abstract void Normal();
    public abstract void Select();
    public abstract void UnSelect();

    public void InitSelect(SelectController controller)
    {
        RemoveEquip();
        this.controller = controller;
        isSelect = false;
        listening = controller.changeSelect.Add(this, ListenSelect);
        // Subscribed already, this member hears its own message. If its key was current before, no
        // message is sent and the comparison below selects it.
        if (startSelect) controller.Select(key);
        if (isSelect) return;
        if (controller.currentKey == key) ListenSelect();
        else Normal();
    }

    void ListenSelect()
    {
        var chosen = controller!.currentKey == key;
        // Going from "a" to "b" calls UnSelect() on "a" and Select() on "b"; "c" stops here.
        if (chosen == isSelect) return;
        isSelect = chosen;
        if (chosen) Select();
        else UnSelect();
    }

    public void ButtonSelect() => Known()?.Select(key);
    public void ButtonUnSelect() => Known()?.UnSelect(key);

    SelectController? Known()
    {
        if (controller == null) Log.Error("Call InitSelect() on Awake");
        return controller;
    }

    public void RemoveEquip()
    {
        listening?.Dispose();
        listening = null;
    }

    protected override void OnDestroyed() => RemoveEquip();
}
