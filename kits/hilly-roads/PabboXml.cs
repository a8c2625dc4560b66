using System.Xml;
using System.Xml.Linq;

namespace Tovana.Modules.Pabbo.Documents;

/// <summary>Keeps scenes as XML files in the app's data folder. A file may also lie there scrambled, so that no child reads in it what comes next.</summary>
public static partial class PabboXml
{
    private const byte Scrambler = 0x5C;

    /// <summary>A document says what it is itself: it can't bring in anything from elsewhere, nor grow while it is read.</summary>
    private static readonly XmlReaderSettings s_reading = new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };

    private static readonly XmlWriterSettings s_writing = new() { Indent = true, IndentChars = "    " };

    private static FileStore Files => Game.Current.Files;

    /// <summary>A kept document, scrambled or not; null when there is none, or when it is damaged, which the log tells.</summary>
    public static XDocument? Load(string file)
    {
        try
        {
            return Files.Read(file) is { } plain ? Load(plain) : Files.Read(EncodeXmlPath(file)) is { } scrambled ? Load(Encode(scrambled)) : null;
        }
        catch (XmlException error)
        {
            Game.Current.Log.Warning($"Error loading {file}: {error.Message}");
            return null;
        }
    }

    /// <summary>Reads a document; a damaged one is an <see cref="XmlException"/>.</summary>
    public static XDocument Load(byte[] xmldata)
    {
        using var reader = XmlReader.Create(new MemoryStream(xmldata), s_reading);
        return XDocument.Load(reader);
    }

    public static XDocument LoadXml(string xmldata)
    {
        using var reader = XmlReader.Create(new StringReader(xmldata), s_reading);
        return XDocument.Load(reader);
    }

    /// <summary>Keeps a document, in place of the one that was there.</summary>
    public static void Save(string file, XDocument document)
    {
        using var content = new MemoryStream();
        using (var writer = XmlWriter.Create(content, s_writing))
            document.Save(writer);
        Files.Write(file, content.ToArray());
    }

    /// <summary>The stages of a lecture in their order; none when the document is no lecture.</summary>
    public static IEnumerable<XElement> StagesOf(XDocument document) => document.Root is { Name.LocalName: "Lecture" } lecture ? lecture.Elements("Stage") : [];

    /// <summary>Scrambles a kept file.</summary>
    public static void Encode(string file)
    {
        if (Files.Read(file) is not { } plain)
            return;
        Files.Write(EncodeXmlPath(file), Encode(plain));
        Files.Delete(file);
    }

    /// <summary>Scrambles, and does the same backwards.</summary>
    public static byte[] Encode(byte[] bytes) => Array.ConvertAll(bytes, static one => (byte)(one ^ Scrambler));

    /// <summary>Where a file lies when it is scrambled.</summary>
    public static string EncodeXmlPath(string file) => Path.ChangeExtension(file, "data");
}
