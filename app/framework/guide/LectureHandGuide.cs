using Tovana.Common.Extensions;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// A hand that shows the child what to do. A demonstration is said in a row:
/// <c>hand.ShowAt(card).Delay(0.25f).PressDown().Move(slot, 1).PressUp().Hide()</c>.
/// </summary>
public sealed class LectureHandGuide : Component
{
    private const float ShowSeconds = 0.5f, HideSeconds = 0.2f, PressSeconds = 0.4f, RestAfterMove = 0.2f, PressedScale = 0.9f;

    // So that the fingertip is exactly where the hand is.
    private static readonly Vector3 s_cursorPlace = new(85, -96, 0);

    private ISkeletonView _cursor = null!;
    private Func<Vector3>? _followed;

    /// <summary>Tells whether the child may act now. Then the hand is gone as soon as the child touches anything.</summary>
    public Func<bool>? MayAct { get; set; }

    /// <summary>The key of what is heard when it takes hold of something; nothing without it.</summary>
    public string PressSound { get; set; } = "";

    /// <summary>Told when the child's touch has ended a demonstration.</summary>
    public event Action? Interrupted;

    /// <summary>The demonstration that plays, or null.</summary>
    public Sequence? Sequence { get; private set; }

    private HandMemory Memory => Game.Services.Get<HandMemory>();

    public static LectureHandGuide Create(Node? parent)
    {
        var guide = new Node("LectureHandGuide", parent, active: false).Add<LectureHandGuide>();
        guide.Init();
        return guide;
    }

    /// <summary>On a canvas the hierarchy decides instead.</summary>
    public LectureHandGuide SetSortingOrder(int order)
    {
        if (_cursor is SkeletonRenderer renderer)
            renderer.SortingOrder = order;
        return this;
    }

    public LectureHandGuide SetSortingLayerName(string layer)
    {
        if (_cursor is SkeletonRenderer renderer)
            renderer.SortingLayer = layer;
        return this;
    }

    /// <summary>Lets just those cameras show it that show this layer.</summary>
    public LectureHandGuide SetLayerName(string layer)
    {
        _cursor.Node.ExSetLayerInChildren(layer);
        return this;
    }

    /// <summary>Begins a demonstration unless one goes on. The steps that show the hand do so by themselves.</summary>
    public LectureHandGuide CreateNewSequenceIfNotExist()
    {
        if (Sequence is { IsActive: true })
            return this;
        Sequence = new Sequence(Node);
        Memory.Begin(Node.Position);
        if (GameDataManager.Instance.IsCurrentEntryCompleted.CurrentValue)
        {
            FWDebug.LogWarning("The lecture is over: the hand shows nothing any more.");
            Sequence.Kill();
        }
        return this;
    }

    /// <summary>Appears at a place in the world.</summary>
    public LectureHandGuide ShowAt(Vector3 position)
    {
        Node.Position = position;
        return ShowHere();
    }

    public LectureHandGuide ShowAtLocal(Vector3 position)
    {
        Node.LocalPosition = position;
        return ShowHere();
    }

    public LectureHandGuide Show()
    {
        CreateNewSequenceIfNotExist();
        _cursor.Color = _cursor.Color.WithAlpha(0);
        return Add(_cursor.FadeTo(1, ShowSeconds).Ease(Ease.Linear).OnBegin(() =>
        {
            Node.LocalScale = Vector3.One;
            Node.IsSwitchedOn = true;
            Game.Services.Get<Attention>().Hand = Node;
        }));
    }

    public LectureHandGuide Hide() => Add(_cursor.FadeTo(0, HideSeconds).OnComplete(() => Node.IsSwitchedOn = false));

    public LectureHandGuide Move(Vector3 position, float duration, Ease ease = Ease.Default)
    {
        Memory.MoveTo(position);
        return Add(Node.MoveTo(position, duration).Ease(ease)).Delay(RestAfterMove);
    }

    public LectureHandGuide Move(Node target, float duration, Ease ease = Ease.Default) => Move(target.Position, duration, ease);

    public LectureHandGuide MoveLocal(Vector3 position, float duration, Ease ease = Ease.Default)
    {
        Memory.MoveTo(Node.Parent?.ToWorld(position) ?? position);
        return Add(Node.MoveLocalTo(position, duration).Ease(ease)).Delay(RestAfterMove);
    }

    public LectureHandGuide MoveLocal(Node target, float duration, Ease ease = Ease.Default) => MoveLocal(target.LocalPosition, duration, ease);

