namespace Tovana.Contents.Exp.E1963;

/// <summary>Stones from space hit the base on the moon. The child builds a rover, lets it dig for moon dust, and prints a wall out of that.</summary>
[SoundsOf(typeof(CodingScene)), SoundsOf(typeof(PartStage))]
public sealed class E1963Scene : MissionScene
{
    private const float Ground = -340, RoverX = -60, RoverSize = 1.25f;
    private const int Rover = 20, People = 15;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        BaseStory.IsHitByStones, BaseStory.RoverSetsOut, BaseStory.PrintsStones, BaseStory.IsSafe, BaseStory.ShowsThePhoto,
        AfterWork.Select1, AfterWork.Select2, AfterWork.Select3, BaseStory.DoduComes, BaseStory.WaitsForAHighFive, BaseStory.SaysGoodbye,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x4B3A8C), steps: 14, coding: [4, 5, 6, 7, 9, 10, 11, 12]);
        scene.Stage<FilmStage>(static stage => Tell(stage, BaseStory.IsHitByStones));
        scene.Stage<E1963Game1>(BuildRover);
        scene.Stage<FilmStage>(static stage => Tell(stage, BaseStory.RoverSetsOut, isMarked: true));
        foreach (var (i, map) in DigMap.All.Index())
            scene.Stage<E1963Game2>(stage =>
            {
                // All of them are one part of the record.
                stage.records = i == DigMap.All.Count - 1 ? 1 : 0;
                map.Lay(stage, i);
            });
        scene.Stage<FilmStage>(static stage => Tell(stage, BaseStory.PrintsStones, E1963_SoundKey.BGM011, isMarked: true));
        foreach (var (i, level) in WallLevel.All.Index())
            scene.Stage<E1963Game3>(stage =>
            {
                stage.records = i == WallLevel.All.Count - 1 ? 1 : 0;
                level.Lay(stage, isFirst: i == 0);
            });
        scene.Stage<FilmStage>(static stage => Tell(stage, BaseStory.IsSafe, E1963_SoundKey.BGM002, isMarked: true));
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            Backdrops.Moon.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Dodu, E1963_SoundKey.TakePhoto, E1963_SoundKey.TakeAnother, E1963_SoundKey.PhotoTaken, GlobalStringKeyDefine.E1963PhotoText);
        });
        scene.Stage<E1963Stage9>(static stage =>
        {
            stage.records = 5;
            Backdrops.Moon.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-300, 70), (Color.Rgb(0xF2CF9B), new(330, -40)), Particles.Stars, staysRight: true);
        });
    }

    private static void Tell(FilmStage stage, Func<Storyboard> film, string music = "", bool isMarked = false)
    {
        Backdrops.Moon.AddTo(stage.Node);
        (stage.films, stage.music) = ([film], music);
        if (isMarked)
            stage.Node.Add<NextMark>();
    }

    private static void BuildRover(E1963Game1 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.Moon.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(OpenVehicles.Rover().Front, new(RoverX, Ground), RoverSize, Rover);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(-560, Ground - 20), 1.2f, People);
        SpaceSuit.PutHelmetOn(stage.dodu.Skeleton);
        var bench = Bench.Add(stage.Node, new(500, Ground - 60), new(320, 120), Colors.Steel);
        foreach (var (part, question, praise) in new[]
        {
            ("wheel2", E1963_SoundKey.Pong2, E1963_SoundKey.FrontWheel), ("wheel1", E1963_SoundKey.BackWheel, E1963_SoundKey.ItStands), ("shovel", E1963_SoundKey.Pong3, E1963_SoundKey.ItCanDig),
            ("solar panel", E1963_SoundKey.Pong4, E1963_SoundKey.ItHasPower), ("antenna", E1963_SoundKey.Pong5, E1963_SoundKey.ItCanHear),
        })
        {
            var place = PartPlace.Of(stage.hero, part, Rover + 2);
            stage.Offer(new(place, question, praise), bench, 0, (place.Part, null));
            place.isOnlyHere = true;
        }
        (stage.hi, stage.smile) = (E1963_SoundKey.Pong1, E1963_SoundKey.Pong6);
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }
}
