namespace Tovana.Contents.Math.MN540;

/// <summary>Rockets fly to far planets, as fast as the button is pushed: eleven to twenty.</summary>
public sealed class MN540Scene : LaunchScene
{
    protected override string Ships => "rocket";

    protected override (NumberedKeys Tasks, NumberedKeys Guides, NumberedKeys Flights) Keys => (MN540_SoundKey.Narration, MN540_SoundKey.Narration_Guide, MN540_SoundKey.Flight_Sound);

    protected override bool OneAtATime => false;

    protected override Color Cover => Color.Rgb(0x5A4E92);

    protected override IReadOnlyList<Sky> Skies => field ??=
    [
        new(Backdrops.Space, 11, "red"),
        new(Backdrops.DinosaurLand, 12, "blue"),
        new(Backdrops.Beach.At(Daytime.Evening), 15, "green"),
        new(Backdrops.FairyLand, 16, "purple"),
        new(Backdrops.CropField.At(Daytime.Night), 19, "orange"),
        new(Backdrops.Space, 20, "yellow"),
    ];
}
