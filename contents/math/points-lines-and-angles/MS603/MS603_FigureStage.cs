namespace Tovana.Contents.Math.MS603.Scripts;

/// <summary>The child touches the angles of a figure, counts them so, and hears its name.</summary>
public sealed class MS603_FigureStage : AskingStage, IKnowsNextMoves
{
    private const float DigitSize = 74, DrawSeconds = 2, ArcSeconds = 0.5f, FillSeconds = 0.4f;

    public LivingShape shape = null!;
    public ShapeLights lights = null!;

    /// <summary>The angles at the corners, in their order.</summary>
    public List<AngleMark> angles = [];

    /// <summary>The keys of what is said first, and of the figure's name.</summary>
    public string opening = "", name = "";

    private int _found;

    protected override IEnumerable<Node> Choices => angles.Where(static angle => angle.Between == 0).Select(static angle => angle.Node);

    protected override bool IsAllRight => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? Choices.Select(static angle => new Move.Tap(angle)) : [];

    protected override async Task Run()
    {
        foreach (var angle in angles)
            WhenTapped(angle.Node, () => Touch(angle).Forget());
        Node.Add<CountingFinger>(finger => finger.left = () => Choices);
        foreach (var side in lights.Sides)
            WhenTapped(side, () => SoundLoader.PlayFromKey(MS603_SoundKey.NoCorner));
        shape.Figure.State.PlayOnce("greeting");
        lights.Light(lights.Corners, MS603_SoundKey.lineOn);
        foreach (var angle in angles)
        {
            angle.DrawFirst(DrawSeconds);
            angle.DrawSecond(DrawSeconds);
            angle.DrawArc(ArcSeconds).After(DrawSeconds);
        }
        // One sees all angles before one is asked for them.
        await Task.WhenAll(Say(opening), Pause(DrawSeconds + ArcSeconds));
        lights.Darken();
        task = MS603_SoundKey.narr_14;
        GiveTask(task);
    }

    private async Task Touch(AngleMark angle)
    {
        if (angle.Between > 0)
            return;
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MS603_SoundKey.success);
        angle.Between = 0.01f;
        angle.HasHeads = false;
        angle.Fill(FillSeconds);
        Burst(angle.Node);
        var digit = angle.Node.Words($"{_found + 1}", angle.Middle * angle.Length * 0.34f, DigitSize, Colors.Ink, angle.SortingOrder + 1);
        digit.Node.PopUp();
        var number = MS603_SoundKey.Count[_found++];
        if (_found < angles.Count)
        {
            await GoOn(() => Say(number));
            return;
        }
        Say(number).Forget();
        await Pause(1);
        foreach (var each in angles)
            each.Node.Pulse(1.1f, 1, 2);
        shape.Figure.State.PlayOnce("correct");
        await Say(name);
        // After the last figure the whole lecture is cheered.
        if (!IsLastStage)
            await MS603_Clear.Play(Node, Visit);
        CompleteStage();
    }
}
