namespace Tovana.Contents.Exp.E1763;

/// <summary>All that is known about a whale shark.</summary>
/// <param name="Kind">What it looks like.</param>
/// <param name="Range">Its length in metres.</param>
public sealed record SerchData(eSeaType SeaType, string Name, string Kind, eSexType Sex, int Age, int Range, DateTime SerchTime)
{
    /// <summary>The look of a small one.</summary>
    public const string Baby = "young whale shark";

    /// <summary>Up to this age it has that look.</summary>
    public const int BabyAge = 10;

    /// <summary>The twelve of the report. Those that the child finds are among them, so that its charts are true. They grow all their life.</summary>
    public static IReadOnlyList<(eSexType Sex, int Age, int Range)> All { get; } =
    [
        (eSexType.Girl, 10, 8), (eSexType.Man, 20, 11), (eSexType.Man, 20, 11), (eSexType.Girl, 20, 11), (eSexType.Girl, 20, 11), (eSexType.Man, 30, 13),
        (eSexType.Girl, 30, 13), (eSexType.Man, 40, 15), (eSexType.Man, 50, 16), (eSexType.Girl, 50, 16), (eSexType.Girl, 50, 16), (eSexType.Girl, 60, 18),
    ];

    /// <summary>The keys of what is said of its name: ocean and number are only written.</summary>
    public IReadOnlyList<string> SpokenName => Name.Split(' ')[^3..^1];

    /// <summary>The key of the line that tells how old and how long it is.</summary>
    public string SizeLine => Age switch
    {
        10 => E1763_SoundKey.Ten,
        20 => E1763_SoundKey.Twenty,
        30 => E1763_SoundKey.Thirty,
        40 => E1763_SoundKey.Forty,
        50 => E1763_SoundKey.Fifty,
        _ => E1763_SoundKey.Sixty,
    };

    /// <summary>What is written on its card, with a picture for whoever can't read.</summary>
    public IReadOnlyList<(Picture Icon, string Text)> Lines =>
    [
        (Pictures.Get("globe-showing-asia-australia"), Write(SeaType)),
        (Pictures.Get("calendar"), Write(GlobalStringKeyDefine.E1763_10, $"{DateWords.Short(SerchTime)}, {SerchTime:HH:mm}")),
        (Pictures.Get(Sex is eSexType.Man ? "male-sign" : "female-sign"), Write(GlobalStringKeyDefine.E1763_5, Write(Sex is eSexType.Man ? GlobalStringKeyDefine.E1763_6 : GlobalStringKeyDefine.E1763_7))),
        (Pictures.Get("birthday-cake"), Write(GlobalStringKeyDefine.E1763_8, Age)),
        (Pictures.Get("straight-ruler"), Write(GlobalStringKeyDefine.E1763_9, Range)),
    ];

    /// <summary>The ocean's name.</summary>
    public static string Write(eSeaType sea) => Write(sea switch
    {
        eSeaType.Pacific => GlobalStringKeyDefine.E1763_1,
        eSeaType.Atlantic => GlobalStringKeyDefine.E1763_2,
        _ => GlobalStringKeyDefine.E1763_3,
    });

    private static string Write(string key, params object[] values) => Game.Current.Locales.Fill(key, values);
}
