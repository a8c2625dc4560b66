namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// Puts all that a child needs to build a script into a stage: a panel at the lower edge of the screen with the script, the play button and
/// the blocks. It waits out of sight until <see cref="PlavoCodingUIPanel.SetShowStateWidthTween"/> brings it.
/// </summary>
public static class CodingPieces
{
    internal const float PanelWidth = 1400, PanelHeight = 330, PlaySize = 160;

    private const int PanelOrder = 500;
    private const float TrayHeight = 160, PaletteY = 78, PlayX = 592, Hidden = -PanelHeight - 60;
    internal const float Left = -680, Right = 490, SlotApart = 140, BetweenTrays = 20, TrayY = 240;

    private const float ButtonApart = 114, ChoicesHeight = 144, LoopWidth = 300;

    /// <summary>How the button looks that runs a script, and how while it can stop one.</summary>
    internal static Picture PlayButton { get; } = Things.Button(Symbol.Play, Colors.Green, 140);

    internal static Picture PauseButton { get; } = Things.Button(Symbol.Pause, Colors.Orange, 140);

    /// <summary>One free script.</summary>
    public static void AddCoding(this PlavoCodingStage stage, params IReadOnlyList<BlockKind> kinds)
    {
        var panel = AddPanel(stage);
        Begin<PlavoCodingController>(stage, kinds, controller => (controller.scriptArea, controller.simulationBlock) = (Tray(panel, Left, Right), Ghost(panel)));
    }

    /// <summary>A script, and beside it a block that runs for ever.</summary>
    public static void AddLoopCoding(this PlavoLoopCodingStage stage, BlockKind loop, params IReadOnlyList<BlockKind> kinds) => stage.AddLoopCoding(loop, null, kinds);

    /// <param name="room">How many blocks the script has room for. In a full one a new block takes the place of another.</param>
    internal static void AddLoopCoding(this PlavoLoopCodingStage stage, BlockKind loop, int? room, IReadOnlyList<BlockKind> kinds)
    {
        var panel = AddPanel(stage);
        var width = room is { } blocks ? (blocks * (BlockPictures.TileSize + BlockPictures.Spacing)) + BlockPictures.Spacing : Right - Left - LoopWidth - BetweenTrays;
        // A short one lies in the middle.
        var left = (Left + Right - LoopWidth - BetweenTrays - width) / 2;
        var frame = (PlavoCommandBlockContainer)BlockKind.Forever().Make(Tray(panel, left, left + LoopWidth).Node);
        stage.loopBlock = loop.Make(frame.Node);
        frame.Add(stage.loopBlock);
        frame.Arrange(null, null, 0);
        frame.IsGiven = stage.loopBlock.IsGiven = true;
        Begin<PlavoCodingController>(stage, kinds, controller =>
        {
            (controller.scriptArea, controller.simulationBlock) = (Tray(panel, left + LoopWidth + BetweenTrays, left + LoopWidth + BetweenTrays + width), Ghost(panel));
            controller.scriptArea.exchanges = room is not null;
        });
    }

    /// <summary>Two scripts side by side; either can be locked.</summary>
    public static Drisso_PlavoMultiStreamCodingController AddTwoScripts(this PlavoCodingStage stage, params IReadOnlyList<BlockKind> kinds)
    {
        const float Middle = (Left + Right) / 2;
        var panel = AddPanel(stage);
        return Begin<Drisso_PlavoMultiStreamCodingController>(stage, kinds, controller =>
        {
            controller.scriptAreas = [Tray(panel, Left, Middle - (BetweenTrays / 2)), Tray(panel, Middle + (BetweenTrays / 2), Right)];
            controller.simulationBlock = Ghost(panel);
            controller.streamLockImages = [.. controller.scriptAreas.Select(static area =>
            {
                var cover = BlockPictures.Lock(area.size.X, area.size.Y);
                var node = area.Node.Picture(cover, Vector2.Zero, order: 40).Node;
                node.IsSwitchedOn = false;
                return node;
            })];
        });
    }

