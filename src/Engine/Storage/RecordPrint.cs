/*
 * Folds a record into one 64-bit number by walking it along its RecordType. The static Of handles
 * texts, lists and single numbers itself and passes a record to the RecordPrint kept in its type.
 * That one mixes in the numbers first, then calls the static Of for each remaining member, one
 * level deeper. The same members must be met in the same order for two prints to be comparable.
 */
using System.Collections;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A number that tells whether a record has changed. Making it takes far less time than making the text.</summary>
sealed class RecordPrint
{
    readonly Func<object, ulong, ulong> numbers;
    readonly RecordMember[] others;

    RecordPrint(RecordType type)
    {
        var plain = type.Members.ToLookup(static member => IsNumber(member) || member.Type.IsStruct && member.Type.Members.All(IsNumber));
        numbers = FieldReader.Sum(type.Type, plain[true].SelectMany(static member => IsNumber(member)
            ? [[member.Field]]
            : member.Type.Members.Select(part => new[] { member.Field, part.Field })), Mix);
        // Maps and nested lists are not in the Full kind, so a change inside them leaves the print
        // as it was.
        others = [.. plain[false].Where(static member => member.IsIn(RecordKind.Full))];
    }

    static bool IsNumber(RecordMember member) => member.Type.Form is RecordForm.Flag or RecordForm.Number;

    /// <exception cref="ArgumentException">The record holds itself without end.</exception>
    public static ulong Of(RecordType type, object? value, ulong print = 1, int depth = 0)
    {
        // The depth grows with each list item and each member that isn't a plain number, so a
        // record that holds itself ends in this exception instead of overflowing the stack.
        if (depth > RecordWriter.MaxDepth) throw new ArgumentException($"{type.Type.Name} holds itself without end.");
        if (value == null) return Mix(print, ulong.MaxValue);
        switch (type.Form)
        {
            case RecordForm.Record:
                return (type.Print ??= new(type)).Of(value, print, depth);
            case RecordForm.Text:
                var text = (string)value;
                // The length goes first, then four letters at a time, then the rest singly: a text
                // of six letters mixes in 6, one group of four and two letters.
                print = Mix(print, (ulong)text.Length);
                var fours = MemoryMarshal.Cast<char, ulong>(text);
                foreach (var four in fours) print = Mix(print, four);
                foreach (var letter in text.AsSpan(fours.Length * 4)) print = Mix(print, letter);
                return print;
            // The typed loop spares the boxing that reading through IList would cost for each
            // number.
            case RecordForm.List when value is List<int> numbers:
                print = Mix(print, (ulong)numbers.Count);
                foreach (var number in numbers) print = Mix(print, (ulong)number);
                return print;
            case RecordForm.List:
                var list = (IList)value;
                print = Mix(print, (ulong)list.Count);
                for (var i = 0; i < list.Count; i++) print = Of(type.Item, list[i], print, depth + 1);
                return print;
            default:
                return Mix(print, (ulong)FieldReader.Bits(value));
        }
    }

    ulong Of(object record, ulong print, int depth)
    {
        print = numbers(record, print);
        foreach (var other in others) print = Of(other.Type, other.ValueOf(record), print, depth + 1);
        return print;
    }

    /// <summary>No step loses anything, so a single change never stays unseen.</summary>
    static ulong Mix(ulong print, ulong value) => (BitOperations.RotateLeft(print, 23) ^ value) * 0x9E3779B97F4A7C15;
}
