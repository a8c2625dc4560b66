using System.Collections.Concurrent;
using System.Text;

namespace Tovana.Stock;

/// <summary>
/// The stock of pictures, found by name: <c>Pictures.RedApple</c>, or by text where a lecture's data names them: "car", "lamp".
/// Each is 200 units large. A picture never changes, so all games share it.
/// </summary>
public static partial class Pictures
{
    public const float Size = 200;
    private const int Side = 32;

    private static readonly Lazy<PicturePack> s_pack = new(() => new PicturePack(Installed.Folder));
    private static readonly Lazy<PictureTags> s_tags = new(() => new PictureTags());
    private static readonly Lazy<Dictionary<string, string>> s_otherNames = new(ReadOtherNames);
    private static readonly ConcurrentDictionary<string, Picture> s_pictures = new();

    /// <summary>The names of all pictures, in alphabetical order.</summary>
    public static IEnumerable<string> Names => s_pack.Value.Names;

    /// <summary>The picture of this name: "red apple", "red-apple" and "RedApple" are the same.</summary>
    public static Picture Get(string name) => s_pictures.GetOrAdd(Normalize(name), static name =>
        !s_pack.Value.Has(name) && Things.Named.TryGetValue(name, out var thing) ? Framed(name, thing()) : Read(name, Drawing(name)));

    /// <summary>Any pictures of a kind, all different: <c>Pick("fruit", 3)</c>, <c>Pick("red fruit", 2)</c>.</summary>
    public static Picture[] Pick(string tags, int count)
    {
        var names = s_tags.Value.Find(tags);
        return names.Count >= count
            ? [.. Game.Current.Random.Shuffle(names).Take(count).Select(Get)]
            : throw new ArgumentException($"Only {names.Count} pictures are tagged \"{tags}\", not {count}.", nameof(count));
    }

    /// <summary>All pictures of a kind.</summary>
    public static IEnumerable<Picture> Tagged(string tags) => s_tags.Value.Find(tags).Select(Get);

    /// <summary>The kinds, sizes and colours by which pictures can be picked.</summary>
    public static IEnumerable<string> Tags => s_tags.Value.All;

    /// <summary>What people call some of them besides.</summary>
    internal static IEnumerable<string> OtherNames => s_otherNames.Value.Keys;

    public static bool Has(string name) => IsDrawing(name) || Things.Named.ContainsKey(Normalize(name));

    /// <summary>The names most like this one.</summary>
    public static IEnumerable<string> Nearest(string name, int count = 5)
    {
        var wanted = Normalize(name);
        return Names.Concat(OtherNames).Concat(Things.Named.Keys).OrderBy(other => other.Contains(wanted, StringComparison.Ordinal) || wanted.Contains(other, StringComparison.Ordinal) ? 0 : Distance(wanted, other))
            .ThenBy(static other => other.Length).Take(count);
    }

    internal static Picture Painted(string picture, string name, Color color) => Read(name, Repaint.Apply(Drawing(picture), color));

    /// <summary>The drawing's text, for those who take it apart.</summary>
    internal static string Drawing(string name)
    {
        var drawing = s_pack.Value.Read(InPack(name)) ?? throw new KeyNotFoundException($"There is no picture \"{name}\". Near it are: {string.Join(", ", Nearest(name))}.");
        return Corrections.Apply(InPack(name), drawing, Side);
    }

    /// <summary>Whether the package has it, so that its colours can be changed one by one.</summary>
    internal static bool IsDrawing(string name) => s_pack.Value.Has(InPack(name));

    private static string InPack(string name) => Normalize(name) is var plain && !s_pack.Value.Has(plain) && s_otherNames.Value.TryGetValue(plain, out var other) ? other : plain;

    private static Dictionary<string, string> ReadOtherNames()
    {
        using var list = new StreamReader(typeof(Pictures).Assembly.GetManifestResourceStream("Pictures.names")!);
        return list.ReadToEnd().Split('\n').Select(static line => line.Split(": ")).Where(static parts => parts.Length == 2).ToDictionary(static parts => parts[0], static parts => parts[1]);
    }

    /// <summary>A drawn thing, as large as all pictures.</summary>
    private static Picture Framed(string name, Picture thing) => Picture.Draw(name, Size, Size, p =>
        p.Draw(thing, Rect.Around(Vector2.Zero, thing.Size * (Size / MathF.Max(thing.Size.X, thing.Size.Y)))));

    private static Picture Read(string name, string drawing) =>
        Picture.FromSvg(name, $"""<svg xmlns="http://www.w3.org/2000/svg" width="{Side}" height="{Side}" viewBox="0 0 {Side} {Side}">{drawing}</svg>""", Size);

    internal static string Normalize(string name)
    {
        var text = new StringBuilder();
        foreach (var letter in name)
        {
            if (letter is ' ' or '_')
                text.Append('-');
            else if (char.IsUpper(letter) && text.Length > 0 && text[^1] != '-')
                text.Append('-').Append(char.ToLowerInvariant(letter));
            else
                text.Append(char.ToLowerInvariant(letter));
        }
        return text.ToString();
    }

    /// <summary>How many letters must change to make one name the other.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
                (diagonal, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, diagonal + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
