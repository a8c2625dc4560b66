namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A kind of block in the palette: its command, and what a node needs to be such a block. The node sleeps until it has it.</summary>
public sealed record BlockKind(Enum Command, Func<Node, PlavoCommandBlock> Build)
{
    internal const int MostRounds = 5;
    private const float IconHeight = 80, ChoiceHeight = 72;

    /// <summary>A tile with a picture.</summary>
    public BlockKind(Enum command, Picture icon, Color color)
        : this(command, node => Tile<PlavoCommandBlock>(node, icon, color)) { }

    /// <summary>What the child can choose for it, in a bubble that opens when it is tapped.</summary>
    public IReadOnlyList<Picture> Choices { get; init; } = [];

    /// <summary>The names of all choices, in their order.</summary>
    public IReadOnlyList<Enum> Names { get; init; } = [];

    /// <summary>Whether the child finds it in the palette. Others are only laid by the lecture: <see cref="BlockStage.Give"/>.</summary>
    public bool IsInPalette { get; init; } = true;

    /// <summary>Whether it may lie in a frame only.</summary>
    public bool IsForFrames { get; init; }

    /// <summary>How many blocks fit into it, if it is a frame with a condition.</summary>
    public int Room { get; init; } = int.MaxValue;

    /// <summary>A frame that repeats what the child lays into it. The child chooses how often, from two times on.</summary>
    /// <param name="rounds">How often it always does so; at 0 the child chooses.</param>
    public static BlockKind Repeat(int rounds = 0) => new(Loop.Repeat, node =>
    {
        var block = Rounds(node, Colors.Orange);
        block.SetNumber(Math.Max(0, rounds - PlavoRepeatCommandBlock.FewestRounds));
        return block;
    })
    {
        Choices = rounds > 0 ? [] : [.. Enumerable.Range(PlavoRepeatCommandBlock.FewestRounds, MostRounds - 1).Select(static rounds => Things.Key($"{rounds}", Colors.Orange))],
    };

    /// <summary>A frame whose blocks run until the stage ends the run.</summary>
    public static BlockKind Forever(Color? color = null) => new(Loop.Forever, node =>
    {
        var block = Rounds(node, color ?? Colors.Purple);
        block.RepeatForEver();
        return block;
    });

    /// <summary>A frame whose blocks run when a condition holds. The child chooses which.</summary>
    public static BlockKind If(Enum command, Color color, params IReadOnlyList<(Enum Condition, Picture Icon)> conditions) => new(command, node =>
    {
        var block = Frame<Drisso_PlavoIfCommandBlock>(node, color, BlockPictures.WideEdge, BlockPictures.NarrowEdge);
        var edge = Edge(block, (BlockPictures.WideEdge - block.body.Size.X) / 2);
        edge.Picture(BlockPictures.Plate, Vector2.Zero, order: -1);
        block.iconImage = edge.Picture(conditions[0].Icon, Vector2.Zero, ChoiceHeight);
        block.conditions = [.. conditions.Select(static one => (one.Condition, BlockPictures.Icon(one.Icon, ChoiceHeight)))];
        block.highlightTrue = edge.Picture(BlockPictures.Lamp(shines: true), new(0, 58), 84, order: 5);
        block.highlightFalse = edge.Picture(BlockPictures.Lamp(shines: false), new(0, 58), 84, order: 5);
        block.ClickArea = edge.Add<ClickableObject>();
        return block;
    })
    {
        Choices = [.. conditions.Select(static one => one.Icon)],
        Names = [.. conditions.Select(static one => one.Condition)],
    };

    /// <summary>A tile with a choice, and a picture for each.</summary>
    public static BlockKind Choice<T>(Enum command, Color color, params IReadOnlyList<(Enum Choice, Picture Icon)> choices) where T : PlavoSelectableCommandBlock, new() => new(command, node =>
    {
        var block = Tile<T>(node, choices[0].Icon, color);
        block.choices = [.. choices.Select(static one => (one.Choice, BlockPictures.Icon(one.Icon, IconHeight)))];
        block.ClickArea = block.Node.Add<ClickableObject>();
        return block;
    })
    {
        Choices = [.. choices.Select(static one => one.Icon)],
        Names = [.. choices.Select(static one => one.Choice)],
    };

    /// <summary>A tile with a choice: <see cref="PlavoCommandBlock.Chosen"/>.</summary>
    public static BlockKind Choice(Enum command, Color color, params IReadOnlyList<(Enum Choice, Picture Icon)> choices) =>
        Choice<PlavoSelectableCommandBlock>(command, color, choices);

    /// <summary>A tile whose command the child chooses, too: <see cref="Drisso_PlavoCommandBlock.ChosenCommand"/>.</summary>
    public static BlockKind Any(Enum command, Color color, params IReadOnlyList<(Enum Command, Picture Icon)> commands) =>
        Choice<Drisso_PlavoCommandBlock>(command, color, commands);

    /// <summary>A new block.</summary>
    public PlavoCommandBlock Make(Node parent)
    {
        var node = new Node($"{Command}", parent, active: false);
        var block = Build(node);
        (block.Command, block.IsForFrames) = (Command, IsForFrames);
        if (block is Drisso_PlavoIfCommandBlock frame)
            frame.room = Room;
        node.IsSwitchedOn = true;
        return block;
    }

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
        edge.Picture(BlockPictures.Badge, Vector2.Zero, order: -1);
        block.number = edge.Words($"{block.RepeatCount}", new(0, 22), 58, Colors.Ink);
        block.ClickArea = edge.Add<NumberArea>(area => area.frame = block);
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
