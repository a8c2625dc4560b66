using System.Globalization;

namespace Tovana.Contents.Exp.E1763;

/// <summary>All that is known about a whale shark.</summary>
/// <param name="Kind">What it looks like.</param>
/// <param name="Range">Its length in metres.</param>
public sealed record SerchData(eSeaType SeaType, string Name, string Kind, eSexType Sex, int Age, int Range, DateTime SerchTime)
{
    /// <summary>They grow all their life; a male never gets longer than 16 metres.</summary>
    private static readonly (int Age, int Range)[] s_sizes = [(5, 8), (12, 9), (20, 11), (35, 14), (50, 16), (70, 20)];

    private const int LongestMale = 16;

    public static IEnumerable<int> Numbers => s_sizes.SelectMany(static size => new[] { size.Age, size.Range }).Distinct();

    /// <summary>What is written on its card, with a picture for whoever can't read.</summary>
    public IReadOnlyList<(Picture Icon, string Text)> Lines =>
    [
        (Pictures.Get("globe-showing-asia-australia"), Write(SeaType switch
        {
            eSeaType.Pacific => GlobalStringKeyDefine.E1763_1,
            eSeaType.Atlantic => GlobalStringKeyDefine.E1763_2,
            _ => GlobalStringKeyDefine.E1763_3,
        })),
        (Pictures.Get(Sex is eSexType.Man ? "male-sign" : "female-sign"), Write(GlobalStringKeyDefine.E1763_5, Write(Sex is eSexType.Man ? GlobalStringKeyDefine.E1763_6 : GlobalStringKeyDefine.E1763_7))),
        (Pictures.Get("birthday-cake"), Write(GlobalStringKeyDefine.E1763_8, Age)),
        (Pictures.Get("straight-ruler"), Write(GlobalStringKeyDefine.E1763_9, Range)),
        (Pictures.Get("calendar"), Write(GlobalStringKeyDefine.E1763_10, SerchTime.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture))),
    ];

    /// <summary>What a scan finds out.</summary>
    public static SerchData Scan(eSeaType sea, string name, string kind)
    {
        var sex = Game.Current.Random.Pick(Enum.GetValues<eSexType>());
        var (age, range) = Game.Current.Random.Pick(s_sizes);
        return new(sea, name, kind, sex, age, sex is eSexType.Man ? Math.Min(range, LongestMale) : range, Game.Current.Clock.Now);
    }

    private static string Write(string key, params object[] values) => Game.Current.Locales.Fill(key, values);
}
