namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>
/// Shows without words where to stand before a camera: somebody steps back until its head is in the ring. It lies beside the mirror, so that the child
/// sees itself meanwhile. As soon as it is closed, a button opens it again.
/// </summary>
public sealed class PlavoFaceRecognition_HelpPopup : Component, IKnowsNextMoves
{
    private const float CloseSize = 130, AgainSize = 116, WaitSeconds = 0.5f, StepSeconds = 1.8f, GladSeconds = 2.2f;

    /// <summary>From left to right, seen from the middle of the panel.</summary>
    private const float Near = -95, Far = 165;

    /// <summary>So much larger one looks close to the camera.</summary>
    private const float NearScale = 2.3f;

    /// <summary>The ring's color as soon as the head is in it.</summary>
    private static readonly Color s_isThere = Color.Rgb(0x2FA84F);

    private static readonly Vector2 s_close = new(220, 205), s_again = new(-360, 230);

    private readonly ReactiveProperty<bool> _isOpened = new(false);

    private Node _panel = null!, _close = null!, _again = null!, _seen = null!;
    private SkeletonRenderer _child = null!, _picture = null!;
    private SpriteRenderer _ring = null!;
    private CancellationTokenSource? _untilClosed;

    /// <summary>The key of the line that tells what is seen here.</summary>
    public string advice = "";

    public ReadOnlyReactiveProperty<bool> IsOpened => _isOpened;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool CanTouch => Stage.Interact is { CanInteractAndNotInteracting: true };

    /// <param name="child">Who shows what to do.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="ring">What is in the mirror where the head belongs.</param>
    public static PlavoFaceRecognition_HelpPopup Add(Node parent, SkeletonData child, Vector2 at, int order, Picture ring)
    {
        var node = new Node("help popup", parent) { LocalPosition = new(at, 0) };
        return node.Add<PlavoFaceRecognition_HelpPopup>(own =>
        {
            own._panel = new Node("panel", node, active: false);
            own._panel.Picture(HelpPictures.Panel, default, order: order);
            own._child = own._panel.Figure(child, new(Near, HelpPictures.Floor), order: order + 1, height: HelpPictures.ChildHeight, looksLeft: true);
            (own._seen, own._picture, own._ring) = HelpPictures.AddScreen(own._panel, child, order + 1, ring);
            own._close = Button(own._panel, Things.Button(Symbol.Close, Colors.Purple, CloseSize), s_close, CloseSize, order + 2);
            own._again = Button(node, Things.Button("?", Colors.Blue, AgainSize, AgainSize), s_again, AgainSize, order);
            own._again.IsSwitchedOn = false;
        });
    }

    /// <summary>Shows only the button that opens it.</summary>
    public void Offer() => _again.IsSwitchedOn = !_isOpened.Value;

    /// <summary>Opens it, and tells what it shows. The child may close it at once.</summary>
    public void Open()
    {
        if (_isOpened.Value)
            return;
        (_panel.IsSwitchedOn, _again.IsSwitchedOn, _isOpened.Value) = (true, false, true);
        _panel.PopUp();
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.help);
        _untilClosed = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);
        LoopAnimationRoutine(_untilClosed.Token).Forget();
        Stage.GiveTask(advice);
    }

    /// <summary>Closes it. What it tells is still true, and goes on.</summary>
    public void Close()
    {
        if (!_isOpened.Value)
            return;
        SoundLoader.PlaySfxFromKey(Booth_SoundKey.PlayButtonClick);
        _untilClosed?.Cancel();
        Stage.NoReactionGuide?.StopDelayGuide();
        (_panel.IsSwitchedOn, _again.IsSwitchedOn, _isOpened.Value) = (false, true, false);
    }

    /// <summary>Nobody needs it any more.</summary>
    public void End()
    {
        Close();
        _again.IsSwitchedOn = false;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isOpened.Value && CanTouch ? [new Move.Tap(_close)] : [];

    protected override void OnCreate()
    {
        Listen(_close, Close);
        Listen(_again, Open);
    }

    protected override void OnDestroy() => _untilClosed?.Cancel();

    private void Listen(Node button, Action call)
    {
        var touch = button.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => CanTouch;
        touch.OnClick += (_, _) =>
        {
            Stage.Interact!.ClickInteraction();
            call();
        };
    }

    private async Task LoopAnimationRoutine(CancellationToken token)
    {
        while (true)
        {
            _ring.Color = Color.White;
            (_child.Node.LocalPosition, _seen.LocalScale) = (new(Near, HelpPictures.Floor, 0), new(NearScale));
            Both("idle");
            await Wait.Seconds(WaitSeconds, token);
            _child.State.Set(0, "walk", loop: true).TimeScale = -1;
            _seen.ScaleTo(1, StepSeconds);
            await _child.Node.MoveLocalTo(new Vector2(Far, HelpPictures.Floor), StepSeconds).Finished(token);
            _ring.Color = s_isThere;
            Both("greeting");
            await Wait.Seconds(GladSeconds, token);
        }

        void Both(string animation)
        {
            _child.State.Set(0, animation, loop: true);
            _picture.State.Set(0, animation, loop: true);
        }
    }

    private static Node Button(Node parent, Picture look, Vector2 at, float size, int order)
    {
        var button = parent.Picture(look, at, order: order).Node;
        button.Area(new(size));
        return button;
    }
}
