namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Makes puzzles of pictures.</summary>
public static class PuzzlePieces
{
    private const int PictureOrder = 20, LineOrder = 22, GapOrder = 24, PieceOrder = 30;
    private const int Bends = 4, GapCorners = 48;
    private const float Edge = 9, DashLength = 22, Apart = 70, LeastApart = 30;

    /// <summary>So wide is a row that a screen of 4 to 3 shows all of it.</summary>
    private const float Room = 1380;

    /// <summary>Cuts a picture, and lays its loose pieces in a row.</summary>
    /// <param name="stage">The stage that it belongs to.</param>
    /// <param name="picture">The picture, in its natural size.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="cuts">All pieces, seen from that middle.</param>
    /// <param name="loose">Which of them are loose.</param>
    /// <param name="row">The middle of that row.</param>
    public static PuzzlePicture Puzzle(this UlviPuzzleQnAStage stage, Picture picture, Vector2 at, IReadOnlyList<Shape> cuts, IReadOnlyList<int> loose, Vector2 row) =>
        stage.puzzle = stage.Pieces(picture, at, cuts, loose, row);

    /// <summary>
    /// The same for other stages whose pieces belong into one picture. Stray ones lie among them and fit nowhere; <paramref name="loose"/> counts them on.
    /// </summary>
    internal static PuzzlePicture Pieces(
        this UlviQnAStageBase stage, Picture picture, Vector2 at, IReadOnlyList<Shape> cuts, IReadOnlyList<int> loose, Vector2 row, params IReadOnlyList<(Shape Cut, Picture Look)> strays)
    {
        var node = new Node("puzzle", stage.Node) { LocalPosition = new(at, 0) };
        var whole = node.Picture(picture, Vector2.Zero, order: PictureOrder).Node;
        var tray = new Node("pieces", stage.Node) { LocalPosition = new(row, 0) };
        var gaps = loose.Where(i => i < cuts.Count).Order().ToDictionary(static i => i, i => Gap(node, cuts[i], $"{picture.Name} gap {i}"));
        stage.interactionObjects = [.. loose.Select(i =>
        {
            var (cut, look) = i < cuts.Count ? (cuts[i], picture) : strays[i - cuts.Count];
            var piece = Piece(tray, look, cut, $"{picture.Name} piece {i}");
            piece.dropCouple = gaps.GetValueOrDefault(i);
            return piece;
        })];
        stage.LayInRow([.. loose.Select(i => (i < cuts.Count ? cuts[i] : strays[i - cuts.Count].Cut).Bounds.Width)]);
        return node.Add<PuzzlePicture>(puzzle =>
        {
            (puzzle.whole, puzzle.tray, puzzle.gaps) = (whole, tray, [.. gaps.Values]);
            puzzle.lines = node.Picture(Lines(picture, cuts), Vector2.Zero, picture.Size.Y, LineOrder).Node;
            (puzzle.smoke, puzzle.sparks) = (node.Effect(Particles.Puff), node.Effect(Particles.Burst));
        });
    }

    /// <summary>Lays all pieces beside each other, as wide as they are, in another order in every play.</summary>
    internal static void LayInRow(this UlviQnAStageBase stage, IReadOnlyList<float> widths)
    {
        var apart = Math.Clamp((Room - widths.Sum()) / Math.Max(1, widths.Count - 1), LeastApart, Apart);
        var left = -(widths.Sum() + (apart * (widths.Count - 1))) / 2;
        foreach (var (piece, width) in Game.Current.Random.Shuffle(stage.interactionObjects.Zip(widths)))
        {
            piece.Node.LocalPosition = new(left + (width / 2), 0, 0);
            left += width + apart;
        }
    }

    private static UlviDrop Gap(Node puzzle, Shape cut, string name)
    {
        var (middle, size) = (cut.Bounds.Center, cut.Bounds.Size);
        var shape = cut.Move(-middle.X, -middle.Y);
        var look = Engine.Picture.Draw(name, size.X, size.Y, p =>
        {
            p.Fill(shape, Color.White);
            // The upper edge throws a shadow: one looks into it.
            p.Within(shape, p => p.Stroke(shape.Move(0, -Edge), Colors.Ink.WithAlpha(0.16f), Edge * 2));
            // Dashes bend, and a thin line joins them: straight ones don't tell a round corner from one that is cut off.
            p.Stroke(shape, Colors.Ink.WithAlpha(0.45f), Edge * 0.6f);
            var edge = shape.Edge((int)(2 * (size.X + size.Y) / DashLength) / 2 * 2 * Bends);
            foreach (var dash in edge.Chunk(2 * Bends))
                p.Stroke(Shape.Draw(line => dash[1..(Bends + 1)].Aggregate(line.Move(dash[0].X, dash[0].Y), static (line, point) => line.Line(point.X, point.Y))), Colors.Ink.WithAlpha(0.7f), Edge);
        });
        var node = puzzle.Picture(look, middle, size.Y, GapOrder).Node;
        node.Add<Ulvi_SSM_Highlight>();
        // Two halves of one hole lie in the same rectangle.
        node.Add<PolygonCollider>(area => (area.Points, area.IsTrigger) = ([.. shape.Edge(GapCorners)], true));
        return node.Add<UlviDrop>();
    }

    private static UlviObject Piece(Node tray, Picture picture, Shape cut, string name)
    {
        var (middle, size) = (cut.Bounds.Center, cut.Bounds.Size + new Vector2(4 * Edge));
        var shape = cut.Move(-middle.X, -middle.Y);
        var look = Engine.Picture.Draw(name, size.X, size.Y, p =>
        {
            p.Stroke(shape.Move(0, -Edge / 2), Colors.Ink.WithAlpha(0.3f), 3 * Edge);
            p.Stroke(shape, Color.White, 2 * Edge);
            p.Within(shape, p => p.Draw(picture, Rect.Around(-middle, picture.Size)));
        });
        return tray.Picture(look, Vector2.Zero, size.Y, PieceOrder).Node.Add<UlviObject>();
    }

    private static Picture Lines(Picture picture, IReadOnlyList<Shape> cuts) => Engine.Picture.Draw($"{picture.Name} lines", picture.Size.X, picture.Size.Y, p =>
    {
        foreach (var cut in cuts)
            p.Stroke(cut, Color.White.WithAlpha(0.7f), 4);
    });
}
