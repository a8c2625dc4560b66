namespace Tovana.Contents.Exp.E1563;

/// <summary>The child chooses what the new sunshade looks like, and sees each one on the mast at once.</summary>
public sealed class E1563_DesignStage : StageBase, IShowsOnCard
{
    private const float PopSeconds = 0.6f, HideSeconds = 0.4f, LookSeconds = 1;

    /// <summary>A card for each shape, in their order, and what is said of it.</summary>
    public TellingThings buttonList = null!;
    public IReadOnlyDictionary<Node, (ShadeShape Shape, string Line)> shapes = new Dictionary<Node, (ShadeShape, string)>();

    /// <summary>What is seen until the first choice, and the sunshade after it.</summary>
    public Node mast = null!;
    public SkeletonRenderer shade = null!;
    public SkeletonRenderer dodu = null!;
    public ShadeChoice choice = null!;

    Node IShowsOnCard.OnCard => shade.Node;

    bool IShowsOnCard.IsWorthShowing => shade.Node.IsActive;

    protected override bool IsAllRight => true;

    protected override async Task Run()
    {
        dodu.State.PlayOnce("talk");
        GiveTask(E1563_SoundKey.Pong1);
        var chosen = buttonList.Choose(Show, E1563_SoundKey.Pong1, Visit);
        ShowStep();
        choice.Shape = shapes[await chosen].Shape;
        foreach (var card in shapes.Keys)
            card.ExFadeActive(false, HideSeconds);
        await Pause(LookSeconds);
        dodu.State.PlayOnce("correct");
        await Say(E1563_SoundKey.Pong3);
        CompleteStage();
    }

    private Task Show(Node card)
    {
        var (shape, line) = shapes[card];
        SoundLoader.PlaySfxFromKey(E1563_SoundKey.MapTile);
        mast.IsSwitchedOn = false;
        shade.Node.IsSwitchedOn = true;
        shade.Turn(shape);
        shade.Node.PopUp(PopSeconds);
        return Say(line);
    }
}
