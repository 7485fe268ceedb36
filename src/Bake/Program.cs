using Bake;

if (args is not [var art, var output])
{
    Console.Error.WriteLine("usage: Bake ART-FOLDER OUTPUT-FILE");
    return 2;
}
try
{
    Baker.Run(art, output);
    return 0;
}
catch (BadArtException fault)
{
    Console.WriteLine(fault.Message);
    return 1;
}
