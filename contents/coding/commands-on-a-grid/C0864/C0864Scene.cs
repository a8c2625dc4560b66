namespace Tovana.Contents.Coding.C0864;

/// <summary>A police dog searches a garden, a beach and a snowfield for the toys that the child has hidden there.</summary>
public sealed class C0864Scene : ChartScene
{
    private const float ChartX = 500, ChartY = 90, Cell = 72, FriendX = 590, Feet = -528, DogHeight = 150, KennelY = 60;

    private static readonly Vector2 s_kennel = new(500, KennelY), s_bed = new(470, KennelY - 210);

    private static readonly Picture s_ball = Pictures.Get("ball"), s_bone = Pictures.Get("bone").Tint(Color.Rgb(0xD9A24B)), s_bear = Pictures.Get("teddy bear");

    private static readonly Round[] s_rounds =
    [
        new(Grounds.Meadow, Paving.Soil, Color.Rgb(0xA9743F), Color.Rgb(0x5DAE3B), ["deciduous tree", "tulip", "evergreen tree", "sunflower"], "→→↑→→→↓→", new(1, 2, 3),
            C0864_SoundKey.kr_c0864_bi_04, C0864_SoundKey.kr_c0864_bi_07, C0864_SoundKey.kr_c0864_bi_13, C0864_SoundKey.kr_c0864_bi_16),
        new(Grounds.Sand, new(Color.Rgb(0xF3D08A), Color.Rgb(0xDDB266), Color.Rgb(0xE7C078), Color.Rgb(0xFCEBC2)), Color.Rgb(0xD9A85C), Color.Rgb(0x9DB84C), ["palm tree", "umbrella on ground", "palm tree"], "↓↓→→↑↑→→↓→→", new(2, 5, 1),
            C0864_SoundKey.kr_c0864_bi_05, C0864_SoundKey.kr_c0864_bi_08, C0864_SoundKey.kr_c0864_bi_14, C0864_SoundKey.kr_c0864_bi_17),
        new(Grounds.Snow, new(Color.Rgb(0xCFE4F2), Color.Rgb(0xB4D2E6), Color.Rgb(0xBFDAEC), Color.Rgb(0xF4FAFE)), Color.Rgb(0xFFFFFF), Color.Rgb(0x6FA58B), ["evergreen tree", "evergreen tree", "snowman"], "→→→↑↑→→→↓↓", new(4, 1, 3),
            C0864_SoundKey.kr_c0864_bi_06, C0864_SoundKey.kr_c0864_bi_09, C0864_SoundKey.kr_c0864_bi_15, C0864_SoundKey.kr_c0864_bi_18),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Green);
        scene.Stage<C0864_Intro>(static stage =>
        {
            var place = Backdrops.Garden;
            place.AddTo(stage.Node);
            var ground = place.Where(Place.Ground).Bottom;
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(-330, ground), 1.2f, order: 10);
            stage.ball = stage.Node.Picture(s_ball, new(-60, ground + 50), 110, order: 11).Node;
            stage.heap = stage.Node.Picture(Heap, new(-60, ground - 8), 130, order: 12).Node;
            stage.dirt = stage.Node.Effect(C0864_ObjectInGround.Dirt(s_rounds[0].Earth), at: new(-60, ground), order: 13);
            stage.besideHeap = new(170, ground, 0);
            stage.pawn = PoliceDog(stage.Node, new(1150, ground), 300);
        });
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0864_Stage>(stage =>
            {
                round.Ground.AddTo(stage.Node);
                SearchKind[] kinds = [new(s_ball, Colors.Blue, round.Toys.Balls), new(s_bone, Colors.Orange, round.Toys.Bones), new(s_bear, Colors.Purple, round.Toys.Bears)];
                stage.Road(round.Way, round.Paving, kinds);
                stage.Around([.. round.Around.Select(static name => (Pictures.Get(name), 116f))]);
                stage.AddHidingPlaces(round.Earth, round.Grass);
                stage.kennel = stage.Node.Picture(Things.Kennel(Colors.Blue), s_kennel, 380, order: 5).Node;
                stage.dog = PoliceDog(stage.Node, s_bed, DogHeight, looksLeft: true);
                (stage.pawn, stage.stand) = (stage.dog.Node.Add<MapWalker>(), new(0, -46));
                stage.chart = Graph.Add(stage.Node, new(ChartX, ChartY), new(Cell: Cell, HasPictures: true), [.. kinds.Select(static kind => new GraphKind(kind.Thing, kind.Color, kind.Count))], order: 30);
                stage.bimo = stage.Node.Figure(Cast.Bimo, new(FriendX, Feet), 0.62f, order: 50);
                stage.aboutChart = i == 0 ? C0864_SoundKey.kr_c0864_bi_11 : "";
                (stage.task, stage.hidden, stage.found, stage.analysis) = (round.Task, round.Hidden, round.Found, round.Analysis);
            });
        scene.Stage<C0864_Outro>(static stage =>
        {
            var place = Backdrops.Garden.At(Daytime.Evening);
            place.AddTo(stage.Node);
            var ground = place.Where(Place.Ground).Bottom;
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(-190, ground), 1.2f, order: 10);
            stage.dog = PoliceDog(stage.Node, new(110, ground), 320, looksLeft: true);
            stage.dog.State.Set(0, "sit", loop: true);
            foreach (var (i, toy) in new[] { s_ball, s_bear, s_bone, s_ball, s_bear }.Index())
                stage.Node.Picture(toy, new(-560 + (i * 280), ground - 70 + (i % 2 * 20)), 120, order: 20);
        });
    }

    private static Picture Heap { get; } = Picture.Draw("heap of earth", 260, 130, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-126, -60).Curve(-90, 20, -50, 58, 4, 58).Curve(60, 54, 96, 10, 126, -60).Close()), Color.Rgb(0xA9743F));
        foreach (var (x, y, size) in new[] { (-52f, -10f, 14f), (20, 22, 12), (56, -24, 15), (-8, -36, 11) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0x8C5D31));
    });

    private static SkeletonRenderer PoliceDog(Node stage, Vector2 feet, float height, bool looksLeft = false)
    {
        var dog = stage.Figure(Animals.Get("police dog"), feet, order: 40, height: height, looksLeft: looksLeft);
        dog.Wear(Hats.Police);
        return dog;
    }

    private sealed record Toys(int Balls, int Bones, int Bears);

    private sealed record Round(Backdrop Ground, Paving Paving, Color Earth, Color Grass, string[] Around, string Way, Toys Toys, string Task, string Hidden, string Found, string Analysis);
}
