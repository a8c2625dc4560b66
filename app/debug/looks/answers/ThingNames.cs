using System.Text.RegularExpressions;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What somebody who reads about a thing needs to know it by.</summary>
internal static partial class ThingNames
{
    private const int MostLooks = 3;

    private static readonly (string Name, Color Color)[] s_colors =
        [.. new[] { "red", "orange", "yellow", "green", "blue", "purple", "pink", "brown", "white", "black", "grey" }.Select(static name => (name, Colors.Named(name)!.Value))];

    /// <summary>Names things that are there at once: those that nobody could tell apart are numbered from the left.</summary>
    public static Dictionary<Node, string> Of(IEnumerable<Node> things)
    {
        var names = new Dictionary<Node, string>();
        foreach (var same in things.Distinct().GroupBy(static thing => Of(thing)))
            foreach (var (i, thing) in same.OrderBy(static thing => thing.Position.X).Index())
                names[thing] = same.Count() > 1 ? $"{same.Key} no. {i + 1}" : same.Key;
        return names;
    }

    /// <summary>Its name, and how it looks where the name doesn't tell.</summary>
    public static string Of(Node thing)
    {
        var looks = thing.FindAll<Component>(Among.Active).Select(static part => part switch
        {
            ISkeletonView figure => figure.Skeleton.Data.Name,
            SpriteRenderer { Sprite.Picture: { } picture } => picture.Name,
            IText text => text.Text,
            _ => null,
        }).OfType<string>().Where(static look => look.Length > 0).Distinct().Take(MostLooks).ToArray();
        var isTold = looks.Length == 0 || looks.Any(thing.Name.Contains) || (thing.Name.Contains(' ') && !General().IsMatch(thing.Name));
        return Plain(isTold ? thing.Name : $"{thing.Name} ({string.Join(", ", looks)})");
    }

    /// <summary>Drawn pictures are named by their colours and measures, and many things by the class of their lecture.</summary>
    private static string Plain(string name) => Spaces().Replace(Measures().Replace(Code().Replace(name, static match => NameOf(Color.Parse(match.Value[..7]))), ""), " ").Trim();

    private static string NameOf(Color color) => s_colors.MinBy(one => Vector3.Distance(new(one.Color.R, one.Color.G, one.Color.B), new(color.R, color.G, color.B))).Name;

    [GeneratedRegex(@"^(piece|slot|place|answer|card|choice|item|target|button|node|part)\b", RegexOptions.IgnoreCase)]
    private static partial Regex General();

    [GeneratedRegex("#([0-9A-F]{8}|[0-9A-F]{6})")]
    private static partial Regex Code();

    [GeneratedRegex(@"\b[A-Z]{1,2}\d{3,4}_?(?=[A-Za-z])| ?\b\d+x\d+\b| ?\w* \{[^}]*\}")]
    private static partial Regex Measures();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
