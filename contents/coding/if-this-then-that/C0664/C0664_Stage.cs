using static Tovana.Contents.Coding.C0664.C0664_Object;

namespace Tovana.Contents.Coding.C0664;

/// <summary>A drone flies up a tower, and does at its windows what the child has told it. The task is done when all of them are clean.</summary>
public sealed class C0664_Stage : CodingTaskStage, IShowsOnCard
{
    /// <summary>How far the drone is to the left of a window's edge when its tools begin there.</summary>
    public const float Reach = 118;

    private const float UpSeconds = 1, SweepSeconds = 1, BackSeconds = 1, FarBelow = 400, MistakeShare = 1 / 3f, ToolSeconds = 0.8f;
    private const int FirstSpray = 2;

    private static readonly string[] s_tasks = [C0664_SoundKey.kr_c0664_po_08, C0664_SoundKey.Task2, C0664_SoundKey.kr_c0664_po_09, C0664_SoundKey.Task4, C0664_SoundKey.kr_c0664_po_10];
    private static readonly string[] s_ends = [C0664_SoundKey.kr_c0664_po_12, C0664_SoundKey.kr_c0664_po_13, C0664_SoundKey.kr_c0664_po_14, C0664_SoundKey.kr_c0664_po_15];

    /// <summary>How far up the tower it is, from 0.</summary>
    public int order;

    /// <summary>The drone.</summary>
    public SkeletonRenderer pawn = null!;

    /// <summary>Who says what has to be done.</summary>
    public SkeletonRenderer guideCharacter = null!;

    /// <summary>From below.</summary>
    public IReadOnlyList<C0664_Object> windows = [];

    public ParticleSystem particleClear = null!, foam = null!;

    private Vector3 _pawnInitPos;
    private int _currentWindowIndex = -1;
    private string? _mistake;
    private bool _wasCheered;
    private Task _cheering = Task.CompletedTask;

    public enum C0664_CommandType
    {
        Up,
        Cleaner,
        Spray,
    }

    public C0664_Stage() => help = C0664_SoundKey.SeeAnswer;

    protected override bool IsSolved => _mistake is null && windows.All(static window => window.CurrentState == C0664WindowState.Clear);

    Node IShowsOnCard.OnCard => pawn.Node;

    /// <summary>At the second tower whoever waits sees that it begins with the frame.</summary>
    protected override IEnumerable<Node> Choices => order == 1 && codingController.RootBlock.Blocks.Count == 0 ? [] : base.Choices;

    private bool IsTop => order == s_tasks.Length - 1;

    private C0664_Object? Window => _currentWindowIndex < 0 ? null : windows[_currentWindowIndex];

    /// <summary>Why windows are left, though the drone has done all that it was told. Where one frame can do everything, it may just have too small a number.</summary>
    private string WhyNotAll => Window?.CurrentState switch
    {
        C0664WindowState.Bubble => C0664_SoundKey.FoamIsLeft,
        C0664WindowState.Clear when answer is [{ Command: Loop.Repeat }] && codingController.RootBlock.Blocks.All(static block => block.Command is Loop.Repeat) => C0664_SoundKey.NumberTooSmall,
        _ => C0664_SoundKey.kr_c0664_po_22,
    };

