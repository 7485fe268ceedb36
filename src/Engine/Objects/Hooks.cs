using System.Reflection;

namespace Engine;

enum Hook { Created, Shown, Started, Physics, Frame, Move, Moved, FrameLate, Touch, Touching, TouchEnd }

/// Which hooks a kind of component overrides, and where each stands in its order.
sealed class Hooks
{
    static readonly string[] Names =
    [
        "OnCreated", "OnShown", "OnStarted", "OnPhysics", "OnFrame", "OnMove", "OnMoved", "OnFrameLate",
        "OnTouch", "OnTouching", "OnTouchEnd",
    ];

    readonly bool[] has = new bool[Names.Length];
    readonly int[] order = new int[Names.Length];

    Hooks(Type type)
    {
        Sees = Overrides(type, "OnSeen") || Overrides(type, "OnUnseen");
        for (var i = 0; i < Names.Length; i++)
        {
            var method = type.GetMethod(Names[i], BindingFlags.Instance | BindingFlags.NonPublic)!;
            has[i] = method.DeclaringType != typeof(Component);
            order[i] = has[i] ? method.GetCustomAttribute<OrderAttribute>()?.Order ?? 0 : 0;
        }
    }

    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    /// Whether it wants to know when it comes into view or leaves it.
    public bool Sees { get; }

    public bool Has(Hook hook) => has[(int)hook];

    public int Order(Hook hook) => order[(int)hook];

    public static Hooks Of(Type type) => Shared.Get(type, static t => new Hooks((Type)t));
}
