/*
 * Lets the child pair a ham slice with a cheese slice until no slices are left. OnCreate hides the
 * pieces, and Run brings them in and gives the task. From then on taps drive the stage: Tap keeps
 * the first slice chosen, refuses a second one from the same grill, and hands a pair that makes
 * Total to Serve. Progress is held in the slices' IsSelected and the grills' lists, from which
 * choices, hints and the end are read. Serve reopens the turn or completes the stage.
 */
namespace Tovana.Contents.Math.MO414;

/// <summary>The child finds a ham toast and a cheese toast that make five together, until both grills are empty.</summary>
public sealed class MO414Stage : AskingStage, IKnowsNextMoves
{
    public const int Total = 5;

    /// <summary>
    /// BelowScreen is taken off in OnCreate and added again in Run, so both must use the same value
    /// for the grills to end where they were laid out.
    /// </summary>
    private const float BelowScreen = 900, GrillSeconds = 1, DishSeconds = 0.6f, OnDish = 0.55f, BesideOnDish = 80, FarAway = 1700;

    /// <summary>The sums by the number on the ham toast, from one on.</summary>
    private static readonly string[] s_sums = [MO414_SoundKey.kr_mo415_na_12, MO414_SoundKey.kr_mo415_na_06, MO414_SoundKey.kr_mo415_na_08, MO414_SoundKey.kr_mo420_na_05];

    /// <summary>Who grills.</summary>
    public SkeletonRenderer character = null!;

    /// <summary>Shows what two slices shall make.</summary>
    public Node number = null!;

    /// <summary>Ham on the left, cheese on the right.</summary>
    public MO414Grill grillLeft = null!, grillRight = null!;

    /// <summary>Takes two slices to whoever is hungry.</summary>
    public Node dish = null!;

    private Vector3 _dishPlace;

    protected override bool KeepsMistakes => false;

    protected override bool RingsAtEnd => true;

    protected override float SecondsAfterMistake => 0;

    protected override IEnumerable<Node> Choices => Toasts.Where(static toast => !toast.IsSelected).Select(static toast => toast.Node);

    /// <summary>Whoever has one slice is asked for the other.</summary>
    protected override bool IsBegun => Toasts.Any(static toast => toast.IsSelected) && FindCorrectToast() is not null;

    private MO414Grill[] Grills => [grillLeft, grillRight];

