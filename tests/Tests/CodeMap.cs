/*
 * Finds out which folder of the game leans on which other, from the compiled code and its debug
 * symbols. The constructor reads the symbols once and notes the source file of each method and the
 * files of each type; all questions about the game rest on these two tables. References walks
 * through the methods, lets Named collect what each one mentions, and To turns that into a
 * reference with the folder of its target. Where a type lies in several folders, floorOf decides
 * which is the lowest. Calls stands apart: it needs no symbols and takes the assembly it is given.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using static System.Reflection.Emit.OperandType;

/// <param name="File">Below `src/Game`, with its folder.</param>
/// <param name="To">The folder where the thing is written. Of a type in several folders it is the lowest of them.</param>
sealed record Reference(string File, string To, Type Type, string Name)
{
    /// <summary>
    /// The first part of the path: Fight/Hero.cs comes from Fight.
    /// </summary>
    public string From => CodeMap.FolderOf(File);
}

/// <summary>What refers to what in the game: its compiled code says it, and the debug symbols know the files.</summary>
sealed class CodeMap
{
    const string Root = "/src/Game/";
    /// <summary>
    /// Inherited members are left out, or they would be counted again for each heir.
    /// </summary>
    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Types without code of their own have theirs here.</summary>
    static readonly Guid TypeDocuments = new("932E74BC-DBA9-4478-8D46-0F32A7BAB3D3");

    /// <summary>
    /// Tells for each instruction what kind of operand follows it, and so how many bytes to skip.
    /// Codes of two bytes have negative keys, as their value is a short.
    /// </summary>
    static readonly Dictionary<short, OperandType> Operands = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value, static code => code.OperandType);

    readonly System.Reflection.Module game = typeof(GameManager).Module;
    /// <summary>
    /// From a method's token to its file. Tokens are only unique within one module, so members of
    /// others must be sorted out before a lookup.
    /// </summary>
    readonly Dictionary<int, string> methods = [];
    /// <summary>
    /// The keys are outermost types, generic ones in their open form; FilesOf sees to that.
    /// </summary>
    readonly ConcurrentDictionary<Type, HashSet<string>> types = [];
    /// <summary>
    /// A null is kept too: a field that wasn't found isn't searched for again.
    /// </summary>
    readonly ConcurrentDictionary<FieldInfo, string?> fields = [];
    readonly ConcurrentDictionary<string, string> sources = [];
    readonly Func<string, int> floorOf;

    public CodeMap(Func<string, int> floorOf)
    {
        this.floorOf = floorOf;
        using var file = File.OpenRead(Path.ChangeExtension(game.FullyQualifiedName, ".pdb"));
        using var provider = MetadataReaderProvider.FromPortablePdbStream(file);
        var symbols = provider.GetMetadataReader();
        // Methods without a single document, such as abstract ones, have no file here and are
        // passed over. The handle is turned into that of the definition, whose token is the one
        // that reflection gives.
        foreach (var handle in symbols.MethodDebugInformation)
            if (symbols.GetMethodDebugInformation(handle) is { Document.IsNil: false } method && FileOf(method.Document) is { } path)
                methods[MetadataTokens.GetToken(handle.ToDefinitionHandle())] = path;
        foreach (var type in game.GetTypes())
            foreach (var method in Methods(type))
                if (methods.TryGetValue(method.MetadataToken, out var home)) FilesOf(type).Add(home);
        foreach (var handle in symbols.CustomDebugInformation)
        {
            var information = symbols.GetCustomDebugInformation(handle);
            if (symbols.GetGuid(information.Kind) != TypeDocuments) continue;
            // The value is a row of compressed integers, each the row number of a document, read
            // until no bytes remain.
            var documents = symbols.GetBlobReader(information.Value);
            while (documents.RemainingBytes > 0)
                if (FileOf(MetadataTokens.DocumentHandle(documents.ReadCompressedInteger())) is { } path)
                    FilesOf(game.ResolveType(MetadataTokens.GetToken(information.Parent))).Add(path);
        }

        // Nothing for code that was generated.
        string? FileOf(DocumentHandle document)
        {
            var path = symbols.GetString(symbols.GetDocument(document).Name).Replace('\\', '/');
            // If the root isn't in the path, the search gives -1, and start is 9, less than the
            // root's 10 letters: no file. In /w/src/Game/Fight/Hero.cs it is found at 2, start is
            // 12, and Fight/Hero.cs remains.
            var start = path.LastIndexOf(Root, StringComparison.Ordinal) + Root.Length;
            return start < Root.Length || path[start..].StartsWith("obj/", StringComparison.Ordinal) ? null : path[start..];
        }
    }

    public static string FolderOf(string file) => file.Split('/')[0];

    /// <summary>One whose parts lie in several folders belongs to none of them.</summary>
    public string? HomeOf(Type type) => FilesOf(type).Select(FolderOf).Distinct().ToArray() is [var only] ? only : null;

    /// <summary>One of these types is written in the file, or a part of it.</summary>
    public bool IsAnyIn(string file, Type[] types) => Array.Exists(types, type => FilesOf(type).Contains(file));

    /// <summary>
    /// First what methods mention, in signature and code, then what types declare: fields,
    /// interfaces and base. The second half takes only types with exactly one file, since otherwise
    /// it is open which of them the declaration stands in. Twins are removed within a method only,
    /// so the same reference can come more than once. The work is done anew each time the result is
    /// walked through.
    /// </summary>
    public IEnumerable<Reference> References() =>
        (from type in game.GetTypes()
         from method in Methods(type)
         where methods.ContainsKey(method.MetadataToken)
         from member in Named(type, method).Distinct()
         from reference in To(methods[method.MetadataToken], member)
         select reference)
        .Concat(
            from type in game.GetTypes()
            where FilesOf(type).Count == 1
            from named in type.GetFields(Own).Select(static field => field.FieldType).Concat(type.GetInterfaces()).Append(type.BaseType)
            where named != null
            from reference in To(FilesOf(type).Single(), named)
            select reference);

    /// <summary>
    /// A type gives one reference for each of its parts that belongs to the game, a member just
    /// one. What lies in other modules, or has no known file, gives none.
    /// </summary>
    IEnumerable<Reference> To(string file, MemberInfo member)
    {
        if (member is Type named)
        {
            foreach (var part in Parts(named))
                if (part.Module == game && LowestOf(part) is { } home) yield return new(file, home, part, part.Name);
        }
        else if (member.Module == game && member.DeclaringType is { } type)
        {
            type = Outermost(type);
            // The method's own file is the most exact answer, then the field's, then the lowest
            // folder of its type. A field can't be taken for a method here: the top byte of a
            // token tells the kinds apart.
            var home = methods.TryGetValue(member.MetadataToken, out var written) ? FolderOf(written)
                : member is FieldInfo field && FileOf(field, type) is { } place ? FolderOf(place)
                : LowestOf(type);
            if (home != null) yield return new(file, home, type, $"{type.Name}.{member.Name}");
        }
    }

    /// <summary>The symbols don't know where a field stands. Of a type in several files the sources tell it.</summary>
    string? FileOf(FieldInfo field, Type type) => fields.GetOrAdd(field, _ => FilesOf(type).FirstOrDefault(
        file => Regex.IsMatch(sources.GetOrAdd(file, SourceOf), $@"(?m)^    \w[^(\n=]*\b{field.Name}\b\s*(=[^>]|[;,])")));

    static string SourceOf(string file) => File.ReadAllText(Path.Combine(Here(), "../../src/Game", file));

    /// <summary>
    /// The compiler puts in the path of this source file, so the game's sources must still lie
    /// where they were at the time of the build.
    /// </summary>
    static string Here([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;

    /// <summary>
    /// Null if no file of the type is known.
    /// </summary>
    string? LowestOf(Type type) => FilesOf(type).Select(FolderOf).MinBy(floorOf);

    /// <summary>Lambdas and routines lie in types that the compiler made.</summary>
    HashSet<string> FilesOf(Type type) => types.GetOrAdd(Outermost(type), static _ => []);

    /// <summary>
    /// Climbs from lambdas and nested types to the type that is written in a file, and makes List
    /// of int and List of string the same type.
    /// </summary>
    static Type Outermost(Type type)
    {
        while (type.DeclaringType is { } outer) type = outer;
        return type.IsGenericType ? type.GetGenericTypeDefinition() : type;
    }

    /// <summary>
    /// Takes a type apart: a Dictionary of string and Hero[] gives Dictionary, string and Hero.
    /// Arrays and references are unwrapped; a type parameter names nothing.
    /// </summary>
    static IEnumerable<Type> Parts(Type type) =>
        type.HasElementType ? Parts(type.GetElementType()!)
        : type.IsGenericParameter ? []
        : [Outermost(type), .. type.GetGenericArguments().SelectMany(Parts)];

    static IEnumerable<MethodBase> Methods(Type type) => [.. type.GetMethods(Own), .. type.GetConstructors(Own)];

    IEnumerable<MemberInfo> Named(Type type, MethodBase method)
    {
        foreach (var parameter in method.GetParameters()) yield return parameter.ParameterType;
        if (method is MethodInfo { ReturnType: var result }) yield return result;
        // Abstract methods have no body and give no tokens.
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        // Tokens in generic code can only be resolved together with the type arguments of the type
        // and method around them.
        foreach (var token in Tokens(code))
            if (game.ResolveMember(token, type.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : []) is { } member)
                yield return member;
    }

    /// <summary>All that the code of an assembly calls; who calls only himself isn't called.</summary>
    public static IEnumerable<(Type Type, string Name)> Calls(Assembly assembly) =>
        from type in assembly.GetTypes()
        from method in Methods(type)
        from token in Tokens(method.GetMethodBody()?.GetILAsByteArray() ?? [])
        let member = type.Module.ResolveMember(token, type.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : [])
        where member is MethodBase && member != method
        let owner = member.DeclaringType!
        select (owner.IsGenericType ? owner.GetGenericTypeDefinition() : owner, member.Name);

    /// <summary>
    /// Steps from instruction to instruction. Each length must be right: after one wrong step,
    /// operands would be read as instructions.
    /// </summary>
    static IEnumerable<int> Tokens(byte[] code)
    {
        const byte second = 0xFE;
        for (var at = 0; at < code.Length;)
        {
            // 0xFE announces a second byte: FE 01 becomes the short 0xFE01, which is -511, the
            // same value that the table has as its key.
            var operation = code[at] == second ? (short)(code[at++] << 8 | code[at++]) : code[at++];
            var operand = Operands[operation];
            // Only operands that name a member or type are handed out. Strings and signatures are
            // tokens as well, but are skipped with the other four-byte operands.
            if (operand is InlineField or InlineMethod or InlineTok or InlineType) yield return BitConverter.ToInt32(code, at);
            // A switch has a count and then four bytes for each target: with 3 targets that makes
            // 16.
            at += operand switch
            {
                InlineNone => 0,
                ShortInlineBrTarget or ShortInlineI or ShortInlineVar => 1,
                InlineVar => 2,
                InlineI8 or InlineR => 8,
                InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }
}
