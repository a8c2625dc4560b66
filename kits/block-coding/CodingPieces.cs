using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Puts all that a child needs to build a script into a stage.</summary>
public static class CodingPieces
{
    private const int PanelOrder = 500, MostRounds = 5;
    internal const float PanelWidth = 1400, PanelHeight = 330;

    private const float TrayHeight = 160, TrayY = 240, TrayX = -95, PaletteY = 78, PlayX = 592, ButtonApart = 104;

    private static readonly Vector2 s_tray = new(1170, TrayHeight);

    /// <summary>
    /// The panel at the lower edge of the screen: the script, the play button and these kinds of blocks. It waits out of sight until
    /// <see cref="PlavoCodingUIPanel.SetShowStateWidthTween"/> brings it.
    /// </summary>
    public static void AddCoding(this PlavoCodingStage stage, params IReadOnlyList<BlockKind> kinds)
    {
        var edge = new Node("coding", stage.Node).Add<AtEdge>(static edge => edge.Side = new(0, -1)).Node;
        edge.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, PanelOrder));
        stage.codingUIPanel = new Node("panel", edge) { LocalPosition = new(0, -PanelHeight - 60, 0) }.Add<PlavoCodingUIPanel>(static panel =>
            panel.heightByShowState = new Dictionary<PlavoCodingUIPanel.EShowState, float>
            {
                [PlavoCodingUIPanel.EShowState.Show] = 0,
                [PlavoCodingUIPanel.EShowState.Hide] = -PanelHeight - 60,
                [PlavoCodingUIPanel.EShowState.ShowOnlyScriptArea] = -TrayY + (TrayHeight / 2) + 14,
            });
        var panel = stage.codingUIPanel.Node;
        panel.Picture(BlockPictures.Panel(PanelWidth, PanelHeight), new(0, PanelHeight / 2), PanelHeight, order: -20);
        var tray = panel.Picture(BlockPictures.Tray(s_tray.X + 20, s_tray.Y), new(TrayX, TrayY), s_tray.Y, order: -19);
        stage.playButton = CodingButton.Add(panel, Things.Button(Symbol.Play, Colors.Green, 140), new(PlayX, TrayY), 160);

        stage.scriptBar = Bar(panel);
        stage.codingController = panel.Add<PlavoCodingController>(controller =>
        {
            controller.blockPanel = new Node("palette", panel) { LocalPosition = new(0, PaletteY, 0) }.Add<PlavoCommandBlockPanel>(palette => palette.kinds = kinds);
            controller.scriptArea = new Node("script", panel) { LocalPosition = new(TrayX, TrayY, 0) }.Add<PlavoCodingScriptArea>(area =>
                (area.body, area.size, area.spacing) = (tray, s_tray, BlockPictures.Spacing));
            controller.dragParent = new Node("hand", panel);
            controller.simulationBlock = Ghost(panel);
        });
        var smoke = new Node("smoke", stage.Node);
        stage.blockDestroyParticlePool = smoke.Add<PlavoParticleComponentPool>(pool => pool.prefab = smoke.Effect(Particles.Puff));
    }

    /// <summary>Lets the child choose how often a frame repeats, from two times on.</summary>
    public static PlavoCommandBlockSelectPanel AddRounds(this PlavoCodingStage stage, Enum command, int most = MostRounds) =>
        stage.AddChoices(command, [.. Enumerable.Range(PlavoRepeatCommandBlock.FewestRounds, most - 1).Select(static rounds => Things.Key($"{rounds}", Colors.Orange))]);

    /// <summary>The choices of a command, side by side.</summary>
    public static PlavoCommandBlockSelectPanel AddChoices(this PlavoCodingStage stage, Enum command, params IReadOnlyList<Picture> choices)
    {
        var node = new Node("choices", stage.codingUIPanel.Node, active: false);
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 50));
        var panel = node.Add<PlavoCommandBlockSelectPanel>();
        var bubble = Things.SpeechBubble((choices.Count * ButtonApart) + 40, 136, 0);
        panel.panelArea = node.Picture(bubble, Vector2.Zero, bubble.Size.Y);
        panel.panelArea.Node.Area(bubble.Size);
        panel.buttons = [.. choices.Select((choice, i) => CodingButton.Add(node, choice, new((i - ((choices.Count - 1) / 2f)) * ButtonApart, 0), 96, order: 1))];
        return stage.commandBlockSelectPanelDict[Convert.ToInt32(command, null)] = panel;
    }

    private static PlavoCodingScriptBar Bar(Node panel)
    {
        var node = new Node("bar", panel) { LocalPosition = new(0, TrayY, 0) };
        return node.Add<PlavoCodingScriptBar>(bar =>
        {
            bar.barBack = node.Picture(BlockPictures.BarBack, Vector2.Zero, BlockPictures.BarBack.Size.Y, order: -10).Node;
            bar.barFront = node.Picture(BlockPictures.BarFront, new(0, TrayHeight / 2), BlockPictures.BarFront.Size.Y, order: 20).Node;
        });
    }

    private static PlavoSimulationBlock Ghost(Node panel)
    {
        var node = new Node("ghost", panel);
        return node.Add<PlavoSimulationBlock>(ghost => ghost.image = node.Add<SpriteRenderer>(static image => image.SortingLayer = SortingLayers.Object));
    }
}