    /// <summary>The film before leaves the camera high up, where there is nothing of this stage to see.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _pawnInitPos = pawn.Node.Position;
        pawn.Node.Position -= new Vector3(0, FarBelow, 0);
        pawn.Skeleton.SetAttachment("tool", "wiper");
        OnlyScriptMoves(pawn);
        foreach (var window in windows)
        {
            window.Node.Area(TowerPictures.Glass);
            StaysHere(window.Node, C0664_SoundKey.TooFarUp);
        }
    }

    protected override async Task Run()
    {
        await Task.WhenAll(pawn.Node.MoveTo(_pawnInitPos, UpSeconds).Finished(Visit).Heard(C0664_SoundKey.PawnMoveUp), ShowPanel());
        // The first script can be copied.
        if (order == 0)
            codingHintData!.hint.PopUp();
        if (order == FirstSpray)
        {
            await Say(s_tasks[order]);
            await ShowTools();
        }
        else
            BeginTask(task = s_tasks[order]);
        BeginBuilding();
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var command = (C0664_CommandType)block.Command;
        await (command == C0664_CommandType.Up ? FlyUp(block, run) : Work(command, block, run));
        if (_mistake is null && IsTop && !isLast && !_wasCheered && windows.Count(static window => window.CurrentState == C0664WindowState.Clear) == windows.Count - 1)
        {
            _wasCheered = true;
            _cheering = Say(C0664_SoundKey.kr_c0664_po_16);
        }
        return _mistake is null;
    }

    protected override async Task Fail()
    {
        SoundLoader.PlayFromKey(C0664_SoundKey.PawnFail);
        pawn.State.Set(0, "wrong");
        pawn.State.Add(0, "idle", loop: true);
        await _cheering;
        await Explain(_mistake ?? WhyNotAll);
    }

    protected override async Task StartOver()
    {
        foreach (var window in windows)
            window.InitState();
        (_currentWindowIndex, _mistake, _wasCheered) = (-1, null, false);
        await pawn.Node.MoveTo(_pawnInitPos, BackSeconds).Finished(Visit);
    }

    protected override async Task Succeed()
    {
        SoundLoader.PlayFromKey(C0664_SoundKey.StageClear);
        particleClear.PlayOnce(pawn.Node.Position);
        pawn.State.Set(0, "clear", loop: true);
        guideCharacter.State.Set(0, "clap", loop: true);
        await Pause(IsTop ? 2 : 1);
        if (!IsTop)
            await Praise(s_ends[order]);
        CompleteStage();
    }

    /// <summary>Some rub the windows clean with their finger.</summary>
    /// <summary>The drone shows what is new, and each block swells when it is named.</summary>
    private async Task ShowTools()
    {
        BeginTask(task = C0664_SoundKey.SprayThenWipe, [.. answer.Select(step => codingController.BlockPanel.SampleOf(step.Command).Node)]);
        await Pause(ToolSeconds);
        pawn.Skeleton.SetAttachment("tool", "spray");
        foam.PlayOnce(pawn.Bone("tip").Position);
        SoundLoader.PlaySfxFromKey(C0664_SoundKey.PawnSpray);
        await Pause(ToolSeconds);
        pawn.Skeleton.SetAttachment("tool", "wiper");
    }

    /// <summary>Why a tool can't do what it shall; null when it can.</summary>
    private static string? MistakeOf(C0664_CommandType tool, C0664WindowState? window) => (tool, window) switch
    {
        (_, null) => C0664_SoundKey.NoWindow,
        (_, C0664WindowState.Clear) => C0664_SoundKey.kr_c0664_po_18,
        (C0664_CommandType.Cleaner, C0664WindowState.Stain) => C0664_SoundKey.kr_c0664_po_19,
        (C0664_CommandType.Spray, C0664WindowState.Damp) => C0664_SoundKey.OnlyDrops,
        (C0664_CommandType.Spray, C0664WindowState.Bubble) => C0664_SoundKey.kr_c0664_po_21,
        _ => null,
    };

    /// <summary>Whether a frame begins with this block, and never lets the drone fly on.</summary>
    private static bool StartsFrameWithoutArrow(PlavoCommandBlock block) => block.ParentBlock is PlavoRepeatCommandBlock { ParentBlock: not PlavoRepeatCommandBlock } frame
        && frame.Blocks[0] == block && !frame.AllBlocks.Any(static inside => inside.Command is C0664_CommandType.Up);

    /// <summary>To the next window, if this one needs nothing more.</summary>
    private async Task FlyUp(PlavoCommandBlock block, CancellationToken run)
    {
        _mistake = Window?.CurrentState switch
        {
            C0664WindowState.Damp => C0664_SoundKey.kr_c0664_po_17,
            C0664WindowState.Stain => C0664_SoundKey.PassedSpots,
            C0664WindowState.Bubble => C0664_SoundKey.kr_c0664_po_20,
            _ => _currentWindowIndex == windows.Count - 1 ? C0664_SoundKey.TooHigh : null,
        };
        pawn.State.Set(0, "move", loop: true);
        pawn.Node.MoveBy(new(0, TowerPictures.Floor), UpSeconds).Ease(Ease.InOutQuad);
        await EnterCommandBlock(block, UpSeconds, run).Heard(C0664_SoundKey.PawnMoveUp);
        pawn.State.Set(0, "idle", loop: true);
        if (_mistake is null)
            _currentWindowIndex++;
        else
            Window?.Node.Pulse();
    }

    /// <summary>Along the window and back. A mistake shows on the first third of the way.</summary>
    private async Task Work(C0664_CommandType tool, PlavoCommandBlock block, CancellationToken run)
    {
        var (window, isSpray) = (Window, tool == C0664_CommandType.Spray);
        _mistake = MistakeOf(tool, window?.CurrentState);
        if (_mistake == C0664_SoundKey.kr_c0664_po_18 && window != windows[^1] && StartsFrameWithoutArrow(block))
            _mistake = C0664_SoundKey.ArrowInside;
        var after = isSpray ? C0664WindowState.Bubble : C0664WindowState.Clear;
        window?.coat.Begin(_mistake == C0664_SoundKey.kr_c0664_po_19 ? TowerPictures.Smear : TowerPictures.Coat(after));
        var share = _mistake is null ? 1 : MistakeShare;
        pawn.Sweep(window, isSpray, SweepSeconds, share);
        await EnterCommandBlock(block, SweepSeconds * share * 2, run).Heard(isSpray ? C0664_SoundKey.PawnSpray : C0664_SoundKey.PawnCleaner);
        pawn.State.Set(0, "idle", loop: true);
        if (_mistake is null)
            window!.CurrentState = after;
    }
}
