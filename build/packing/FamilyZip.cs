using System.Buffers.Binary;
using System.IO.Compression;

namespace Tovana.Build.Packing;

/// <summary>
/// Packs a folder so that its programs start wherever it is unpacked. Which file is a program, a zip tells only when it was made on a system that
/// knows such rights; so each one says that it was.
/// </summary>
public static class FamilyZip
{
    private const int PlainFile = 0x8000;
    private const UnixFileMode Document = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead;
    private const UnixFileMode Program = Document | UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute;

    /// <summary>How a zip's list of contents is laid out: the length of its end, and where that tells where the list begins and how long it is.</summary>
    private const int EndLength = 22, CountAt = 10, StartAt = 16;

    /// <summary>The length of an entry without its texts, and where it tells who has made it and how long these are.</summary>
    private const int EntryLength = 46, MakerAt = 5, NameAt = 28, ExtraAt = 30, CommentAt = 32;
    private const byte Unix = 3;

    /// <summary>Packs all files of a folder; what is unpacked lies within one of this name, if there is any.</summary>
    public static void Write(string folder, string within, string file)
    {
        File.Delete(file);
        using (var zip = ZipFile.Open(file, ZipArchiveMode.Create))
            foreach (var one in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                // Thousands of voices are as small as they get.
                var packing = Path.GetExtension(one) == ".ogg" ? CompressionLevel.NoCompression : CompressionLevel.Optimal;
                var entry = zip.CreateEntryFromFile(one, Path.Combine(within, Path.GetRelativePath(folder, one)).Replace('\\', '/'), packing);
                entry.ExternalAttributes = (PlainFile | (int)(IsProgram(one) ? Program : Document)) << 16;
            }
        SignAsUnix(file);
    }

    /// <summary>Programs and libraries of Linux and macOS begin with these bytes.</summary>
    private static bool IsProgram(string file)
    {
        Span<byte> start = stackalloc byte[4];
        using var stream = File.OpenRead(file);
        return stream.ReadAtLeast(start, start.Length, throwOnEndOfStream: false) == start.Length
            && BinaryPrimitives.ReadUInt32BigEndian(start) is 0x7F454C46 or 0xCFFAEDFE or 0xCAFEBABE;
    }

    internal static void SignAsUnix(string file)
    {
        using var zip = File.Open(file, FileMode.Open);
        Span<byte> end = stackalloc byte[EndLength], entry = stackalloc byte[EntryLength];
        zip.Seek(-EndLength, SeekOrigin.End);
        zip.ReadExactly(end);
        long place = BinaryPrimitives.ReadUInt32LittleEndian(end[StartAt..]);
        for (var left = BinaryPrimitives.ReadUInt16LittleEndian(end[CountAt..]); left > 0; left--)
        {
            zip.Position = place;
            zip.ReadExactly(entry);
            zip.Position = place + MakerAt;
            zip.WriteByte(Unix);
            foreach (var text in new[] { NameAt, ExtraAt, CommentAt })
                place += BinaryPrimitives.ReadUInt16LittleEndian(entry[text..]);
            place += EntryLength;
        }
    }
}
