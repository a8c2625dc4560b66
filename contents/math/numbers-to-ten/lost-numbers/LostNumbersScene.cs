using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Contents.Math.LostNumbers;

/// <summary>Builds the long row, and the tray with what is missing.</summary>
internal static class LostNumbersScene
{
    private const float Apart = 215, First = -330, TileHeight = 190;

    /// <param name="look">Draws a number: its picture, whose middle is where the number stands.</param>
    /// <param name="wave">How high the row is at a place.</param>
    public static void Fill(LostNumbersStage stage, Backdrop where, IReadOnlyList<int> numbers, IReadOnlyList<int> lost, Func<int, Picture> look, Func<float, float> wave, Color ink)
    {
        where.AddTo(stage.Node).Follow();
        stage.numbers = [.. numbers.Select((number, i) => Number(stage.Node, number, lost.Contains(number), look(number), new(First + (i * Apart), wave(First + (i * Apart))), ink))];
        stage.tray = new Node("tray", stage.Node);
        stage.tray.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), new(125, 0)));
        var board = Things.Card("", Color.Rgb(0xFFF3D6), 210, 900);
        stage.tray.Picture(board, new(0, -40), board.Size.Y, order: 50);
        // Not in the order in which they are missed.
        stage.parts = [.. lost.Select((number, i) => Part(stage.tray, number, look(number), new(0, 320 - (i * 3 % lost.Count * 180)), ink))];
    }

    private static LostNumber Number(Node stage, int number, bool isLost, Picture look, Vector2 at, Color ink)
    {
        var node = new Node($"place {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(Apart, 260));
        var place = isLost ? node.Add<DropPlace>() : null;
        place?.Takes = piece => piece.Node.Name == $"part {number}";
        return node.Add<LostNumber>(own =>
        {
            (own.number, own.place) = (number, place);
            own.tile = Tile(node, number, look, default, ink, 10);
            if (!isLost)
                return;
            own.gap = node.Picture(look, default, TileHeight, order: 9).Node;
            own.gap.Get<SpriteRenderer>()!.Color = new Color(0.15f, 0.15f, 0.25f, 0.35f);
        });
    }

    private static LoosePiece Part(Node tray, int number, Picture look, Vector2 at, Color ink)
    {
        var part = Tile(tray, number, look, at, ink, 60);
        part.Name = $"part {number}";
        part.Area(new(180, 170));
        return part.Add<LoosePiece>();
    }

    private static Node Tile(Node parent, int number, Picture look, Vector2 at, Color ink, int order)
    {
        var tile = new Node($"tile {number}", parent) { LocalPosition = new(at, 0) };
        tile.Picture(look, default, TileHeight, order);
        tile.Words($"{number}", new(0, 4), number > 9 ? 74 : 92, ink, order + 1);
        return tile;
    }
}
