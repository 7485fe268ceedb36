using System.Globalization;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>Reads the numbers of a record without making garbage, and many times faster than reflection does.</summary>
static class FieldReader
{
    /// <summary>Adds them to a sum, one after the other. The last field of a path may lie in a struct in the first one.</summary>
    public static Func<object, ulong, ulong> Sum(Type record, FieldInfo[][] paths, Func<ulong, ulong, ulong> add)
    {
        if (paths.Length == 0) return static (_, sum) => sum;
        var method = new DynamicMethod(record.Name, typeof(ulong), [typeof(object), typeof(ulong)], typeof(FieldReader).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.DeclareLocal(record.IsValueType ? record.MakeByRefType() : record);
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(record.IsValueType ? OpCodes.Unbox : OpCodes.Castclass, record);
        code.Emit(OpCodes.Stloc_0);
        code.Emit(OpCodes.Ldarg_1);
        foreach (var path in paths)
        {
            code.Emit(OpCodes.Ldloc_0);
            foreach (var field in path[..^1]) code.Emit(OpCodes.Ldflda, field);
            code.Emit(OpCodes.Ldfld, path[^1]);
            ToBits(code, path[^1].FieldType);
            code.Emit(OpCodes.Call, add.Method);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, ulong, ulong>>();
    }

    /// <summary>Of a value by itself: whole numbers as they are, reals by their bits.</summary>
    public static long Bits(object value) => value switch
    {
        float real => BitConverter.SingleToInt32Bits(real),
        double real => BitConverter.DoubleToInt64Bits(real),
        ulong whole => (long)whole,
        _ => Convert.ToInt64(value, CultureInfo.InvariantCulture),
    };

    static void ToBits(ILGenerator code, Type type)
    {
        if (type == typeof(float)) code.Emit(OpCodes.Call, ((Func<float, int>)BitConverter.SingleToInt32Bits).Method);
        if (type == typeof(double)) code.Emit(OpCodes.Call, ((Func<double, long>)BitConverter.DoubleToInt64Bits).Method);
        else code.Emit(type == typeof(uint) ? OpCodes.Conv_U8 : OpCodes.Conv_I8);
    }
}
