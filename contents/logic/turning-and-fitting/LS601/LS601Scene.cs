using static Tovana.Contents.Logic.Railways.RailKind;

namespace Tovana.Contents.Logic.LS601;

/// <summary>From the station over the mountains to the sea, with three gaps on the way.</summary>
public sealed class LS601Scene : JourneyScene
{
    private const string Film = "LS601_intro";

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = SeaFilm.Tell };

    protected override (string Engine, SkeletonData Driver, SkeletonData[] Riders) Train => ("red", Cast.Bimo, [Cast.Vezo, Cast.Vovev]);

    protected override IReadOnlyList<Stop> Stops => field ??=
    [
        new(Backdrops.Pasture, new(0, 0), Up, [Down, Level], LS601_SoundKey.hi_0, LS601_SoundKey.narr_0, LS601_SoundKey.smile_0),
        new(Backdrops.SnowField, new(1, 0), Down, [Hill, Up], LS601_SoundKey.hi_1, LS601_SoundKey.narr_1, LS601_SoundKey.smile_1) { Height = 140 },
        new(Backdrops.Beach, new(2, 0), Up, [Level, Down, Dip], LS601_SoundKey.hi_2, LS601_SoundKey.narr_2, LS601_SoundKey.smile_2) { Arrival = LS601_SoundKey.arrival, LiesOtherWay = true },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.Group<JourneyStageGroup>();
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        Travel<LS601_Stage>(scene, Colors.Red, Color.Rgb(0xD9A066), tilt: 45);
    }
}
