/*
 * Does one of two packing jobs, chosen by the first argument and their number; anything else
 * prints the usage and returns 2.
 */
using Tovana.Build.Packing;

switch (args)
{
    case ["licences", var files, var file]:
        File.WriteAllText(file, PackageLicences.Of(File.ReadLines(files)));
        return 0;
    case ["zip", var folder, var within, var file]:
        FamilyZip.Write(folder, within, file);
        return 0;
    default:
        Console.Error.WriteLine("licences FILES FILE, or zip FOLDER WITHIN FILE");
        return 2;
}
