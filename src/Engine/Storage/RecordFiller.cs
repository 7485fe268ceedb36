/*
 * Walks a record by its type and replaces each null text, list or record with an empty one. The
 * first Fill goes through items or members; the second makes what one member lacks and hands it
 * back to the first.
 */
using System.Collections;

namespace Engine;

/// <summary>Makes the texts, lists and records that neither the text nor the constructors gave.</summary>
static class RecordFiller
{
    const int MaxDepth = 64;

    public static void Fill(RecordType type, object? value, int depth = 0)
    {
        if (depth > MaxDepth) throw new ArgumentException($"{type.Type.Name} holds itself without end.");
        if (value is IList list)
        {
            if (type.Item.Form == RecordForm.Record)
                foreach (var item in list) Fill(type.Item, item, depth + 1);
        }
        else if (value != null)
            foreach (var member in type.Members)
                if (member.Type.Form is not (RecordForm.Flag or RecordForm.Number or RecordForm.Map))
                    Fill(member, value, depth + 1);
    }

    static void Fill(RecordMember member, object record, int depth)
    {
        var value = member.ValueOf(record);
        var missing = value == null;
        if (missing) value = member.Type.Make();
        if (member.Type.Form is RecordForm.Record or RecordForm.List) Fill(member.Type, value, depth);
        // Reflection hands out a boxed copy of a struct, so what was filled in reaches the record
        // only by setting it.
        if (missing || member.Type.IsStruct) member.Set(record, value);
    }
}
