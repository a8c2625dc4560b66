using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;
using Mirror = Tovana.Modules.LiveCameraManager.LiveCameraManager;

namespace Tovana.Modules.Booths;

/// <summary>
/// Waits until the child before a camera does something. It helps when that takes long, and then the child may also say itself that it is done: a
/// camera doesn't see everything.
/// </summary>
internal sealed class ChildWatcher : Component
{
    private const float HeldSeconds = 0.5f, ButtonSize = 170, RingSize = 250;
    private const int RingOrder = 5;

    private static readonly Vector2 s_ring = new(0, 60);

    private PlavoPoseRecognizer _seen = null!;
    private PoseAnalysisDataRenderer _joints = null!;
    private Node _ring = null!, _done = null!;
    private bool _isDone;
    private int _helps;

    /// <summary>What is said to a child who needs long, one after the other.</summary>
    public IReadOnlyList<string> Help
    {
        get;
        set => (field, _helps) = (value, 0);
    } = [];

    /// <summary>Happens with each help.</summary>
    public Action? WhenHelped { get; set; }

    /// <summary>Shows where to stand. While it is open it helps in this one's place, and the child hears it out unless it closes it.</summary>
    public PlavoFaceRecognition_HelpPopup? Popup { get; set; }

    /// <param name="at">Where the button is with which the child goes on.</param>
    public static ChildWatcher Add(Node parent, Mirror mirror, Vector2 at, int order)
    {
        var node = new Node("watcher", parent);
        return node.Add<ChildWatcher>(own =>
        {
            (own._seen, own._joints) = (new(mirror), PoseAnalysisDataRenderer.Add(mirror));
            var ring = mirror.Node.Picture(Ring, s_ring, RingSize, RingOrder);
            ring.Masking = Masking.Inside;
            own._ring = ring.Node;
            own._done = node.Picture(Things.Button(Symbol.Check, Colors.Green, ButtonSize), at, order: order).Node;
            own._done.Area(new(ButtonSize));
        });
    }

    /// <summary>Waits until the child's head is in the ring: then its arms are seen, too.</summary>
    public async Task UntilInRing(CancellationToken token)
    {
        _ring.IsSwitchedOn = true;
        await Until(_ => IsInRing(BodyJointLeftEye) && IsInRing(BodyJointRightEye), token);
        _ring.IsSwitchedOn = false;

        bool IsInRing(EHumanPoseBodyParts joint) => _joints.GetPoint(joint) is { IsSwitchedOn: true } point && Vector2.Distance(point.LocalPosition.AsVector2(), s_ring) < RingSize / 2;
    }

    /// <summary>Waits until the child stands like this, and for a moment keeps standing so.</summary>
    public Task Until(StandingPose pose, CancellationToken token) => Until(pose.IsTaken, token);

    protected override void OnCreate()
    {
        var touch = _done.Add<ClickableObject>();
        touch.OnClick += (_, _) => _isDone = true;
        _ring.IsSwitchedOn = _done.IsSwitchedOn = false;
    }

    protected override void OnUpdate() => _joints.Render(_seen.ReactiveRecentImageAnalysisData.CurrentValue);

    protected override void OnDestroy() => _seen.Dispose();

    private async Task Until(Func<PlavoPoseRecognizer, bool> isSeen, CancellationToken token)
    {
        _isDone = false;
        // Buttons may be touched meanwhile.
        var gate = Interact.Above(Node);
        gate?.CanInteract = true;
        _seen.StartRecognition();
        try
        {
            for (float held = 0, waited = 0; held < HeldSeconds && !_isDone;)
            {
                await Wait.NextFrame(token);
                var (isTold, isShown) = (SoundManager.Instance.IsPlayingNar, Popup is { IsOpened.CurrentValue: true });
                held = isSeen(_seen) && !(isTold && isShown) ? held + Game.Clock.Step : 0;
                waited = isTold || isShown ? 0 : waited + Game.Clock.Step;
                if (waited > Hesitation.Long)
                    GiveHelp();
            }
            gate?.CanInteract = false;
        }
        finally
        {
            _seen.StopRecognition();
            ShowDone(false);
        }
    }

    /// <summary>As long as it is there, it is the only tick: nobody shall end all when it means one pose.</summary>
    private void ShowDone(bool isShown)
    {
        if (_done.IsSwitchedOn == isShown)
            return;
        _done.IsSwitchedOn = isShown;
        Node.FindAbove<TickEntry>()?.StepAside(isShown);
    }

    private void GiveHelp()
    {
        if (!_done.IsSwitchedOn)
        {
            SoundLoader.PlaySfxFromKey(Booth_SoundKey.open);
            ShowDone(true);
            _done.PopUp();
        }
        WhenHelped?.Invoke();
        SoundLoader.PlayFromKey(Help[_helps++ % Help.Count]);
    }

    /// <summary>Where the head belongs.</summary>
    public static Picture Ring { get; } = Picture.Draw("place of the head", 280, 280, static p =>
    {
        for (var turn = 0; turn < 360; turn += 24)
            p.Stroke(Shape.Draw(o => o.Arc(Rect.Around(default, new(250)), turn, 14)), Color.White, 12);
    });
}
