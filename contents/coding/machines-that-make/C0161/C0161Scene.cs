namespace Tovana.Contents.Coding.C0161;

/// <summary>A house full of dinosaurs. Bimo wants to know how many there are of some kinds, and each one found goes into a chart.</summary>
public sealed class C0161Scene : ChartScene
{
    private const float ChartX = 494, ChartY = 70, Feet = -528, FriendSize = 0.62f, Cell = 72;

    private static readonly Dinosaur
        s_longNeck = new("dinosaur", Colors.Green, C0161_SoundKey.C0161NarGuideBrachioPick, C0161_SoundKey.C0161BrachioPickedAni, "dance", C0161_SoundKey.Humming),
        s_plated = new("plated dinosaur", Colors.Orange, C0161_SoundKey.C0161NarGuideStegoPick, C0161_SoundKey.C0161StegoPickedAni, "clear", C0161_SoundKey.Grunting),
        s_crested = new("crested dinosaur", Colors.Blue, C0161_SoundKey.C0161NarGuideParaPick, C0161_SoundKey.C0161ParaPickedAni, "greeting"),
        s_domed = new("dome-headed dinosaur", Colors.Purple, C0161_SoundKey.C0161NarGuidePachyPick, C0161_SoundKey.C0161PachyPickedAni, "eat"),
        s_quick = new("quick dinosaur", Colors.Yellow, C0161_SoundKey.C0161NarGuideLesoPick, C0161_SoundKey.C0161LesoPickedAni, "run"),
        s_flying = new("flying dinosaur", Colors.Pink, "", C0161_SoundKey.C0161PteraPickedAni, "fly");

    private static readonly Round[] s_rounds =
    [
        new(Daytime.Day, Color.Rgb(0xFFD9A0), [(s_plated, 3)], (s_flying, 3),
            new(C0161_SoundKey.Task1, C0161_SoundKey.Wrong1, C0161_SoundKey.NarStage1Analysis, C0161_SoundKey.Praise1)),
        new(Daytime.Day, Color.Rgb(0xBFE3D0), [(s_longNeck, 2), (s_crested, 4)], (s_quick, 2),
            new(C0161_SoundKey.Task2, C0161_SoundKey.Wrong2, C0161_SoundKey.NarStage2Analysis, C0161_SoundKey.Praise2)),
        new(Daytime.Evening, Color.Rgb(0xF6C6C0), [(s_domed, 3), (s_quick, 5)], (s_plated, 2),
            new(C0161_SoundKey.Task3, C0161_SoundKey.Wrong3, C0161_SoundKey.NarStage3Analysis, C0161_SoundKey.Praise3)),
        new(Daytime.Night, Color.Rgb(0xC9C3EC), [(s_longNeck, 1), (s_crested, 3), (s_plated, 5)], (s_flying, 2),
            new(C0161_SoundKey.Task4, C0161_SoundKey.Wrong4, C0161_SoundKey.NarStage4Analysis, C0161_SoundKey.Praise4)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Green);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0161Stage>(stage =>
            {
                Backdrops.DinosaurLand.At(round.Daytime).AddTo(stage.Node);
                DinosaurHouse.AddTo(stage.Node, round.Walls);
                var crowd = new Crowd(stage.Node, DinosaurHouse.Rooms, DinosaurHouse.Room);
                stage.Chart(new(ChartX, ChartY), new(Cell: Cell, HasPictures: i < 2),
                    [.. round.Wanted.Select(one => new Kind(one.Kind.Icon, one.Kind.Color, one.Kind.Add(crowd, one.Count), one.Kind.Name))]);
                stage.chart.Node.Get<SpriteRenderer>()!.OnPosts();
                stage.others = round.Others.Kind.Add(crowd, round.Others.Count);
                stage.guides = [VisualGuideObject.Add<VisualGuideObject>(stage.Node, Cast.Bimo, new(-590, Feet), FriendSize, bubbleAt: new(170, 150))];
                stage.guides[0].besideChart = new(190, Feet);
                stage.namesAll = true;
                stage.intro = i == 0 ? C0161_SoundKey.NarLectureIntroduce : "";
                (stage.task, stage.wrong, stage.analysis, stage.praise) = round.Lines;
            });
    }

    /// <param name="Name">The key of what Bimo calls it.</param>
    /// <param name="Murmur">The key of what is heard of it while it waits.</param>
    private sealed record Dinosaur(string Animal, Color Color, string Name, string Cry, string Trick, string Murmur = "")
    {
        public Picture Icon => Animals.Get(Animal).Icon();

        public VisualTargetObject[] Add(Crowd crowd, int count)
        {
            var all = crowd.Add<VisualTargetObject>(Animal, count, Trick, Cry);
            foreach (var one in all)
                one.soundWaiting = Murmur;
            return all;
        }
    }

    private sealed record Lines(string Task, string Wrong, string Analysis, string Praise);

    private sealed record Round(Daytime Daytime, Color Walls, (Dinosaur Kind, int Count)[] Wanted, (Dinosaur Kind, int Count) Others, Lines Lines);
}
