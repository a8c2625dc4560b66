namespace Tovana.Contents.Math.MN517;

/// <summary>Flying saucers gather, one after the other: thirteen to twenty.</summary>
public sealed class MN517Scene : LaunchScene
{
    protected override string Ships => "flying saucer";

    protected override (NumberedKeys Tasks, NumberedKeys Guides, NumberedKeys Flights) Keys => (MN517_SoundKey.Narration, MN517_SoundKey.Narration_Guide, MN517_SoundKey.Flight_Sound);

    protected override bool OneAtATime => true;

    protected override Color Cover => Color.Rgb(0x8FB6F0);

    protected override IReadOnlyList<Sky> Skies => field ??=
    [
        new(Backdrops.Sky, 13, "purple"),
        new(Backdrops.Mountainside, 14, "orange"),
        new(Backdrops.FloatingIslands, 16, "red"),
        new(Backdrops.NightSky, 18, "green"),
        new(Backdrops.Sea.At(Daytime.Night), 19, "yellow"),
        new(Backdrops.SnowField.At(Daytime.Night), 20, "pink"),
    ];
}
