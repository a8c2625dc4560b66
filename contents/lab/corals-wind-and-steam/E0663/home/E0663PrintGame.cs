/*
 * Runs a game with two steps: tapping a card calls Select, and tapping the play button or the
 * printer's head calls Print. The chosen index ties them together: it picks the plan, what is said
 * and the clay, and decides which hints are given. Print hands the shape to the shared home, then
 * draws the layers over the plan and ends the stage. The home itself isn't shown being built: what
 * grows is a picture of the same shape.
 */
namespace Tovana.Contents.Exp.E0663;

/// <summary>The child chooses a shape, and a printer builds a home of it, layer by layer.</summary>
public sealed class E0663PrintGame : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const int Layers = 5;
    /// <summary>
    /// Five layers take 5 × (0.5 + 4.2) = 23.5 seconds, after 4 × 1.3 = 5.2 for going around. The
    /// hum keeps its own time, so change its pauses along with these.
    /// </summary>
    private const float LayerSeconds = 4.2f, GoSeconds = 0.5f, AlongSeconds = 1.3f, HumAfter = 2.7f, HumsApart = 2.9f;

    /// <summary>What is said about each shape when it is chosen for the first time.</summary>
    private static readonly string[] s_names = [E0663_SoundKey.Narration7, E0663_SoundKey.Narration6, E0663_SoundKey.Narration5, E0663_SoundKey.Narration8];

    public IReadOnlyList<Node> shapes = [];
    public Node playButton = null!;

    /// <summary>Lies around the shape that is chosen.</summary>
    public Node frame = null!;
    public PrinterFrame printer = null!;

    /// <summary>Where the home is printed, and what shows there how it will be.</summary>
    public SpriteRenderer plan = null!;
    public ClayHome home = null!;
    public SkeletonRenderer bimo = null!;
    public ParticleSystem clearEffect = null!;

    private readonly HashSet<int> _known = [];
    /// <summary>
    /// -1 until a card is tapped. Hints, card and printer head all ask for 0 or more before they
    /// treat a shape as chosen.
    /// </summary>
    private int _selectIndex = -1;

    Node IShowsOnCard.OnCard => plan.Node;

    bool IShowsOnCard.IsWorthShowing => _selectIndex >= 0;

    /// <summary>
    /// Gives nothing while the child can't act, only the play button once a shape is chosen, and
    /// all shapes before that.
    /// </summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } ? []
        : _selectIndex >= 0 ? [new Move.Tap(playButton)] : shapes.Select(static shape => new Move.Tap(shape));

    /// <summary>
    /// Only sets up the taps and the task, and returns at once. The stage ends later, when Print
    /// calls CompleteStage.
    /// </summary>
    protected override Task Run()
    {
        foreach (var (i, shape) in shapes.Index())
            WhenTapped(shape, () => Select(i));
        WhenTapped(playButton, () => Print().Forget());
        // The printer has a green button of its own.
        printer.Head.Node.Area(new(200, 120));
        // Unlike the play button, the head is in sight before a shape is chosen. Without this
        // condition Print would call home.Take(-1), which reads outside the list of shapes.
        WhenTapped(printer.Head.Node, () => Print().Forget()).ClickPredicate += (_, _) => _selectIndex >= 0;
        foreach (var shape in shapes)
            shape.PopUp();
        GiveTask(E0663_SoundKey.Narration1);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>Whoever has chosen a shape sees how it goes on.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_selectIndex < 0)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await RepeatTask(token);
        await ShowNextMove(token);
    }

    /// <summary>At first there is only the printer.</summary>
    protected override void OnCreate()
    {
        foreach (var thing in shapes.Append(playButton).Append(frame).Append(plan.Node))
            thing.IsSwitchedOn = false;
    }

    /// <summary>
    /// May run many times, as the child can change its mind until it prints. What was being said
    /// stops first, so that two names don't overlap. Add is true only for a shape not tapped
    /// before, so its name is said once.
    /// </summary>
    private void Select(int shape)
    {
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.SelectTouch);
        (_selectIndex, plan.Sprite) = (shape, new Sprite(ClayHome.Plan(shape)));
        (frame.Position, frame.IsSwitchedOn, plan.Node.IsSwitchedOn) = (shapes[shape].Position, true, true);
        plan.Node.Pulse();
        shapes[shape].Pulse(1.15f);
        SoundLoader.StopNarration();
        if (_known.Add(shape))
            SoundLoader.PlayFromKey(s_names[shape]);
        if (!playButton.IsSwitchedOn)
        {
            playButton.IsSwitchedOn = true;
            playButton.PopUp();
        }
        OpenTurn(E0663_SoundKey.Narration2);
    }

    private async Task Print()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.SelectTouch);
        // Gives the shared home its look and its outline, which the decorating needs later. It has
        // to come after a choice, while the index is valid.
        home.Take(_selectIndex);
        // The plan is left out here, because the clay hangs on its node and would fade with it.
        foreach (var thing in shapes.Append(playButton).Append(frame))
            thing.ExFadeActive(false, GoSeconds);
        SoundLoader.PlayFromKey(E0663_SoundKey.Narration3);
        var look = ClayHome.Look(_selectIndex);
        var clay = RisingPicture.Add(plan.Node, look, order: 10);
        await printer.Head.Change(ClayTool.Nozzle, Visit);
        await GoAround(Rect.Around(plan.Node.Position.AsVector2(), look.Size));
        Hum().Forget();
        for (var layer = 1; layer <= Layers; layer++)
        {
            // The upper edge of this layer. With the plan at -114 and a height of 380, each layer
            // is 76 high: the first ends at -228 and the fifth at 76, the top of the plan.
            var top = plan.Node.Position.Y - (look.Size.Y / 2) + (look.Size.Y * layer / Layers);
            await printer.Go(new(plan.Node.Position.X - (look.Size.X / 2), top + 12), GoSeconds, Visit);
            var area = Rect.FromEdges(plan.Node.Position.X - (look.Size.X / 2), top - 20, plan.Node.Position.X + (look.Size.X / 2), top);
            // Nozzle and clay get the same 4.2 seconds, and the next layer waits for both. The
            // cast keeps the fraction: without it, 1 / 5 would be 0 and the clay would rise only
            // at the last layer.
            await Task.WhenAll(printer.Head.Spray(area, null, Color.Rgb(0xD98A5F), LayerSeconds, Visit), clay.Rise((float)layer / Layers, LayerSeconds, Visit));
        }
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameClear);
        clearEffect.PlayOnce(plan.Node.Position);
        bimo.State.Set(0, "cheer", loop: true);
        await Say(E0663_SoundKey.Narration4);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>Before any clay flows one sees how large the home will be.</summary>
    private async Task GoAround(Rect area)
    {
        // Ends at the upper left and not where it began: the way down to the first layer, which
        // starts at the left, closes the outline.
        foreach (var corner in new Vector2[] { new(area.Left, area.Bottom), new(area.Right, area.Bottom), new(area.Right, area.Top), new(area.Left, area.Top) })
            await printer.Go(corner, AlongSeconds, Visit);
    }

    /// <summary>One hears it work now and then: twice the same, and then something else.</summary>
    private async Task Hum()
    {
        await Pause(HumAfter);
        for (var layer = 1; layer <= Layers; layer++)
        {
            var sound = layer % 2 == 0 ? E0663_SoundKey.PrintPlay2 : E0663_SoundKey.PrintPlay1;
            // Playing gives back how long to wait, so the second sound follows the first and
            // doesn't cover it.
            await Pause(SoundLoader.PlaySfxFromKey(sound));
            await Pause(SoundLoader.PlaySfxFromKey(sound));
            await Pause(HumsApart);
        }
    }
}
