namespace Tovana.Contents.Coding.C0965;

/// <summary>A new cleaning car is tried out: the child makes its practice road dirty, and then one sees in a pie what the car has found.</summary>
public sealed class C0965Scene : ChartScene
{
    private const float PieX = -210, PieY = 60, PieSize = 470, PanelX = 530, PanelY = 170, FriendX = 585, Feet = -528;

    private static readonly SearchKind s_can = new(Litter.Can, Colors.Red, 1), s_peel = new(Litter.Peel, Colors.Yellow, 1), s_stain = new(Litter.Stain, Colors.Purple, 1);

    /// <summary>A round sign on a pole.</summary>
    private static readonly Picture s_sign = Picture.Draw("sign for a pie", PieSize + 90, 1300, static p =>
    {
        p.Solid(Craft.Box(0, -330, 40, 640, 8), Colors.Steel, 8);
        p.Solid(Shape.Circle((PieSize / 2) + 34), Colors.Blue, 10);
        p.Fill(Shape.Circle((PieSize / 2) + 14), Color.White);
    });

    private static readonly Round[] s_rounds =
    [
        new(Grounds.Lawn, Paving.Asphalt.Land, ["evergreen tree", "house", "deciduous tree"], "→→↓→→→↑→", [s_can, s_stain with { Count = 2 }, s_peel with { Count = 3 }],
            C0965_SoundKey.kr_c0965_po_02, C0965_SoundKey.kr_c0965_po_06, C0965_SoundKey.kr_c0965_po_10, C0965_SoundKey.kr_c0965_po_13),
        new(Grounds.Lawn.In(Season.Autumn), Color.Rgb(0xE0D489), ["evergreen tree", "office building", "bus stop", "evergreen tree", "house"], "→→→↓↓→→→↑↑", [s_can with { Count = 5 }, s_stain, s_peel with { Count = 2 }],
            C0965_SoundKey.kr_c0965_po_03, C0965_SoundKey.kr_c0965_po_07, C0965_SoundKey.kr_c0965_po_11, C0965_SoundKey.kr_c0965_po_14),
        new(Grounds.Sand, Color.Rgb(0xFCEBC2), ["palm tree", "umbrella on ground", "palm tree", "tent"], "↑↑→→↓↓→→↑→", [s_can with { Count = 3 }, s_stain with { Count = 4 }, s_peel],
            C0965_SoundKey.kr_c0965_po_03_2, C0965_SoundKey.kr_c0965_po_08, C0965_SoundKey.kr_c0965_po_12, C0965_SoundKey.kr_c0965_po_15),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Orange);
        scene.Stage<C0965_Intro>(static stage =>
        {
            Street(stage.Node);
            stage.spot = stage.Node.Picture(Litter.Stain, new(-330, 0), 130, order: 5);
            stage.pawn = CleaningCar.Add(stage.Node, new(-1150, 0), Colors.Orange, 150);
            stage.vezez = Guide(stage.Node);
        });
        foreach (var round in s_rounds)
            scene.Stage<C0965_Stage>(stage =>
            {
                round.Ground.AddTo(stage.Node);
                stage.Road(round.Way, Paving.Asphalt with { Land = round.Land }, round.Kinds);
                stage.Around([.. round.Around.Select(static name => (Pictures.Get(name), 124f))]);
                stage.car = CleaningCar.Add(stage.Node, default, Colors.Orange);
                stage.pawn = stage.car.Walker;
                stage.panel = CountPanel.Add(stage.Node, new(PanelX, PanelY), [.. round.Kinds.Select(static kind => (kind.Thing, kind.Color))]);
                stage.vezez = stage.Node.Figure(Cast.Vezez, new(FriendX, Feet), 0.62f, order: 50);
                stage.pie = Pie.Add(stage.Node, new(PieX, PieY), PieSize, [.. round.Kinds.OrderBy(static kind => kind.Count).Select(static kind => new GraphKind(kind.Thing, kind.Color, kind.Count))], order: 60, s_sign);
                (stage.task, stage.dirty, stage.clean, stage.analysis) = (round.Task, round.Dirty, round.Clean, round.Analysis);
            });
        scene.Stage<C0965_Outro>(static stage =>
        {
            Street(stage.Node);
            stage.cars = [.. new[] { Colors.Orange, Colors.Green, Colors.Blue }.Select(paint => CleaningCar.Add(stage.Node, new(-1110, 0), paint, 150))];
            stage.vezez = Guide(stage.Node);
        });
    }

    /// <summary>A straight road from one side to the other.</summary>
    private static void Street(Node stage)
    {
        Grounds.Lawn.AddTo(stage);
        for (var x = -1200f; x <= 1200; x += Things.RoadSize)
        {
            stage.Picture(Things.Road(Sides.Left | Sides.Right), new(x, 0), order: 1);
            stage.Picture(Pictures.Get("deciduous tree"), new(x + 60, 270), 190, order: 2);
            stage.Picture(Pictures.Get("house"), new(x - 60, -250), 180, order: 2);
        }
    }

    private static ProgrammingGuide Guide(Node stage)
    {
        var figure = stage.Figure(Cast.Vezez, new(-440, -520), 1.2f, order: 60);
        return figure.Node.Add<ProgrammingGuide>(own => own.figure = figure);
    }

    private sealed record Round(Backdrop Ground, Color Land, string[] Around, string Way, SearchKind[] Kinds, string Task, string Dirty, string Clean, string Analysis);
}