    /// <summary>
    /// Read anew at each use, so a slice that LayOnDish takes off its list is gone at once from the
    /// choices, the hints and the test for the end. Ham comes before cheese.
    /// </summary>
    private IEnumerable<MO414Toast> Toasts => Grills.SelectMany(static grill => grill.toasts);

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        var isChosen = Toasts.Any(static toast => toast.IsSelected);
        var next = isChosen ? FindCorrectToast() : grillLeft.toasts.FirstOrDefault();
        return next is null ? [] : [new Move.Tap(next.Node)];
    }

    protected override async Task Run()
    {
        // Either kind may be tapped first, so each pair is learned both ways: ham 2 with cheese 4
        // gives (2, 4) and (4, 2).
        WrongPair.Learn(from one in Toasts from other in Toasts where IsHam(one.Node) != IsHam(other.Node) select (one.value, other.value), Total).Forget();
        // Started but not awaited here, so he waves and the grills rise while the greeting plays;
        // the task waits for its end further down.
        var greeted = IsFirstStage ? Say(MO414_SoundKey.kr_mo414_na_01) : Task.CompletedTask;
        // He waves when he can be seen.
        await Pause(IsFirstStage ? 1 : 0);
        character.State.PlayOnce("greeting");
        await Pause(IsFirstStage ? 2 : 1);
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.mn607_08_pop);
        PopUp(number);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.mn607_09_whoosh);
        foreach (var grill in Grills)
            grill.Node.MoveBy(new(0, BelowScreen), GrillSeconds).Ease(Ease.OutBack);
        await Task.WhenAll(greeted, Pause(GrillSeconds));
        // Large enough to be touched at once.
        foreach (var toast in Toasts)
            toast.Node.PopUp(from: 0.7f);
        GiveTask(task, grillLeft.Node, grillRight.Node, number);
    }

    protected override void OnCreate()
    {
        _dishPlace = dish.Position;
        (number.IsSwitchedOn, dish.IsSwitchedOn) = (false, false);
        foreach (var grill in Grills)
            grill.Node.LocalPosition -= new Vector3(0, BelowScreen, 0);
        foreach (var toast in Toasts)
            toast.Node.IsSwitchedOn = false;
        foreach (var toast in Toasts)
            WhenTapped(toast.Node, () => Tap(toast));
    }

    private void Tap(MO414Toast toast)
    {
        var grill = grillLeft.toasts.Contains(toast) ? grillLeft : grillRight;
        // The chosen slice itself ends up here too: tapping it again counts as a mistake and
        // doesn't release it.
        if (grill.Selected is { } chosen)
        {
            if (toast != chosen)
                Sizzle(toast);
            Refuse(toast);
            MissAndReply(grill == grillLeft ? MO414_SoundKey.kr_mo414_na_04 : MO414_SoundKey.kr_mo414_na_03).Forget();
            // One sees which slice the words speak of.
            chosen.Node.Pulse(1.2f, 0.6f, 2);
            Help();
            return;
        }
        Sizzle(toast);
        toast.Select(true);
        if (grillLeft.Selected is not { } ham || grillRight.Selected is not { } cheese)
            return;
        if (ham.value + cheese.value == Total)
            Serve(ham, cheese).Forget();
        else
        {
            // Only the second slice goes back; the first one stays chosen.
            var first = toast == ham ? cheese : ham;
            // LetGo clears IsSelected before its first wait, so Help below finds just the first
            // slice chosen and points to its partner. With both still chosen, the ham would be
            // taken as the chosen one, even if it was the wrong tap.
            toast.LetGo().Forget();
            Refuse(toast);
            MissAndReply(async () =>
            {
                await Say(MO414_SoundKey.kr_mo414_fch_01);
                await Explain(WrongPair.Tell(first.value, toast.value, Total), first.Node, toast.Node);
            }).Forget();
            Help();
        }
    }

    private static void Sizzle(MO414Toast toast)
    {
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.lm407_02_point);
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.mo414_toast);
        toast.Node.Pulse(1.12f);
    }

    /// <summary>The slice of the other kind that goes with the chosen one.</summary>
    private MO414Toast? FindCorrectToast()
    {
        // Needs a chosen slice: First throws without one, which is why IsBegun and NextMoves ask
        // Any before they call this.
        var chosen = Toasts.First(static toast => toast.IsSelected);
        var others = grillLeft.toasts.Contains(chosen) ? grillRight : grillLeft;
        return others.toasts.Find(toast => toast.value + chosen.value == Total);
    }

    private bool IsHam(Node toast) => grillLeft.toasts.Exists(ham => ham.Node == toast);

    private void Refuse(MO414Toast toast)
    {
        toast.Fuss();
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.c0361_12_blockfail);
        character.State.PlayOnce("wrong");
    }

    private void Help()
    {
        if (FindCorrectToast() is { } right)
            SwellForHelp(right.Node);
    }

    private async Task Serve(MO414Toast ham, MO414Toast cheese)
    {
        // This runs within the tap itself, before the first wait, so the turn is closed before
        // another tap can come in.
        CloseTurn();
        Hit();
        await Pause(0.5f);
        character.State.PlayOnce("correct");
        foreach (var toast in new[] { ham, cheese })
            Node.Effect(Particles.Stars, order: 40).PlayOnce(toast.Node.Position);
        await Task.WhenAll(Say(MO414_SoundKey.kr_mo414_fch_03), Pause(1.5f));
        // Ham 2 takes the second key. The index holds for ham from 1 to 4, so other numbers or
        // another Total need other keys.
        await Task.WhenAll(Explain(s_sums[ham.value - 1], ham.Node, cheese.Node, number), Pause(2.5f));
        number.Pulse(1.3f, 1);
        await Pause(2.5f);
        await LayOnDish(ham, cheese);
        if (Toasts.Any())
        {
            await Pause(1);
            foreach (var grill in Grills)
                grill.Refresh(instantly: false);
            ReopenTurn();
            await Pause(1);
            // The turn is open again while the dish leaves. The dish is free in time, as the sweep
            // lasts 1 second and the next Serve takes at least 7 before it needs it.
            TakeAway(ham, cheese);
            return;
        }
        // The last plate is for the cook.
        PopUp(Grills.Select(static grill => grill.nothing));
        character.State.PlayOnce("clear");
        await CompleteStage(MO414_SoundKey.mn401_02_stageclear);
    }

    private async Task LayOnDish(MO414Toast ham, MO414Toast cheese)
    {
        dish.Position = _dishPlace;
        PopUp(dish);
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.mo414_complete);
        await Pause(0.5f);
        grillLeft.toasts.Remove(ham);
        grillRight.toasts.Remove(cheese);
        foreach (var (toast, side) in new[] { (ham, -1), (cheese, 1) })
        {
            // Ends the wobble, a pulse on the same Place that is moved and scaled next.
            toast.Select(false);
            toast.Node.Get<ClickableObject>()!.Enabled = false;
            toast.Place.SetParent(dish);
            toast.Place.MoveLocalTo(new Vector3(side * BesideOnDish, 80, 0), DishSeconds).Ease(Ease.InOutQuad);
            toast.Place.ScaleTo(OnDish, DishSeconds);
        }
        await Pause(DishSeconds);
    }

    private void TakeAway(MO414Toast ham, MO414Toast cheese)
    {
        SoundLoader.PlaySfxFromKey(MO414_SoundKey.mn607_09_whoosh);
        dish.MoveBy(new(-FarAway, 0), 1).Ease(Ease.InQuad).OnComplete(() =>
        {
            ham.Place.Destroy();
            cheese.Place.Destroy();
            dish.IsSwitchedOn = false;
        });
    }
}