    /// <summary>So many slots, each for one block.</summary>
    public static void AddSlots(this PlavoCodingStage stage, int slots, params IReadOnlyList<BlockKind> kinds)
    {
        var panel = AddPanel(stage);
        var tray = TrayPicture(panel, Left, Right);
        var row = new Node("slots", panel) { LocalPosition = tray.Node.LocalPosition };
        var places = Arrange.Row(slots, SlotApart).Select(at => row.Picture(BlockPictures.Slot, at, order: -15).Node.Add<PlavoCodingSlot>(static slot => slot.width = BlockPictures.TileSize)).ToArray();
        Begin<PlavoCodingSlotController>(stage, kinds, controller => controller.slotContainer = row.Add<PlavoCodingSlotContainer>(container => (container.body, container.slots) = (tray, places)));
    }

    /// <summary>A script of at most so many blocks, which push one another aside.</summary>
    public static void AddProgram(this PlavoCodingStage stage, int slots, params IReadOnlyList<BlockKind> kinds) => stage.AddWideProgram(slots, slots, kinds);

    /// <summary>The same with more room than its blocks need.</summary>
    /// <param name="width">How many blocks are as wide as the script: a frame needs more room than one.</param>
    public static void AddWideProgram(this PlavoCodingStage stage, int slots, int width, params IReadOnlyList<BlockKind> kinds)
    {
        var panel = AddPanel(stage);
        if (stage is PlavoCodingPrograming_Stage program)
            program.hasRunButtons = true;
        Begin<PlavoCodingController>(stage, kinds, controller =>
        {
            var area = Tray(panel, Left, Right);
            LimitRoom(area, slots, area.body.Node, width);
            (controller.scriptArea, controller.simulationBlock) = (area, Ghost(panel));
        });
    }

    /// <summary>The choices of a command, side by side. Those that its kind knows come by themselves.</summary>
    public static PlavoCommandBlockSelectPanel AddChoices(this BlockStage stage, Enum command, params IReadOnlyList<Picture> choices) =>
        stage.commandBlockSelectPanelDict[command] = stage.codingUIPanel.Node.Choices(choices, BlockPictures.Choices);

    /// <summary>A bubble with things to choose from. It waits until it is shown.</summary>
    public static PlavoCommandBlockSelectPanel Choices(this Node parent, IReadOnlyList<Picture> choices) => parent.Choices(choices, static (width, height) => Things.SpeechBubble(width, height, 0));

