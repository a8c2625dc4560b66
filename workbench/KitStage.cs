namespace Tovana.SchoolDebug;

/// <summary>A table on which one piece of a kit lies at a time, with buttons and sliders of its own.</summary>
public sealed class KitStage : ToolStage
{
    public IReadOnlyList<(string Name, Action<KitStage> Show)> pieces = [];

    /// <summary>What lies on it belongs below this node, and goes when another piece is chosen.</summary>
    public Node Table { get; private set; } = null!;

    /// <summary>The same for parts of an interface.</summary>
    public UiRect Board { get; private set; } = null!;

    /// <summary>A picture on the table that can be touched.</summary>
    public Node Thing(string picture, float x = 0, float y = 0, float size = 230)
    {
        var thing = Table.Picture(Pictures.Get(picture), new(x, y), size, order: 10).Node;
        thing.Area(new(size));
        return thing;
    }

    /// <summary>Lets a stage or a group that lies on the table have its turn.</summary>
    /// <param name="stage">The stage.</param>
    /// <param name="share">What its stages share, if that is more than the table has.</param>
    public async Task Play(StageBase stage, ShareData? share = null)
    {
        stage.Initialize(ResourceCode, share ?? shareData);
        await stage.Load(ResourceCode);
        stage.ActivateStage();
        stage.StartStage(_ => Text = "It is over.");
    }

    protected override Task Run()
    {
        OpenTurn();
        List(pieces.Select(piece => (piece.Name, (Action)(() => Show(piece.Name, piece.Show)))));
        Show(pieces[0].Name, pieces[0].Show);
        return Task.CompletedTask;
    }

    private void Show(string name, Action<KitStage> show)
    {
        ClearControls();
        Table?.DestroyNow();
        Board?.Node.DestroyNow();
        Table = new Node("Table", Node);
        Board = Canvas.Box("Board").Fill();
        // The list and the buttons stay within reach.
        Board.Node.SiblingIndex = 0;
        Text = name;
        show(this);
    }
}
