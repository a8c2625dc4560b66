using System.Globalization;

namespace Tovana.Build.SoundKeys;

/// <summary>
/// Keys that differ only in the number at their end are a list as well, in the order of their numbers: <c>Clear_1</c> to <c>Clear_5</c> are <c>Clear[0]</c> to <c>Clear[4]</c>.
/// Where there is a key <c>Clear</c>, too, the list is called <c>Clears</c>.
/// </summary>
internal static class KeyLists
{
    private const string Type = "global::Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound.NumberedKeys";

    /// <summary>A property for each list.</summary>
    public static IEnumerable<string> Write(IReadOnlyCollection<string> keys) =>
        from key in keys
        let stem = key.TrimEnd([.. "0123456789"])
        let digits = key.Substring(stem.Length)
        where digits.Length is > 0 and < 10
        let number = int.Parse(digits, CultureInfo.InvariantCulture)
        orderby number
        group $"({number}, {SoundKeyGenerator.Identifier(key)})" by stem.TrimEnd('_') into list
        where list.Key.Length > 0 && list.Count() > 1
        select $"    public static {Type} {SoundKeyGenerator.Identifier(keys.Contains(list.Key) ? $"{list.Key}s" : list.Key)} {{ get; }} = new({string.Join(", ", list)});";
}
