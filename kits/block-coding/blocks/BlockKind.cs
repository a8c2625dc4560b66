using Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A kind of block in the palette: its command, and what a node needs to be such a block. The node sleeps until it has it.</summary>
public sealed record BlockKind(Enum Kind, Func<Node, PlavoCommandBlock> Build)
{
    private const float IconHeight = 80, ChoiceHeight = 72;

    /// <summary>A tile with a picture.</summary>
    public BlockKind(Enum command, Picture icon, Color color)
        : this(command, node => Tile<PlavoCommandBlock>(node, icon, color)) { }

    public int Command => Number(Kind);

    /// <summary>Whether the child finds it in the palette. Others are only laid by the lecture: <see cref="PlavoCodingStage.Give"/>.</summary>
    public bool IsInPalette { get; init; } = true;

    /// <summary>Whether it may lie in a frame only.</summary>
    public bool IsForFrames { get; init; }

    /// <summary>A frame that repeats what the child lays into it.</summary>
    public static BlockKind Repeat(Enum command, Color? color = null) => new(command, node => Rounds(node, color ?? Colors.Orange));

    /// <summary>A frame whose blocks run until the stage ends the run.</summary>
    public static BlockKind Forever(Enum command, Color? color = null) => new(command, node =>
    {
        var block = Rounds(node, color ?? Colors.Purple);
        block.RepeatForEver();
        return block;
    });

    /// <summary>A frame for one block that runs when a condition holds: a picture for each that the child can choose.</summary>
    public static BlockKind If(Enum command, Color color, params IReadOnlyList<Picture> conditions) => new(command, node =>
    {
        var block = Frame<Drisso_PlavoIfCommandBlock>(node, color, BlockPictures.WideEdge, BlockPictures.NarrowEdge);
        var edge = Edge(block, (BlockPictures.WideEdge - block.body.Size.X) / 2);
        edge.Picture(BlockPictures.Plate, Vector2.Zero, BlockPictures.Plate.Size.Y, order: -1);
        block.iconImage = edge.Picture(conditions[0], Vector2.Zero, ChoiceHeight);
        block.conditions = [.. conditions.Select(static picture => BlockPictures.Icon(picture, ChoiceHeight))];
        block.highlightTrue = edge.Picture(BlockPictures.Verdict(isTrue: true), new(0, 58), 64, order: 5);
        block.highlightFalse = edge.Picture(BlockPictures.Verdict(isTrue: false), new(0, 58), 64, order: 5);
        block.ClickArea = edge.Add<ClickableObject>();
        return block;
    });

    /// <summary>A tile with a choice; a tap opens its panel.</summary>
    public static BlockKind Choice<T>(Enum command, Picture icon, Color color, Action<T>? set = null) where T : PlavoSelectableCommandBlock, new() => new(command, node =>
    {
        var block = Tile<T>(node, icon, color);
        block.ClickArea = block.Node.Add<ClickableObject>();
        set?.Invoke(block);
        return block;
    });

    /// <summary>A tile whose command the child chooses, too: a picture for each.</summary>
    public static BlockKind Any(Enum command, Color color, params IReadOnlyList<(Enum Command, Picture Icon)> commands) => Choice<Drisso_PlavoCommandBlock>(command, commands[0].Icon, color, block =>
        block.commandInfo = [.. commands.Select(static one => (Number(one.Command), BlockPictures.Icon(one.Icon, IconHeight)))]);

    /// <summary>A new block.</summary>
    public PlavoCommandBlock Make(Node parent)
    {
        var node = new Node($"{Kind}", parent, active: false);
        var block = Build(node);
        (block.Command, block.IsForFrames) = (Command, IsForFrames);
        node.IsSwitchedOn = true;
        return block;
    }

    internal static int Number(Enum command) => Convert.ToInt32(command, null);

    private static T Tile<T>(Node node, Picture icon, Color color) where T : PlavoCommandBlock, new()
    {
        var block = node.Add<T>();
        block.body = node.Picture(BlockPictures.Tile(color), Vector2.Zero, BlockPictures.TileSize);
        block.iconImage = node.Picture(icon, new(0, 4), IconHeight, order: 1);
        node.Area(new(BlockPictures.TileSize));
        return block;
    }

    private static T Frame<T>(Node node, Color color, float left, float right) where T : PlavoCommandBlockContainer, new()
    {
        var block = node.Add<T>();
        (block.leftPadding, block.rightPadding, block.defaultCenterWidth, block.spacing) = (left, right, BlockPictures.TileSize, BlockPictures.Spacing);
        var frame = BlockPictures.Frame(color, left, right);
        block.body = node.Picture(frame.Picture!, Vector2.Zero, frame.Size.Y, order: -2);
        (block.body.Sprite, block.body.Mode) = (frame, SpriteMode.Sliced);
        node.Area(frame.Size);
        return block;
    }

    private static PlavoRepeatCommandBlock Rounds(Node node, Color color)
    {
        var block = Frame<PlavoRepeatCommandBlock>(node, color, BlockPictures.NarrowEdge, BlockPictures.WideEdge);
        var edge = Edge(block, (block.body.Size.X - BlockPictures.WideEdge) / 2);
        edge.Picture(BlockPictures.Badge, Vector2.Zero, BlockPictures.Badge.Size.Y, order: -1);
        block.number = edge.Words($"{block.RepeatCount}", new(0, 22), 58, Colors.Ink);
        block.ClickArea = edge.Add<ClickableObject>();
        return block;
    }

    /// <summary>What is tapped on a frame.</summary>
    private static Node Edge(PlavoCommandBlock frame, float x)
    {
        var edge = new Node("edge", frame.Node) { LocalPosition = new(x, 0, 0) };
        edge.Area(new(BlockPictures.WideEdge, frame.body.Size.Y));
        return edge;
    }
}
