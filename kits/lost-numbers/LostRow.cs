namespace Tovana.Modules.LostNumbers;

/// <summary>A row of numbers that has lost some of them, and where it lies.</summary>
/// <param name="First">The number at the first of the places.</param>
/// <param name="Look">Draws a number's tile: the number stands in its middle.</param>
public sealed record LostRow(Backdrop Where, int First, Vector2[] Places, int[] Lost, Func<int, Picture> Look, LostNumberSounds Sounds)
{
    private const float TrayHeight = 900, MostInTray = 180;

    /// <summary>A number that touches its gap has found it, also where it lies on the one beside it, too.</summary>
    private const float Touching = 48;

    private const int TrayOrder = 50, PartOrder = 60;

    /// <summary>Round a tile, a finger reaches it, too.</summary>
    private static readonly Vector2 s_reach = new(14, 40);

    private static readonly Color s_gap = Color.Rgb(0x8D86B5);

    public float TileHeight { get; init; } = 190;

    public Color Ink { get; init; } = Colors.Ink;

    /// <summary>How large a number of two digits is, beside its tile.</summary>
    public float NumberSize { get; init; } = 0.4f;

    /// <summary>Places side by side, from the first one on.</summary>
    public static Vector2[] Line(int count, Vector2 first, float apart) => [.. Enumerable.Range(0, count).Select(i => first + new Vector2(i * apart, 0))];

    /// <summary>Builds the row, and a tray with what is missing.</summary>
    public void AddTo(LostNumbersStage stage)
    {
        Where.AddTo(stage.Node).Follow();
        stage.sounds = Sounds;
        stage.numbers = [.. Places.Select((place, i) => Number(stage.Node, First + i, place))];
        stage.tray = new Node("tray", stage.Node);
        stage.tray.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 0), new(125, 0)));
        var board = Things.Card("", Color.Rgb(0xFFF3D6), 210, TrayHeight);
        stage.tray.Picture(board, new(0, -40), order: TrayOrder);
        var apart = MathF.Min(MostInTray, (TrayHeight - 20) / Lost.Length);
        stage.parts = [.. Lost.Zip(Game.Current.Random.Shuffle(Enumerable.Range(0, Lost.Length)), (number, row) => Part(stage.tray, number, new(0, -40 + ((((Lost.Length - 1) / 2f) - row) * apart)), apart))];
    }

    private LostNumber Number(Node stage, int number, Vector2 at)
    {
        var node = new Node($"place {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(SizeOf(number) + s_reach);
        var isLost = Lost.Contains(number);
        var place = isLost ? node.Add<DropPlace>() : null;
        place?.Takes = piece => piece is LostPart part && part.number == number;
        return node.Add<LostNumber>(own =>
        {
            (own.number, own.place) = (number, place);
            own.tile = Tile(node, number, default, 10);
            if (!isLost)
                return;
            own.gap = Gap(node, Look(number));
            own.cross = node.Picture(s_cross, default, TileHeight * 0.7f, order: 12).Node;
        });
    }

    private LostPart Part(Node tray, int number, Vector2 at, float room)
    {
        var part = Tile(tray, number, at, PartOrder);
        part.Name = $"part {number}";
        part.Area(new(180, room - 8));
        return part.Add<LostPart>(own => (own.number, own.Touching) = (number, Touching));
    }

    /// <summary>Its shape asks for the number, by day and by night.</summary>
    private Node Gap(Node place, Picture look)
    {
        var gap = place.Picture(look.Silhouette(s_gap), default, TileHeight, order: 9);
        gap.Node.Words("?", new(0, 4), TileHeight * NumberSize * 1.2f, Color.White, order: 10);
        return gap.Node;
    }

    private Node Tile(Node parent, int number, Vector2 at, int order)
    {
        var tile = new Node($"tile {number}", parent) { LocalPosition = new(at, 0) };
        tile.Picture(Look(number), default, TileHeight, order);
        tile.Words($"{number}", new(0, 4), TileHeight * NumberSize * (number switch { < 10 => 1.2f, < 100 => 1, _ => 0.75f }), Ink, order + 1);
        return tile;
    }

    private static readonly Picture s_cross = Picture.Draw("cross", 150, 150, static p =>
    {
        foreach (var (color, width) in new[] { (Color.White, 40), (Colors.Red, 24) })
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(-50 * side, -50).Line(50 * side, 50)), color, width);
    });

    private Vector2 SizeOf(int number) => Look(number).Size * (TileHeight / Look(number).Size.Y);
}