    /// <summary>Goes along a line at an even pace.</summary>
    public LectureHandGuide MoveAlong(IReadOnlyList<Vector3> way, float duration)
    {
        foreach (var point in way)
            Memory.MoveTo(point);
        return Add(Node.MoveAlong(Route.Straight(way), duration).Ease(Ease.Linear)).Delay(RestAfterMove);
    }

    public LectureHandGuide Delay(float seconds)
    {
        Sequence?.Wait(seconds);
        return this;
    }

    public LectureHandGuide PressDown() => AppendCallback(() => SoundLoader.PlaySfxFromKey(PressSound)).Scale(PressedScale, PressSeconds);

    public LectureHandGuide PressUp() => Scale(1, PressSeconds);

    public LectureHandGuide Scale(float value, float duration) => Add(Node.ScaleTo(value, duration));

    /// <summary>Taps once.</summary>
    public LectureHandGuide Click1() => PlayAnimation(0);

    /// <summary>Taps twice.</summary>
    public LectureHandGuide Click2() => PlayAnimation(1);

    /// <summary>From here on stays at a moving thing, also after the demonstration's end.</summary>
    public LectureHandGuide Follow(Node target) => Follow(() => target.IsAlive ? target.Position : Node.Position);

    public LectureHandGuide Follow(Func<Vector3> position)
    {
        Memory.Follow(position);
        return AppendCallback(() => _followed = position);
    }

    public LectureHandGuide FollowStop() => AppendCallback(() => _followed = null);

    public LectureHandGuide AppendCallback(Action callback)
    {
        Sequence?.Then(callback);
        return this;
    }

    public LectureHandGuide Append(Tween tween) => Add(tween);

    /// <summary>Ends the demonstration and hides the hand at once.</summary>
    public void Stop()
    {
        Sequence?.Kill();
        (Sequence, _followed) = (null, null);
        if (IsAlive)
            Node.IsSwitchedOn = false;
    }

    /// <summary>Ends with the demonstration; cancelling the token ends both, and the hand hides.</summary>
    public async Task SequenceToUniTask(CancellationToken token)
    {
        // Another demonstration may have begun meanwhile: it goes on.
        if (Sequence is { IsActive: true } sequence && await sequence.Finished(token).Quietly() && sequence == Sequence)
            Stop();
        token.ThrowIfCancellationRequested();
    }

    // Before the hand first shows: it sleeps until then.
    private void Init()
    {
        var cursor = new Node("cursor", Node) { LocalPosition = s_cursorPlace };
        if (Node.Parent?.Rect is null)
        {
            _cursor = cursor.Add<SkeletonRenderer>(static own => (own.Data, own.SortingLayer) = (Things.HandFigure, SortingLayers.Foreground));
            return;
        }
        // It must not keep the child's finger from what it points at.
        var graphic = cursor.Add<SkeletonGraphic>(static own => (own.Data, own.IsTarget) = (Things.HandFigure, false));
        graphic.Rect.Size = Vector2.Zero;
        _cursor = graphic;
    }

    protected override void OnUpdate()
    {
        if (!Game.Input.WentDown() || MayAct?.Invoke() != true)
            return;
        Stop();
        Interrupted?.Invoke();
    }

    protected override void OnLateUpdate()
    {
        // However much of the world the camera shows, the hand is as large as a hand.
        if (_cursor is SkeletonRenderer && Game.Screen.MainCamera is { } camera)
        {
            var zoom = camera.HeightAt(Node.Position.Z) / Screen.Height;
            (_cursor.Node.LocalPosition, _cursor.Node.LocalScale) = (s_cursorPlace * zoom, new(zoom, zoom, 1));
        }
        if (_followed is not null)
            Node.Position = _followed();
    }

    protected override void OnDestroy()
    {
        Stop();
        Memory.Forget();
    }

    private LectureHandGuide ShowHere()
    {
        // A demonstration may show several things.
        if (Sequence is { IsActive: true })
            Memory.Begin(Node.Position);
        return Show();
    }

    private LectureHandGuide Add(Tween tween)
    {
        if (Sequence is { IsActive: true } sequence)
            sequence.Then(tween);
        else
            tween.Kill();
        return this;
    }

    private LectureHandGuide PlayAnimation(int index)
    {
        var movement = _cursor.Skeleton.Data.Animations[index];
        return AppendCallback(() => _cursor.State.Set(0, movement.Name)).Delay(movement.Length);
    }
}
