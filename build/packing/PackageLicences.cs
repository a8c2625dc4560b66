using System.Xml.Linq;

namespace Tovana.Build.Packing;

/// <summary>What the makers of libraries want to be told with them, taken from their packages.</summary>
public static class PackageLicences
{
    private const string Line = "\n\n----\n\n";

    /// <summary>The notices of all packages out of which some of these files come. What several share stands there once, below all their names.</summary>
    public static string Of(IEnumerable<string> files) => string.Join(Line, files
        .Select(Path.GetDirectoryName).Distinct().Select(FolderOf).OfType<string>().Distinct()
        .Select(static folder => (Package: PackageOf(folder), Folder: folder))
        .SelectMany(static one => TextsOf(one.Package, one.Folder).Select(text => (one.Package, Text: text)))
        .GroupBy(static one => one.Text, static one => $"{Of(one.Package, "id")} {Of(one.Package, "version")}")
        .Select(static shared => $"{string.Join(", ", shared.Distinct().Order(StringComparer.OrdinalIgnoreCase))}\n\n{shared.Key}")
        .Order(StringComparer.OrdinalIgnoreCase)) + "\n";

    /// <summary>The package in which a folder lies, if any.</summary>
    private static string? FolderOf(string? place) => place is null || Directory.EnumerateFiles(place, "*.nuspec").Any() ? place : FolderOf(Path.GetDirectoryName(place));

    private static XElement PackageOf(string folder) =>
        XDocument.Load(Directory.EnumerateFiles(folder, "*.nuspec").Single()).Root!.Elements().Single(static part => part.Name.LocalName == "metadata");

    /// <summary>The files in which a package tells its licence and those of others in it, and what is known of it here.</summary>
    private static IEnumerable<string> TextsOf(XElement package, string folder)
    {
        string[] files = [.. Directory.EnumerateFiles(folder).Where(static file => IsNotice(Path.GetFileName(file))).Order(StringComparer.Ordinal)];
        foreach (var file in files)
            yield return File.ReadAllText(file).ReplaceLineEndings("\n").Trim();
        if (!Array.Exists(files, static file => Path.GetFileName(file).StartsWith("licen", StringComparison.OrdinalIgnoreCase)))
            yield return $"{Of(package, "copyright") ?? $"Copyright (c) {Of(package, "authors")}"}\n\n{Named(package)}";
        if (Known(Of(package, "id")!) is { } more)
            yield return more;
    }

    private static bool IsNotice(string file) =>
        new[] { "licen", "third-party", "thirdparty", "notice" }.Any(start => file.StartsWith(start, StringComparison.OrdinalIgnoreCase));

    /// <summary>Many packages only name their licence. One that nobody has put here stops the build, before a family gets the program without it.</summary>
    private static string Named(XElement package) => Of(package, "license") is { } name && Known(name) is { } text
        ? text
        : throw new InvalidOperationException($"{Of(package, "id")} comes without the text of its licence, \"{Of(package, "license")}\": put it into build/packing/licences.");

    private static string? Known(string name)
    {
        using var text = typeof(PackageLicences).Assembly.GetManifestResourceStream(name);
        if (text is null)
            return null;
        using var reader = new StreamReader(text);
        return reader.ReadToEnd().ReplaceLineEndings("\n").Trim();
    }

    private static string? Of(XElement package, string what) => package.Elements().FirstOrDefault(part => part.Name.LocalName == what)?.Value;
}
