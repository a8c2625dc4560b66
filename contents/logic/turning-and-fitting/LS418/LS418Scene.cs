using static Tovana.Contents.Logic.Railways.RailKind;

namespace Tovana.Contents.Logic.LS418;

/// <summary>A track winds up to the clouds, and down again to a fair.</summary>
public sealed class LS418Scene : JourneyScene
{
    protected override (string Engine, SkeletonData Driver, SkeletonData[] Riders) Train => ("green", Cast.Vezez, [Cast.Dozo, Cast.Zerodavi]);

    protected override IReadOnlyList<Stop> Stops => field ??=
    [
        new(Backdrops.Orchard.In(Season.Autumn), new(0, 0), Up, [Level, Down], LS418_SoundKey.hi_0, LS418_SoundKey.narr_0, LS418_SoundKey.smile_0) { After = [Up, Up, Up, Level, Level] },
        new(Backdrops.Sky, new(0, 1), Dip, [Down, Up], LS418_SoundKey.hi_1, LS418_SoundKey.narr_1, LS418_SoundKey.smile_1) { Before = [Up, Up, Up, Level, Level, Level], After = [Level, Level, Level], IsOnClouds = true },
        new(Backdrops.FloatingIslands, new(1, 1), Down, [Hill, Up], LS418_SoundKey.hi_2, LS418_SoundKey.narr_2, LS418_SoundKey.smile_2)
        {
            Before = [Level, Level, Up, Level, Level, Level],
            After = [Down, Down, Down, Level, Level],
            Height = 140,
        },
        new(Backdrops.AmusementPark.At(Daytime.Evening), new(1, 0), Up, [Dip, Down, Level], LS418_SoundKey.hi_3, LS418_SoundKey.narr_3, LS418_SoundKey.smile_3)
        {
            Before = [Down, Down, Down, Level, Level, Level],
            Arrival = LS418_SoundKey.arrival,
        },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.Group<JourneyStageGroup>();
        Travel<LS418_Stage>(scene, Colors.Blue, Color.Rgb(0x8FBFA8), tilt: -45);
    }
}