    private static PlavoCommandBlockSelectPanel Choices(this Node parent, IReadOnlyList<Picture> choices, Func<float, float, Picture> draw)
    {
        var node = new Node("choices", parent, active: false);
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 150));
        var panel = node.Add<PlavoCommandBlockSelectPanel>();
        var bubble = draw((choices.Count * ButtonApart) + 36, ChoicesHeight);
        panel.panelArea = node.Picture(bubble, Vector2.Zero);
        panel.panelArea.Node.Area(bubble.Size);
        panel.buttons = [.. Arrange.Row(choices.Count, ButtonApart).Zip(choices, (at, choice) => CodingButton.Add(node, choice, at, 106, order: 1))];
        return panel;
    }

    /// <summary>The panel, without anything on it.</summary>
    internal static Node AddEmptyPanel(BlockStage stage)
    {
        var edge = new Node("coding", stage.Node).Add<AtEdge>(static edge => edge.Side = new(0, -1)).Node;
        edge.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, PanelOrder));
        var panel = new Node("panel", edge) { LocalPosition = new(0, Hidden, 0) };
        stage.codingUIPanel = panel.Add<PlavoCodingUIPanel>(static own => own.heightByShowState = new Dictionary<PlavoCodingUIPanel.EShowState, float>
        {
            [PlavoCodingUIPanel.EShowState.Show] = 0,
            [PlavoCodingUIPanel.EShowState.Hide] = Hidden,
            [PlavoCodingUIPanel.EShowState.ShowOnlyScriptArea] = (TrayHeight / 2) + 14 - TrayY,
        });
        stage.codingUIPanel.board = panel.Picture(BlockPictures.Panel(PanelWidth, PanelHeight), new(0, PanelHeight / 2), PanelHeight, order: -20);
        var smoke = new Node("smoke", stage.Node);
        stage.blockDestroyParticlePool = smoke.Add<PlavoParticleComponentPool>(pool => pool.prefab = smoke.Effect(Particles.Puff));
        return panel;
    }

    /// <summary>The palette, and the hand that carries its blocks to where the controller lets them lie.</summary>
    internal static T Begin<T>(BlockStage stage, IReadOnlyList<BlockKind> kinds, Action<T> set) where T : BlockController, new()
    {
        var panel = stage.codingUIPanel.Node;
        var controller = panel.Add<T>(controller =>
        {
            controller.blockPanel = new Node("palette", panel) { LocalPosition = new(0, PaletteY, 0) }.Add<PlavoCommandBlockPanel>(palette => palette.kinds = kinds);
            controller.dragParent = new Node("hand", panel);
            set(controller);
        });
        stage.codingController = controller;
        foreach (var kind in kinds.Where(static kind => kind.Choices.Count > 0))
            stage.AddChoices(kind.Command, kind.Choices);
        return controller;
    }

    private static Node AddPanel(PlavoCodingStage stage)
    {
        var panel = AddEmptyPanel(stage);
        stage.playButton = CodingButton.Add(panel, PlayButton, new(PlayX, TrayY), PlaySize);
        stage.scriptBar = Bar(panel);
        return panel;
    }

    /// <summary>So many blocks fit in, and one sees their places.</summary>
    internal static void LimitRoom(PlavoCodingScriptArea area, int slots, Node places, int width)
    {
        foreach (var at in Arrange.Row(width, SlotApart).Take(slots))
            places.Picture(BlockPictures.Slot, at, order: -15);
        (area.room, area.spacing, area.size) = (slots, SlotApart - BlockPictures.TileSize, new((width * SlotApart) - SlotApart + BlockPictures.TileSize, TrayHeight));
    }

    /// <summary>Takes all blocks out of the script. It stands below the play button, and is out of sight while a script runs.</summary>
    internal static CodingButton AddClearButton(PlavoCodingUIPanel panel) => CodingButton.Add(panel.Node, Things.Button(Symbol.Eraser, Colors.Blue, 110), new(PlayX, PaletteY), 116);

    private static SpriteRenderer TrayPicture(Node panel, float left, float right)
    {
        var picture = BlockPictures.Tray(right - left + 20, TrayHeight);
        return panel.Picture(picture, new((left + right) / 2, TrayY), TrayHeight, order: -19);
    }

    internal static PlavoCodingScriptArea Tray(Node panel, float left, float right)
    {
        var tray = TrayPicture(panel, left, right);
        return new Node("script", panel) { LocalPosition = tray.Node.LocalPosition }.Add<PlavoCodingScriptArea>(area =>
            (area.body, area.size, area.spacing) = (tray, new(right - left, TrayHeight), BlockPictures.Spacing));
    }

    internal static PlavoCodingScriptBar Bar(Node panel)
    {
        var node = new Node("bar", panel) { LocalPosition = new(0, TrayY, 0) };
        return node.Add<PlavoCodingScriptBar>(bar =>
        {
            bar.barBack = node.Picture(BlockPictures.BarBack, Vector2.Zero, order: -10).Node;
            bar.barFront = node.Picture(BlockPictures.BarFront, new(0, TrayHeight / 2), order: 20).Node;
        });
    }

    internal static PlavoSimulationBlock Ghost(Node panel)
    {
        var node = new Node("ghost", panel);
        return node.Add<PlavoSimulationBlock>(ghost => ghost.image = node.Add<SpriteRenderer>(static image => image.SortingLayer = SortingLayers.Object));
    }
}
