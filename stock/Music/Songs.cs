namespace Tovana.Stock;

/// <summary>All pieces of music by their key.</summary>
internal static class Songs
{
    private static readonly Dictionary<string, Lazy<Song>> s_songs = new(StringComparer.OrdinalIgnoreCase)
    {
        ["BGM001"] = new(DaySongs.SunnyWalk),
        ["BGM002"] = new(PlaySongs.ToyMarch),
        ["BGM003"] = new(DaySongs.Home),
        ["BGM004"] = new(PlaySongs.Curious),
        ["BGM005"] = new(NightSongs.UnderWater),
        ["BGM006"] = new(NightSongs.Lullaby),
        ["BGM007"] = new(NightSongs.Space),
        ["BGM009"] = new(PlaySongs.LittleTrain),
        ["BGM010"] = new(DaySongs.MeadowWaltz),
        ["BGM011"] = new(DaySongs.Garden),
        ["BGM012"] = new(NightSongs.Snow),
        ["BGM013"] = new(DaySongs.Island),
        ["BGM017"] = new(PlaySongs.Workshop),
        ["BGM019"] = new(PlaySongs.Party),
        ["Birthday"] = new(PlaySongs.Birthday),
        ["BandGround"] = new(BandSongs.Ground),
        ["BandAccordion"] = new(BandSongs.Accordion),
        ["BandDrum"] = new(BandSongs.Drum),
        ["BandClarinet"] = new(BandSongs.Clarinet),
        ["BandCastanets"] = new(BandSongs.Castanets),
    };

    public static IReadOnlyCollection<string> Keys => s_songs.Keys;

    public static bool Has(string key) => s_songs.ContainsKey(key);

    /// <summary>The piece of this key; an unknown one gets the walk in the sun.</summary>
    public static Song Find(string key) => (s_songs.GetValueOrDefault(key) ?? s_songs["BGM001"]).Value;
}
