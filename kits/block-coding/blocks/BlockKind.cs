namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A kind of block in the palette: its command, and how one is made below a node.</summary>
public sealed record BlockKind(int Command, Func<Node, PlavoCommandBlock> Make)
{
    private const float IconHeight = 88;

    /// <summary>A tile with a picture.</summary>
    public BlockKind(Enum command, Picture icon, Color color)
        : this(Convert.ToInt32(command, null), parent => Tile<PlavoCommandBlock>(parent, $"{command}", icon, color)) { }

    /// <summary>A frame that repeats what the child lays into it.</summary>
    public static BlockKind Repeat(Enum command, Color? color = null) =>
        new(Convert.ToInt32(command, null), parent => RepeatFrame(parent, $"{command}", color ?? Colors.Orange));

    /// <summary>A tile with a choice; a tap opens its panel.</summary>
    public static BlockKind Choice<T>(Enum command, Picture icon, Color color) where T : PlavoSelectableCommandBlock, new() => new(Convert.ToInt32(command, null), parent =>
    {
        var block = Tile<T>(parent, $"{command}", icon, color);
        block.ClickArea = block.Node.Add<ClickableObject>();
        return block;
    });

    private static T Tile<T>(Node parent, string name, Picture icon, Color color) where T : PlavoCommandBlock, new()
    {
        var node = new Node(name, parent);
        var block = node.Add<T>();
        block.body = node.Picture(BlockPictures.Tile(color), Vector2.Zero, BlockPictures.TileSize);
        block.iconImage = node.Picture(icon, new(0, 4), IconHeight, order: 1);
        node.Area(new(BlockPictures.TileSize));
        return block;
    }

    private static PlavoRepeatCommandBlock RepeatFrame(Node parent, string name, Color color)
    {
        var node = new Node(name, parent);
        var block = node.Add<PlavoRepeatCommandBlock>();
        (block.leftPadding, block.rightPadding, block.defaultCenterWidth, block.spacing) = (BlockPictures.FrameLeft, BlockPictures.FrameRight, BlockPictures.TileSize, BlockPictures.Spacing);
        var frame = BlockPictures.Frame(color);
        block.body = node.Picture(frame, Vector2.Zero, frame.Size.Y, order: -2);
        (block.body.Sprite, block.body.Mode) = (new Sprite(frame) { Border = BlockPictures.FrameBorder }, SpriteMode.Sliced);
        node.Area(frame.Size);
        var edge = new Node("number", node) { LocalPosition = new((frame.Size.X - BlockPictures.FrameRight) / 2, 0, 0) };
        block.iconImage = edge.Picture(BlockPictures.Badge, Vector2.Zero, BlockPictures.Badge.Size.Y, order: -1);
        block.number = edge.Words($"{block.RepeatCount}", new(0, 22), 62, Colors.Ink);
        edge.Area(new(BlockPictures.FrameRight, frame.Size.Y));
        block.ClickArea = edge.Add<ClickableObject>();
        return block;
    }
}
