namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Puts the button for the answer, and the answer, into a stage.</summary>
public static class HintPieces
{
    private const int ButtonOrder = 600, AnswerOrder = 550;
    private const float AnswerSize = 0.7f, Edge = 50, FromTop = 190;

    /// <summary>The answer is drawn from <see cref="PlavoCodingStage.answer"/>, with the blocks of the palette. Said after both.</summary>
    /// <param name="stage">The task.</param>
    /// <param name="x">How far to the right of the middle the answer hangs, where that would hide something.</param>
    public static void AddHint(this CodingTaskStage stage, float x = 0)
    {
        var canvas = UiNodes.Canvas("hints", order: ButtonOrder, parent: stage.Node);
        canvas.SortingLayer = SortingLayers.Foreground;
        var panel = canvas.Box("coding panel");
        panel.Place(new(0.5f, 0), new(0, CodingPieces.PanelHeight / 2), new(CodingPieces.PanelWidth, CodingPieces.PanelHeight));
        var button = canvas.Image(new Sprite(Things.Button(Symbol.Hint, Colors.Yellow, 120)), "hint").Place(new(0.5f, 0), new(0, 20)).Button();
        stage.codingHintData = new(button.Node.Add<CodingHintButton>(hint => hint.hintButton = button), panel, Answer(stage, x));
    }

    private static Node Answer(CodingTaskStage stage, float x)
    {
        var root = new Node("answer", stage.Node, active: false);
        root.Add<AtEdge>(edge => (edge.Side, edge.Distance) = (new(0, 1), new(x, FromTop)));
        root.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, AnswerOrder));
        foreach (var sample in stage.Samples)
            Draw(stage, sample, new Node("sheet", root, active: sample == stage.answer));
        return root;
    }

    private static void Draw(CodingTaskStage stage, IReadOnlyList<ScriptStep> sample, Node sheet)
    {
        var line = new Node("line", sheet) { LocalScale = new(AnswerSize) }.Add<PlavoCodingScriptArea>(static line => line.spacing = BlockPictures.Spacing);
        foreach (var step in sample)
            line.Add(stage.codingController.BlockPanel.MakeGiven(step, line.Node));
        // It is only looked at.
        foreach (var choice in line.AllBlocks.OfType<ISelectableCommandBlock>())
            choice.ClickArea.Enabled = false;
        // Whoever touches a block touches the sheet.
        foreach (var block in line.AllBlocks)
            block.Node.GetOrAdd<BoxCollider>().Enabled = false;
        line.size = new(line.Width, 0);
        line.Arrange(null, null, 0);
        var size = new Vector2((line.Width * AnswerSize) + Edge, 136);
        line.body = sheet.Picture(Things.Board(size.X, size.Y), Vector2.Zero, order: -20);
        sheet.Area(size);
    }
}
