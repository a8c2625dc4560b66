using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;
using Mirror = Tovana.Modules.LiveCameraManager.LiveCameraManager;

namespace Tovana.Modules.Booths;

/// <summary>Waits until the child before a camera does something, and helps when that takes long.</summary>
internal sealed class ChildWatcher : Component
{
    private const float ButtonSize = 170, RingSize = 250;
    private const int RingOrder = 5;

    private static readonly Vector2 s_ring = new(0, 60);

    private PlavoPoseRecognizer _seen = null!;
    private PoseAnalysisDataRenderer _joints = null!;
    private Node _ring = null!;
    private Node? _done;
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

    public static ChildWatcher Add(Node parent, Mirror mirror)
    {
        var node = new Node("watcher", parent);
        return node.Add<ChildWatcher>(own =>
        {
            (own._seen, own._joints) = (new(mirror), PoseAnalysisDataRenderer.Add(mirror));
            var ring = mirror.Node.Picture(Ring, s_ring, RingSize, RingOrder);
            ring.Masking = Masking.Inside;
            own._ring = ring.Node;
            own._ring.IsSwitchedOn = false;
        });
    }

    /// <summary>With the first help for a pose comes a button with which the child itself says that it stands right: a camera doesn't see everything.</summary>
    public void AddCheck(Vector2 at, int order)
    {
        _done = Node.Picture(Things.Button(Symbol.Check, Colors.Green, ButtonSize), at, order: order).Node;
        _done.Area(new(ButtonSize));
        _done.Add<ClickableObject>().OnClick += (_, _) => _isDone = true;
        _done.IsSwitchedOn = false;
    }

    /// <summary>Waits until the child's head is in the ring: then its arms are seen, too.</summary>
    public async Task UntilInRing(CancellationToken token)
    {
        _ring.IsSwitchedOn = true;
        await Until(_ => IsInRing(BodyJointLeftEye) && IsInRing(BodyJointRightEye), check: null, token);
        _ring.IsSwitchedOn = false;

        bool IsInRing(EHumanPoseBodyParts joint) => _joints.GetPoint(joint) is { IsSwitchedOn: true } point && Vector2.Distance(point.LocalPosition.AsVector2(), s_ring) < RingSize / 2;
    }

    /// <summary>Waits until the child stands like this.</summary>
    public Task Until(StandingPose pose, CancellationToken token) => Until(pose.IsTaken, _done, token);

    protected override void OnUpdate() => _joints.Render(_seen.ReactiveRecentImageAnalysisData.CurrentValue);

    protected override void OnDestroy() => _seen.Dispose();

    private async Task Until(Func<PlavoPoseRecognizer, bool> isSeen, Node? check, CancellationToken token)
    {
        _isDone = false;
        // Buttons may be touched meanwhile.
        var gate = Interact.Above(Node);
        gate?.CanInteract = true;
        _seen.StartRecognition();
        try
        {
            var waited = 0f;
            while (!_isDone)
            {
                await Wait.NextFrame(token);
                var (isTold, isShown) = (SoundManager.Instance.IsPlayingNar, Popup is { IsOpened.CurrentValue: true });
                if (isSeen(_seen) && !(isTold && isShown))
                    break;
                waited = isTold || isShown ? 0 : waited + Game.Clock.Step;
                if (waited > Hesitation.Long)
                    GiveHelp(check);
            }
            gate?.CanInteract = false;
        }
        finally
        {
            _seen.StopRecognition();
            check?.IsSwitchedOn = false;
        }
    }

    private void GiveHelp(Node? check)
    {
        if (check is { IsSwitchedOn: false })
        {
            SoundLoader.PlaySfxFromKey(Booth_SoundKey.open);
            check.IsSwitchedOn = true;
            check.PopUp();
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
