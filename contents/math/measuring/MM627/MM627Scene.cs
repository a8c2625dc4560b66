using Tovana.Contents.Math.MM627.Scripts;

namespace Tovana.Contents.Math.MM627;

/// <summary>Which blanket is the biggest? Friends find out with squares of coloured paper.</summary>
public sealed class MM627Scene : Lecture
{
    private const float Square = 106, TableTop = 40, BlanketsY = -135, PapersY = -440;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Green, Colors.Orange, Colors.Purple, Colors.Pink];

    private static readonly Color s_mint = Color.Rgb(0xBFE6CF), s_sky = Color.Rgb(0xBBDDF5), s_rose = Color.Rgb(0xF9CBD3);

    private static Round[] Rounds =>
    [
        new(Backdrops.Room, Colors.Wood, MM627_SoundKey.kr_mm627_na2_01, MM627_SoundKey.kr_mm627_na2_07, [new(Cast.Dozo, s_mint, 2, 2), new(Cast.Bimo, s_sky, 2)], MM627_SoundKey.kr_mm627_na2_14, UntilCompared: 2.5f),
        new(Backdrops.Park.In(Season.Spring), Color.Rgb(0xB9824E), MM627_SoundKey.kr_mm627_na2_02, MM627_SoundKey.kr_mm627_na2_12, [new(Cast.Zerodavi, s_rose, 3, 2), new(Cast.Vezo, s_sky, 3, 3)]),
        new(Backdrops.Beach, Color.Rgb(0xC79A6B), MM627_SoundKey.kr_mm627_na2_15, MM627_SoundKey.kr_mm627_na2_16, [new(Cast.Komi, s_sky, 2, 1), new(Cast.Veziz, s_mint, 2, 2), new(Cast.Vovev, s_rose, 3, 2)]),
        new(Backdrops.Bedroom.At(Daytime.Evening), Color.Rgb(0x9C86B8), MM627_SoundKey.kr_mm627_na2_04, MM627_SoundKey.kr_mm627_na2_17, [new(Cast.Rudov, s_mint, 3, 3), new(Cast.Vuda, s_sky, 2, 2), new(Cast.Ziri, s_rose, 1, 2)]),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 6);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF2C3DA));
        foreach (var round in Rounds)
            scene.Stage<MM627_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.Node.AddTabletop(round.Table, order: 1, TableTop);
                var places = Arrange.Row(round.Blankets.Length, round.Blankets.Length == 2 ? 620 : 450);
                stage.figures = [.. round.Blankets.Zip(places, (blanket, at) => Figure(stage.Node, blanket, at.X))];
                var count = round.Blankets.Sum(static blanket => blanket.Rows.Sum());
                stage.stickers = [.. Enumerable.Range(0, count).Select(i => Paper(stage.Node, s_colors[i % s_colors.Length]))];
                stage.particle = stage.Node.Effect(Particles.Clear, order: 60);
                (stage.task, stage.closing, stage.conclusion, stage.untilCompared) = (round.Task, round.Closing, round.Conclusion, round.UntilCompared);
            });
    }

    private static MM627_Figure Figure(Node stage, Blanket blanket, float x)
    {
        var figure = new Node("blanket", stage) { LocalPosition = new(x, BlanketsY, 0) };
        var (size, columns) = (Square + 24, blanket.Rows.Max());
        var cells = blanket.Rows.SelectMany((length, row) => Enumerable.Range(0, length).Select(column =>
            new Vector2((column - ((columns - 1) / 2f)) * Square, (((blanket.Rows.Length - 1) / 2f) - row) * Square))).ToArray();
        // All edges first, so that one sees a single cloth.
        foreach (var cell in cells)
        {
            figure.Picture(Cloths.Hem(size, blanket.Color), cell, size, order: 4);
            foreach (var side in new[] { -1, 1 })
                if (!cells.Contains(cell + new Vector2(0, side * Square)))
                    figure.Picture(Cloths.Fringes(size, blanket.Color), cell + new Vector2(0, side * ((size / 2) + 6)), order: 3);
        }
        var places = cells.Select(cell =>
        {
            var place = figure.Picture(Cloths.Patch(Square - 4, blanket.Color), cell, Square - 4, order: 5).Node;
            // What lies half on a covered square finds the free one beside it.
            place.Area(new(Square * 1.4f));
            return place.Add<DropPlace>();
        }).ToArray();
        return figure.Add<MM627_Figure>(own =>
        {
            own.character = stage.Figure(blanket.Friend, new(x, TableTop - 75));
            own.papers = places;
            own.number = figure.NumberSign(cells.Length, new(((columns / 2f) * Square) + 20, (blanket.Rows.Length / 2f * Square) + 6), 110, order: 45).Node;
        });
    }

    private static LoosePiece Paper(Node stage, Color color)
    {
        var node = stage.Picture(Sheet(color), new(0, PapersY), Square, order: 20).Node;
        node.Name = "paper square";
        node.Area(new(Square));
        BrightEdge.Add(node, isSeenInHand: false);
        return node.Add<LoosePiece>();
    }

    private static Picture Sheet(Color color) => Picture.Draw($"paper square {color}", Square, Square, p =>
    {
        p.Solid(Craft.Box(0, 0, Square - 4, Square - 4, 8), color, 5);
        p.Fill(Shape.Polygon(new(20, 49), new(49, 49), new(49, 20)), color.Lighter(0.35f));
    });

    private sealed record Round(Backdrop Place, Color Table, string Task, string Closing, Blanket[] Blankets, string Conclusion = "", float UntilCompared = 0.3f);

    /// <summary>A friend's blanket, and how many squares find room in each row.</summary>
    private sealed record Blanket(SkeletonData Friend, Color Color, params int[] Rows);
}
