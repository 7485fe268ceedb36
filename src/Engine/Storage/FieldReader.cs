using System.Globalization;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// Reads fields without making garbage, and many times faster than reflection does.
static class FieldReader
{
    /// Whole numbers as they are, reals by their bits. The last field may lie in a struct in the first one.
    public static Func<object, long> Number(params FieldInfo[] path) => Make<long>(path, static (code, type) =>
    {
        if (type == typeof(float)) code.Emit(OpCodes.Call, ((Func<float, int>)BitConverter.SingleToInt32Bits).Method);
        if (type == typeof(double)) code.Emit(OpCodes.Call, ((Func<double, long>)BitConverter.DoubleToInt64Bits).Method);
        else code.Emit(type == typeof(uint) ? OpCodes.Conv_U8 : OpCodes.Conv_I8);
    });

    public static Func<object, object?> Value(FieldInfo field) => Make<object?>([field], static (code, type) =>
    {
        if (type.IsValueType) code.Emit(OpCodes.Box, type);
    });

    /// The same for a value by itself.
    public static long Bits(object value) => value switch
    {
        float real => BitConverter.SingleToInt32Bits(real),
        double real => BitConverter.DoubleToInt64Bits(real),
        ulong whole => (long)whole,
        _ => Convert.ToInt64(value, CultureInfo.InvariantCulture),
    };

    static Func<object, T> Make<T>(FieldInfo[] path, Action<ILGenerator, Type> convert)
    {
        var owner = path[0].DeclaringType!;
        var method = new DynamicMethod(path[^1].Name, typeof(T), [typeof(object)], typeof(FieldReader).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(owner.IsValueType ? OpCodes.Unbox : OpCodes.Castclass, owner);
        foreach (var field in path[..^1]) code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ldfld, path[^1]);
        convert(code, path[^1].FieldType);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, T>>();
    }
}
