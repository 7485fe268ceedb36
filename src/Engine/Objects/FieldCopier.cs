/*
 * Copies the kept fields of one type from one object into another. `Run` goes through them by
 * reflection until the type has proved frequent, then calls the method that `Compile` emits for
 * it. Both ways must do the same: assign plain fields directly and send the others through `Part`.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>Copies the fields of one type. Kinds that are copied often get a method of their own: making one takes as long as two hundred copies.</summary>
sealed class FieldCopier(Type type)
{
    const int Many = 200;

    delegate void Copy(Copying copying, object source, object copy);

    static readonly MethodInfo part = new Func<Copying, object?, object?, object?>(Part).Method;

    readonly FieldInfo[] fields = CopiedFields.Of(type);
    int copies;
    Copy? quick;

    public static FieldCopier Of(Type type) => Shared.Get(type, static t => new FieldCopier((Type)t));

    public void Run(Copying copying, object source, object copy)
    {
        // Copies 1 to 200 use reflection; the 201st compiles the method and already runs through
        // it.
        if (quick == null && ++copies > Many) quick = Compile();
        if (quick != null) quick(copying, source, copy);
        else
            foreach (var field in fields)
                field.SetValue(copy, IsPlain(field) ? field.GetValue(source) : Part(copying, field.GetValue(source), field.GetValue(copy)));
    }

    static bool IsPlain(FieldInfo field) => Copying.IsPlain(field.FieldType);

    static object? Part(Copying copying, object? value, object? own)
    {
        // A value that copies itself is poured into the instance the copy already has, which stays
        // in its field. If either side is null or of another kind, `Value` decides.
        if (value is not ICopied || own is not ICopied twin) return copying.Value(value);
        twin.CopyFrom(value, copying);
        return own;
    }

    /// <summary>`copy.field = source.field`, or `copy.field = (T)Part(copying, source.field, copy.field)`, for one after the other.</summary>
    Copy Compile()
    {
        var method = new DynamicMethod(type.Name, null, [typeof(Copying), typeof(object), typeof(object)], typeof(FieldCopier), skipVisibility: true);
        var code = method.GetILGenerator();
        foreach (var field in fields)
        {
            // `Stfld` wants the target beneath the value, so the copy is loaded first and stays
            // there while `Part` uses up its three arguments.
            Load(OpCodes.Ldarg_2);
            if (!IsPlain(field)) code.Emit(OpCodes.Ldarg_0);
            Load(OpCodes.Ldarg_1);
            code.Emit(OpCodes.Ldfld, field);
            if (!IsPlain(field))
            {
                code.Emit(OpCodes.Box, field.FieldType);
                Load(OpCodes.Ldarg_2);
                code.Emit(OpCodes.Ldfld, field);
                code.Emit(OpCodes.Box, field.FieldType);
                code.Emit(OpCodes.Call, part);
                code.Emit(OpCodes.Unbox_Any, field.FieldType);
            }
            code.Emit(OpCodes.Stfld, field);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Copy>();

        void Load(OpCode argument)
        {
            code.Emit(argument);
            // `Unbox` gives the address inside the box, so a struct's fields are written in place
            // and the caller's box holds the result.
            code.Emit(type.IsValueType ? OpCodes.Unbox : OpCodes.Castclass, type);
        }
    }
}
