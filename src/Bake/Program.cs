/*
 * Runs Icon if the first argument is an existing file, else Baker; exits with 1 for faulty art, 2
 * for wrong arguments.
 */
using Bake;

if (args is not [var art, var output])
{
    Console.Error.WriteLine("""
        usage: Bake ART-FOLDER OUTPUT-FILE
               Bake DRAWING.svg ICON.ico|ICON.icns
        """);
    return 2;
}
try
{
    if (File.Exists(art)) Icon.Write(art, output);
    else Baker.Run(art, output);
    return 0;
}
catch (BadArtException fault)
{
    Console.WriteLine(fault.Message);
    return 1;
}
