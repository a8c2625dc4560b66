using Tovana.Contents.Math.MN452.Scripts;
using Tovana.Modules.Common.Plavo.OpenWorld;

namespace Tovana.Contents.Math.MN452;

/// <summary>A wide meadow full of bugs, and a jar.</summary>
public sealed class MN452_Stage : StageBase, IKnowsNextMoves
{
    private const float ShowSeconds = 3, BugInJar = 120;
    private const int FirstIsEnough = 3;

    public PlavoOpenWorldEntry main = null!;
    public BugHunt hunt = null!;
    public List<LoosePiece> bugs = [];
    public Container jar = null!;
    public DropPlace place = null!;
    public Modules.Common.Olmar.BackgroundDrag scroller = null!;

    /// <summary>How many are in the jar.</summary>
    public TextRenderer number = null!;

    /// <summary>Lets all bugs go again.</summary>
    public Node refreshButton = null!;

    private static readonly Vector3 s_swipe = new(350, 200, 0);

    private readonly Dictionary<LoosePiece, (Vector3 Place, Vector3 Scale)> _homes = [];

    private bool _wasSetFree;

    private int Count => place.Pieces.Count;

    protected override async Task Run()
    {
        foreach (var bug in bugs)
        {
            _homes[bug] = (bug.Node.LocalPosition, bug.Node.LocalScale);
            bug.OnBeginDragEvent += (_, _) => Take(bug);
            bug.OnDragEvent += (_, _) => scroller.AutoScroll();
            bug.OnEndDragEvent += (_, _) => scroller.SetEnableDrag(true);
            bug.Dropped += Judge;
        }
        WhenTapped(refreshButton, SetFree);
        var camera = Game.Screen.MainCamera!;
        camera.Node.MoveXTo(scroller.maxPositionX, ShowSeconds).Ease(Ease.InOutQuad);
        await Say(MN452_SoundKey.kr_m_na_206_03);
        camera.Node.MoveXTo(0, 0.8f).Ease(Ease.InOutQuad);
        await Pause(0.8f);
        OpenTurn();
    }

    protected override void OnCreate() => refreshButton.IsSwitchedOn = false;

    /// <summary>Whoever has found those that are near hears that there are more, and sees how the meadow is pulled.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_wasSetFree || Count < FirstIsEnough || Count == hunt.Bugs)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await Remind(MN452_SoundKey.kr_mn452_na_02_b, token);
        var view = Game.Screen.MainCamera!.Node.Position;
        if (HandGuideUtils.Drag(shareData?.HandGuide, view + s_swipe, view - s_swipe, ShowSeconds) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>A few bugs are enough for whoever only wants to see the end, or lets them go again.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        var view = Game.Screen.MainCamera!.Node.Position.X;
        var near = bugs.Where(bug => bug.IsLoose && IsInReach(bug.Node.Position, view)).MinBy(bug => MathF.Abs(bug.Node.Position.X - view));
        return _wasSetFree || Count >= FirstIsEnough || near is null ? [new Move.Confirm()] : [new Move.Drag(near.Node, () => place.Node.Position)];
    }

    /// <summary>Whether it is on the screen, and neither behind the jar nor behind what stands beside it.</summary>
    private static bool IsInReach(Vector3 bug, float view) => MathF.Abs(bug.X - view) is < 600 and var aside && (bug.Y > 0 || aside > 480);

    /// <summary>At the edge of the screen the meadow goes on by itself while a bug is carried.</summary>
    private void Take(LoosePiece bug)
    {
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_insectclick_05);
        scroller.SetEnableDrag(false);
        bug.Node.Get<SkeletonRenderer>()!.State.Set(0, "move", loop: true);
    }

    private void Judge(Drop drop)
    {
        var bug = drop.Piece.Node;
        bug.Get<SkeletonRenderer>()!.State.Set(0, "idle", loop: true);
        if (!drop.IsRight)
            return;
        Hit();
        bug.ScaleTo(BugInJar / MathF.Max(BugInJar, bug.Get<SkeletonRenderer>()!.LocalBounds.Width), 0.2f);
        // The jar travels with the view, and takes them along.
        jar.Lay(bug);
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_insectsuccess_05);
        number.Text = $"{Count * hunt.Each}";
        number.Node.Pulse(1.4f);
        refreshButton.IsSwitchedOn = true;
        if (Count == 1)
            main.OfferEnd(() => End().Forget());
        Tell().Forget();
    }

    private async Task Tell()
    {
        var isFull = Count == hunt.Bugs;
        await Say(hunt.KeyOf(Count));
        if (isFull)
            await Say(MN452_SoundKey.kr_mn452_na_05_b);
    }

    private void SetFree()
    {
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_refresh_06);
        foreach (var bug in place.Pieces.ToArray())
        {
            bug.Node.SetParent(Node);
            bug.Node.ScaleTo(_homes[bug].Scale, 0.5f);
            bug.KeepHome(_homes[bug].Place);
            bug.GoHome(1).Forget();
        }
        _wasSetFree = true;
        number.Text = "0";
        refreshButton.IsSwitchedOn = false;
    }

    private async Task End()
    {
        if (!Interact!.CanInteract)
            return;
        Interact.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MN452_SoundKey.mn452_insectcontainerlid_06);
        refreshButton.IsSwitchedOn = false;
        await jar.Close();
        number.Node.Pulse(1.5f, 1);
        await Say(MN452_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }
}
