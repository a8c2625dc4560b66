using static Tovana.Contents.Logic.Railways.RailKind;

namespace Tovana.Contents.Logic.LS404;

/// <summary>Six trains in six places, each before another gap.</summary>
public sealed class LS404Scene : Lecture
{
    private const int Gap = 6;
    private const float Left = -1650, Foot = -230, Feet = -515, BenchTop = 46, RailSize = 0.85f, Between = 62, Overlap = 190;

    private static readonly Color s_bench = Color.Rgb(0xC98F5A);

    /// <summary>All rails up to the gap lie level; the first of the others is missing. The track begins as high as is said.</summary>
    private static readonly (Backdrop Where, string Engine, string Driver, string[] Riders, float Height, RailKind Missing, RailKind[] Wrong, string Hi, string Question, string Smile)[] s_rounds =
    [
        (Backdrops.Meadow.In(Season.Spring), "red", "cow", ["pig", "rabbit"], 40, Level, [Up],
            LS404_SoundKey.heroHello_0, LS404_SoundKey.Nar_0, LS404_SoundKey.smile_0),
        (Backdrops.Beach, "blue", "frog", ["girl", "boy"], 0, Up, [Level, Down],
            LS404_SoundKey.hello_1, LS404_SoundKey.Nar_1, LS404_SoundKey.smile_1),
        (Backdrops.SnowField, "green", "snowman", ["polar bear", "wolf"], 110, Down, [Up, Level],
            LS404_SoundKey.hello_2, LS404_SoundKey.Nar_2, LS404_SoundKey.smile_2),
        (Backdrops.DinosaurLand, "orange", "lion", ["monkey", "tiger"], 30, Hill, [Down, Up],
            LS404_SoundKey.hello_3, LS404_SoundKey.Nar_3, LS404_SoundKey.smile_3),
        (Backdrops.Mountainside.At(Daytime.Night), "purple", "bear", ["child", "mother"], 60, Dip, [Up, Down],
            LS404_SoundKey.hello_4, LS404_SoundKey.Nar_4, LS404_SoundKey.smile_4),
        (Backdrops.AmusementPark.At(Daytime.Evening), "pink", "robot", ["alien", "princess"], 0, Up, [Dip, Down],
            LS404_SoundKey.hello_5, LS404_SoundKey.Nar_5, LS404_SoundKey.smile_5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LS404_Stage>(stage =>
            {
                var girder = Colors.Eight[i % Colors.Eight.Count];
                round.Where.AddTo(stage.Node);
                stage.railway = RailWay.Add(stage.Node, new(Left, round.Height), Foot, girder, Gap, [.. Enumerable.Repeat(Level, Gap), round.Missing, .. Enumerable.Repeat(Level, 5)]);
                stage.train = RailTrain.Add(stage.railway.Node, stage.railway.Track, round.Engine, Guests.Get(round.Driver), [.. round.Riders.Select(Guests.Get)]);
                stage.hero = stage.Node.Figure(Cast.Vezez, new(-615, Feet), 0.85f, order: 60);
                // Turned to the others, so that his tail keeps off the rails.
                stage.friend = stage.Node.Figure(Cast.Dozo, new(625, Feet), 0.85f, order: 60, looksLeft: true);
                stage.bench = new("bench", stage.Node);
                var top = Bench.Add(stage.bench, new(0, Feet), new(1010, BenchTop), s_bench, order: 45);
                stage.size = RailSize;
                stage.showHandGuideAtAppear = i == 0;
                stage.Offer(girder, [.. Arrange.Row(round.Wrong.Length + 1, (Rails.Length * RailSize) + Between).Select(spot => spot + top)], stands: true, round.Wrong);
                if (round.Missing == Hill)
                    AddGiraffe(stage, round.Height);
                // A rail is judged as soon as it lies over the gap at all.
                stage.railway.Gap.Area(new(Rails.Length + Overlap, Rails.Rise + 180));
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
            });
    }

    /// <summary>She stands in the gap, so high that only a hill leads over her head.</summary>
    private static void AddGiraffe(LS404_Stage stage, float height)
    {
        const float Feet = Foot - 20, Over = 16;
        var giraffe = Animals.Get("giraffe");
        stage.Node.Figure(giraffe, new(stage.railway.Gap.Position.X - 40, Feet), height: height + Over - Feet, order: 9);
    }
}
