/*
 * Folds a record into one 64-bit number that RecordText compares to decide whether a kept text can
 * be copied. The static Of chooses by the type's form; for a record it takes the hasher kept in
 * the RecordType, whose instance Of mixes in the plain numbers and then sends the other members
 * back to the static Of. The running hash passes through each step, so the order of mixing is part
 * of the result.
 */
using System.Collections;
using System.Numerics;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A number that tells whether a record has changed. Making it takes far less time than making the text.</summary>
sealed class RecordHash
{
    readonly Func<object, ulong, ulong> numbers;
    readonly RecordMember[] others;

    RecordHash(RecordType type, bool ticks)
    {
        var counted = type.Members.Where(member => ticks || !member.Field.IsDefined(typeof(TicksAttribute), inherit: false));
        // A struct of nothing but numbers is taken apart: a field P with parts X and Y gives the
        // paths P, X and P, Y. A struct without members also counts as plain and adds no path.
        var plain = counted.ToLookup(static member => IsNumber(member) || member.Type.IsStruct && member.Type.Members.All(IsNumber));
        FieldInfo[][] paths =
        [
            .. plain[true].SelectMany(static member =>
                IsNumber(member) ? [[member.Field]] : member.Type.Members.Select(part => new[] { member.Field, part.Field })),
        ];
        numbers = FieldReader.Sum(type.Type, paths, Mix);
        others = [.. plain[false]];
    }

    static bool IsNumber(RecordMember member) => member.Type.Form is RecordForm.Flag or RecordForm.Number;

    /// <param name="ticks">Whether fields count that change all the time.</param>
    /// <exception cref="ArgumentException">The record holds itself without end.</exception>
    public static ulong Of(RecordType type, object? value, bool ticks, ulong hash = 1, int depth = 0)
    {
        if (depth > RecordWriter.MaxDepth) throw new ArgumentException($"{type.Type.Name} holds itself without end.");
        // An empty text or list mixes in a length of 0, so null needs a value of its own to differ
        // from them.
        if (value == null) return Mix(hash, ulong.MaxValue);
        switch (type.Form)
        {
            case RecordForm.Record:
                // A type keeps two hashers, as the one without ticks covers fewer fields; each is
                // built at first use.
                return ((ticks ? ref type.Hash : ref type.StillHash) ??= new(type, ticks)).Of(value, ticks, hash, depth);
            case RecordForm.Text:
                return Mix(hash, ((string)value).AsSpan());
            case RecordForm.List when type.Item.Form is RecordForm.Flag or RecordForm.Number:
                return (type.HashOfNumbers ??= ListHash(type.Item.Type))(value, hash);
            case RecordForm.List:
                var list = (IList)value;
                // The count goes in before the items, so an item that moves from the end of one
                // list to the start of the next changes the hash.
                hash = Mix(hash, (ulong)list.Count);
                for (var i = 0; i < list.Count; i++) hash = Of(type.Item, list[i], ticks, hash, depth + 1);
                return hash;
            default:
                return Mix(hash, (ulong)FieldReader.Bits(value));
        }
    }

    ulong Of(object record, bool ticks, ulong hash, int depth)
    {
        hash = numbers(record, hash);
        foreach (var other in others) hash = Of(other.Type, other.ValueOf(record), ticks, hash, depth + 1);
        return hash;
    }

    /// <summary>A loop over `IList` would box each number.</summary>
    static Func<object, ulong, ulong> ListHash(Type number) =>
        ((Func<object, ulong, ulong>)OfNumbers<int>).Method.GetGenericMethodDefinition()
            .MakeGenericMethod(number).CreateDelegate<Func<object, ulong, ulong>>();

    static ulong OfNumbers<T>(object list, ulong hash) where T : unmanaged =>
        Mix(hash, list is T[] array ? array.AsSpan() : CollectionsMarshal.AsSpan((List<T>)list));

    static ulong Mix<T>(ulong hash, ReadOnlySpan<T> values) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(values);
        hash = Mix(hash, (ulong)bytes.Length);
        var eights = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var eight in eights) hash = Mix(hash, eight);
        // Bytes that fill no whole eight go in singly: three ints are 12 bytes, so the length 12,
        // one eight and four single bytes are mixed.
        foreach (var last in bytes[(eights.Length * sizeof(ulong))..]) hash = Mix(hash, last);
        return hash;
    }

    /// <summary>No step loses anything, so a single change never stays unseen.</summary>
    static ulong Mix(ulong hash, ulong value) => (BitOperations.RotateLeft(hash, 23) ^ value) * 0x9E3779B97F4A7C15;
}
