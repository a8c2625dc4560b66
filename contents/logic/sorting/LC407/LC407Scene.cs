using Tovana.Contents.Logic.LC602;

namespace Tovana.Contents.Logic.LC407;

/// <summary>The hungry cans again, at other places, with other things and with light colours.</summary>
public sealed class LC407Scene : LC602Scene
{
    private static readonly CanColour s_lightPurple = new(Colors.Purple.Lighter(0.55f), LC407_SoundKey.light_purple), s_lightBlue = new(Colors.Blue.Lighter(0.55f), LC407_SoundKey.light_blue);

    protected override IReadOnlyList<CanRound> Rounds =>
    [
        new(Backdrops.Beach, LC407_SoundKey.hungry_0, LC407_SoundKey.feed_0, LC407_SoundKey.full_0, [CanColour.Red, CanColour.Blue], "car", "balloon", "bucket", "thong sandal"),
        new(Backdrops.SnowField, LC407_SoundKey.hungry_1, LC407_SoundKey.feed_1, LC407_SoundKey.full_1, [CanColour.Orange, CanColour.Purple], "coat", "gloves", "gloves", "coat", "book"),
        new(Backdrops.Classroom, LC407_SoundKey.hungry_2, LC407_SoundKey.feed_2, LC407_SoundKey.full_2, [CanColour.Yellow, CanColour.Blue, CanColour.Red], "backpack", "book", "telephone", "book", "billed cap", "backpack"),
        new(Backdrops.FairyLand, LC407_SoundKey.hungry_3, LC407_SoundKey.feed_3, LC407_SoundKey.full_3, [CanColour.Orange, CanColour.Green, CanColour.Purple, CanColour.Red], "balloon", "dress", "balloon", "balloon", "dress", "balloon"),
        new(Backdrops.Meadow, LC407_SoundKey.hungry_4, LC407_SoundKey.feed_4, LC407_SoundKey.full_4, [CanColour.Purple.BesideItsShade, s_lightPurple, CanColour.Blue.BesideItsShade, s_lightBlue], "gloves", "gloves", "dress", "dress", "t-shirt", "t-shirt"),
    ];
}
