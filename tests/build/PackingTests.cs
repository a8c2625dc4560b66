using System.IO.Compression;
using System.Text;
using Tovana.Build.Packing;

namespace Tovana.Build.Tests;

/// <summary>What is added to the published program for families.</summary>
public sealed class PackingTests : IDisposable
{
    private const int MakerAt = 5;
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();

    public void Dispose() => _folder.Delete(recursive: true);

    /// <summary>A zip that was made on Windows says so, and then nobody believes what it tells of programs.</summary>
    [Fact]
    public void WhatIsUnpackedStartsWhereverItWasPacked()
    {
        Write("app/Tovana", "\u007FELF...");
        Write("app/stock/licences.txt", "Thanks!");
        Write("app/empty", "");
        var file = Path.Combine(_folder.FullName, "app.zip");

        FamilyZip.Write(Path.Combine(_folder.FullName, "app"), "Tovana", file);
        using (var zip = ZipFile.OpenRead(file))
            Assert.Equal(
                [("Tovana/Tovana", "100755"), ("Tovana/empty", "100644"), ("Tovana/stock/licences.txt", "100644")],
                zip.Entries.Select(static entry => (entry.FullName, Convert.ToString(entry.ExternalAttributes >>> 16, 8))));

        var bytes = File.ReadAllBytes(file);
        int[] entries = [.. Enumerable.Range(0, bytes.Length - 4).Where(i => bytes.AsSpan(i, 4).SequenceEqual("PK\x01\x02"u8))];
        foreach (var entry in entries)
            bytes[entry + MakerAt] = 0;
        File.WriteAllBytes(file, bytes);
        FamilyZip.SignAsUnix(file);
        bytes = File.ReadAllBytes(file);
        Assert.Equal([3, 3, 3], entries.Select(entry => bytes[entry + MakerAt]));
    }

    [Fact]
    public void EachLibraryTellsItsLicence()
    {
        string[] files =
        [
            Package("Drawing", "<license type=\"expression\">MIT</license>", ("LICENSE.txt", "Draw!"), ("THIRD-PARTY-NOTICES.txt", "Letters by Ann")),
            Package("Drawing.Linux", "", ("License.txt", "Draw!")),
            Package("Sound", "<license type=\"expression\">MIT</license><copyright>(c) Bo</copyright>"),
        ];
        var licences = PackageLicences.Of(files);
        Assert.Contains("Drawing 1.0, Drawing.Linux 1.0\n\nDraw!", licences, StringComparison.Ordinal);
        Assert.Contains("Drawing 1.0\n\nLetters by Ann", licences, StringComparison.Ordinal);
        Assert.Contains("Sound 1.0\n\n(c) Bo\n\nPermission is hereby granted", licences, StringComparison.Ordinal);

        var error = Assert.Throws<InvalidOperationException>(() => PackageLicences.Of([Package("Toys", "<license type=\"expression\">Toy-1.0</license>")]));
        Assert.Contains("Toys comes without the text of its licence, \"Toy-1.0\"", error.Message, StringComparison.Ordinal);
    }

    /// <summary>Gives a library of the package.</summary>
    private string Package(string name, string licence, params (string File, string Text)[] notices)
    {
        Write($"{name}/{name}.nuspec", $"<package xmlns=\"any\"><metadata><id>{name}</id><version>1.0</version><authors>Somebody</authors>{licence}</metadata></package>");
        foreach (var (file, text) in notices)
            Write($"{name}/{file}", text);
        return Write($"{name}/lib/{name}.dll", "");
    }

    private string Write(string file, string text)
    {
        var path = Path.Combine(_folder.FullName, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, Encoding.Latin1.GetBytes(text));
        return path;
    }
}
