using Tovana.Contents.Logic.LC602;

namespace Tovana.Contents.Logic.LC407;

/// <summary>The hungry bins again, at other places, with other things and with light colours.</summary>
public sealed class LC407Scene : LC602Scene
{
    private static readonly BinColour s_lightPurple = new(Colors.Purple.Lighter(0.55f), LC407_SoundKey.light_purple), s_lightBlue = new(Colors.Blue.Lighter(0.55f), LC407_SoundKey.light_blue);

    protected override IReadOnlyList<BinRound> Rounds =>
    [
        new(Backdrops.Beach, LC407_SoundKey.hungry_0, LC407_SoundKey.feed_0, LC407_SoundKey.full_0, [BinColour.Red, BinColour.Blue], "car", "balloon", "bucket", "thong sandal"),
        new(Backdrops.SnowField, LC407_SoundKey.hungry_1, LC407_SoundKey.feed_1, LC407_SoundKey.full_1, [BinColour.Orange, BinColour.Purple], "coat", "gloves", "gloves", "coat", "book"),
        new(Backdrops.Classroom, LC407_SoundKey.hungry_2, LC407_SoundKey.feed_2, LC407_SoundKey.full_2, [BinColour.Yellow, BinColour.Blue, BinColour.Red], "backpack", "book", "telephone", "book", "billed cap", "backpack"),
        new(Backdrops.FairyLand, LC407_SoundKey.hungry_3, LC407_SoundKey.feed_3, LC407_SoundKey.full_3, [BinColour.Orange, BinColour.Green, BinColour.Purple, BinColour.Red], "balloon", "dress", "balloon", "balloon", "dress", "balloon"),
        new(Backdrops.Meadow, LC407_SoundKey.hungry_4, LC407_SoundKey.feed_4, LC407_SoundKey.full_4, [BinColour.Purple with { Shade = s_lightPurple }, s_lightPurple, BinColour.Blue with { Shade = s_lightBlue }, s_lightBlue], "gloves", "gloves", "dress", "dress", "t-shirt", "t-shirt"),
    ];

    protected override string Nearly => LC407_SoundKey.too_light;
}
