using Tovana.Contents.Math.MM647.Scripts;

namespace Tovana.Contents.Math.MM647;

/// <summary>A pirate weighs what the sea has brought, and packs the treasure by weight.</summary>
public sealed class MM647Scene : Lecture
{
    private const float TableY = -215, FrontY = -500;

    /// <summary>The heavier one isn't always the bigger one.</summary>
    private static readonly (string Thing, int Weight, float Height)[] s_finds =
    [
        ("balloon", 10, 215), ("coin", 150, 110), ("teddy bear", 320, 200), ("brick", 800, 120), ("anchor", 1200, 190),
    ];

    /// <summary>One weighs grams, the other one kilograms.</summary>
    private static readonly (string Thing, int Weight, float Height)[] s_fruit =
    [
        ("pineapple", 900, 215), ("coconut", 700, 150), ("melon", 2000, 165), ("whole watermelon", 3000, 190),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x7CC8C0));
        scene.Stage<MM647_TouchDragStage>(static stage =>
        {
            Lay(stage, Backdrops.Beach, Cast.Dozo, s_finds, apart: 100);
            var balance = stage.Node.Balance(new(0, TableY + 205), 1, Colors.Purple, order: 10);
            stage.scaleController = balance.Node.Add<MM647_DoubleArmScale>(own =>
                (own.balance, own.leftScale, own.rightScale) = (balance, balance.Take(balance.Left, 1, static _ => default), balance.Take(balance.Right, 1, static _ => default)));
            (stage.weigh, stage.closing) = (MM647_SoundKey.kr_mm647_na_03, new(MM647_SoundKey.kr_mm647_na_06, MM647_SoundKey.kr_mm647_na_07));
            stage.reason = new(MM647_SoundKey.NotHeavier, MM647_SoundKey.NotLighter);
        });
        scene.Stage<MM647_TouchDragStage>(static stage =>
        {
            Lay(stage, Backdrops.Beach.At(Daytime.Evening), Cast.Rudov, s_fruit, apart: 1050);
            DigitalScale[] scales = [Scale(stage, -290, Colors.Orange), Scale(stage, 200, Colors.Blue)];
            stage.scaleController = stage.Node.Add<MM647_Stage2ScaleController>(own => own.scales = scales);
            (stage.weigh, stage.closing) = (MM647_SoundKey.kr_mm647_na_08, new(MM647_SoundKey.Kilograms, MM647_SoundKey.Grams));
        });
        scene.Stage<MM647_Stage3>(static stage =>
        {
            Backdrops.Cave.AddTo(stage.Node);
            stage.Node.AddTabletop(Color.Rgb(0x7A6A8C), order: 1);
            stage.quizScales = [Scale(stage, -430, Colors.Red), Scale(stage, 0, Colors.Green), Scale(stage, 430, Colors.Blue)];
            stage.measurementObjects =
            [
                .. stage.quizScales.Zip(new[] { (Colors.Red, 6), (Colors.Green, 8), (Colors.Blue, 5) }, (scale, look) =>
                    stage.Node.Stand(Jewel(look.Item1, look.Item2), 130, new(scale.Node.LocalPosition.X, scale.Node.LocalPosition.Y + DigitalScale.PlateHeight), order: 25).Add<LoosePiece>()),
            ];
            foreach (var jewel in stage.measurementObjects)
                BrightEdge.Add(jewel.Node);
            foreach (var scale in stage.quizScales)
                scale.Plate.Node.IsSwitchedOn = false;
            stage.treasureBox = MM647_TreasureBox.Add(stage.Node, new(0, -530), order: 10);
            stage.correctParticle = stage.Node.Effect(Particles.Clear, order: 100);
            stage.task = MM647_SoundKey.kr_mm647_na_10;
        });
    }

    private static void Lay(MM647_TouchDragStage stage, Backdrop place, SkeletonData friend, (string Thing, int Weight, float Height)[] things, int apart)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(610, -215), 1.1f);
        stage.Node.AddTabletop(Colors.Wood.Sunny(0.2f), order: 1);
        stage.measurementObjects = [.. things.Select(thing =>
        {
            var node = stage.Node.Stand(Pictures.Get(thing.Thing), thing.Height, default, order: 20);
            var piece = node.Add<LoosePiece>();
            BrightEdge.Add(node);
            return node.Add<MM647_MeasurementObject>(own => (own.piece, own.weight) = (piece, thing.Weight));
        })];
        (stage.count, stage.apart, stage.spawnPositions) = (2, apart, [new(-190, FrontY), new(190, FrontY)]);
        stage.aim = new(MM647_SoundKey.kr_mm647_na_01, MM647_SoundKey.kr_mm647_na_02);
        stage.question = new(MM647_SoundKey.kr_mm647_na_04, MM647_SoundKey.kr_mm647_na_05);
        stage.correctParticle = stage.Node.Effect(Particles.Clear, order: 60);
    }

    private static DigitalScale Scale(StageBase stage, float x, Color color) => DigitalScale.Add(stage.Node, new(x, TableY + 30), color, order: 10);

    /// <summary>A cut stone with so many corners.</summary>
    private static Picture Jewel(Color color, int corners) => Picture.Draw($"jewel {color} {corners}", 150, 150, p =>
    {
        var stone = Shape.Regular(corners, 72);
        p.Solid(stone, color, 9);
        p.Fill(Shape.Regular(corners, 44), color.Lighter(0.35f));
        foreach (var point in stone.Edge(corners))
            p.Stroke(Shape.Draw(o => o.Move(point.X * 0.6f, point.Y * 0.6f).Line(point.X, point.Y)), Color.White.WithAlpha(0.5f), 4);
        p.Fill(Shape.Circle(new(-18, 20), 9), Color.White.WithAlpha(0.85f));
    });
}
