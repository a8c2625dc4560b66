using Tovana.Contents.Math.MN655.Scripts;

namespace Tovana.Contents.Math.MN655;

/// <summary>Four long roads, with signs in steps of ten, fifty and a hundred.</summary>
public sealed class MN655Scene : Lecture
{
    private const int Gaps = 10;
    private const float Apart = 330, FirstX = -560, GroundY = -130, SignHeight = 250, CardsY = -400, CardsApart = 270;

    private static readonly (Backdrop Where, int First, int Step, int[] Cards, SkeletonData[] Walkers, Color Road, string Surprise, string Line)[] s_roads =
    [
        (Backdrops.Meadow, 100, 10, [134, 102, 187, 155], [Cast.Bimo, Cast.Vezo], Color.Rgb(0xE7C994), "tulip", MN655_SoundKey.kr_mn655_na3_01),
        (Backdrops.Park.In(Season.Spring), 340, 10, [428, 353, 391, 346], [Guests.Get("girl"), Guests.Get("boy")], Color.Rgb(0x8C8FA8), "umbrella", MN655_SoundKey.Steps),
        (Backdrops.Mountainside.In(Season.Autumn), 200, 50, [385, 230, 670, 512], [Guests.Get("child"), Guests.Get("grandfather")], Color.Rgb(0xC9B190), "maple leaf", MN655_SoundKey.BigSteps),
        (Backdrops.SnowField.At(Daytime.Night), 0, 100, [250, 75, 940, 618], [Cast.Komi, Cast.Dodu], Color.Rgb(0x7F8FC2), "star", MN655_SoundKey.HugeSteps),
    ];

    public override IEnumerable<int> Numbers => s_roads.SelectMany(static road => road.Cards);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE0C4));
        foreach (var (i, road) in s_roads.Index())
            scene.Stage<MN655_Stage>(stage =>
            {
                road.Where.AddTo(stage.Node);
                stage.surprise = Pictures.Get(road.Surprise);
                (stage.road, stage.task) = (road.Line, i == 0 ? MN655_SoundKey.kr_mn655_na3_02 : MN655_SoundKey.kr_mn655_na3_03);
                var ground = Ground(road.Road);
                stage.Node.Picture(ground, new(0, GroundY - 90), order: 5);
                stage.scrollRoot = new Node("road", stage.Node);
                stage.scrollEnd = -(FirstX + (Gaps * Apart)) + 560;
                // Wherever it is pulled, also by its signs.
                stage.scrollRoot.Area(new(2400 - stage.scrollEnd, 420), new(-stage.scrollEnd / 2, GroundY + 20));
                stage.scrollDrag = stage.scrollRoot.Add<DragEventObject>();
                for (var mark = 0; mark <= Gaps; mark++)
                    Sign(stage.scrollRoot, road.First + (mark * road.Step), new(FirstX + (mark * Apart), GroundY));
                stage.resultSlots = [.. Enumerable.Range(0, Gaps).Select(gap => Gap(stage.scrollRoot, road.First + (gap * road.Step), road.Step, FirstX + ((gap + 0.5f) * Apart)))];
                stage.weather = i == 0 ? null : Weather(stage.Node, isRain: i == 1);
                stage.walkers = [.. road.Walkers.Select((walker, i) => stage.Node.Figure(walker, new(-640 + (i * 150), GroundY - 70), 0.5f, order: 12 + i))];    // before the signs, behind the numbers
                stage.slots = [.. road.Cards.Select((number, i) => Card(stage.Node, number, new(-150 + (i * CardsApart) - CardsApart + 40, CardsY)))];
            });
    }

    private static void Sign(Node road, int number, Vector2 at)
    {
        var sign = Things.Sign($"{number}", 250);
        road.Picture(sign, at + new Vector2(0, SignHeight / 2), SignHeight, order: 10);
    }

    private static MN655_ResultSlot Gap(Node road, int from, int step, float x)
    {
        var gap = new Node($"gap after {from}", road) { LocalPosition = new(x, GroundY - 85, 0) };
        var slot = Things.Slot(190, 130);
        gap.Picture(slot, default, order: 9);
        gap.Area(new(Apart - 40, 400), new(0, 60));
        return gap.Add<MN655_ResultSlot>(one => (one.from, one.to, one.place) = (from, from + step, gap.Add<DropPlace>()));
    }

    private static MN655_Slot Card(Node stage, int number, Vector2 at)
    {
        var card = stage.Picture(Things.Card($"{number}", Colors.Orange, 190, 130), at, 162, order: 20).Node;
        card.Name = $"card {number}";
        card.Area(new(200, 140));
        return card.Add<MN655_Slot>(one => one.count = number);
    }

    /// <summary>It rains on the second road, and there is fog over the others until all numbers have their place.</summary>
    private static Node Weather(Node stage, bool isRain)
    {
        var weather = new Node("weather", stage);
        if (!isRain)
        {
            weather.Picture(s_fog, new(0, 60), order: 8);
            return weather;
        }
        foreach (var x in new[] { -380, 60, 480 })
        {
            weather.Picture(Pictures.Get("cloud with rain"), new(x, 330), 210, order: 8);
            weather.Effect(Particles.Splash with { Direction = 270, Spread = 12, Area = new(180, 0), Bursts = [], Rate = 25, Duration = 1.4f, Loops = true, Also = [] }, "rain", new(x, 240), order: 8).Play();
        }
        return weather;
    }

    private static readonly Picture s_fog = Picture.Draw("fog on a road", 2400, 460, static p =>
    {
        for (var i = 0; i < 14; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new(-1200 + (i * 185), (i % 3 * 70) - 80), new(620, 210))), Color.White.WithAlpha(0.3f));
    });

    private static Picture Ground(Color color) => Picture.Draw($"long road {color}", 2400, 230, p =>
    {
        p.Fill(Shape.Box(new(-1200, -115, 2400, 230)), color);
        p.Fill(Shape.Box(new(-1200, 101, 2400, 14)), color.Lighter(0.4f));
        p.Fill(Shape.Box(new(-1200, -115, 2400, 14)), color.Darker(0.2f));
    });
}
