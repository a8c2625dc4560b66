namespace Tovana.Contents.Exp.E1661;

/// <summary>A bag with powder and water. It follows the finger to both sides, and every third stroke one sees that they mix.</summary>
public sealed class E1661ShakeItem : Component
{
    /// <summary>So often its look changes until it is soup.</summary>
    public const int MaxStep = 3;

    private const int StrokesAStep = 3;
    private const float Reach = 75, Height = 440, BackSeconds = 0.3f;

    private SpriteRenderer _look = null!;
    private Rubbing _shaking = null!;
    private int _strokes, _step;
    private bool _isHeard;

    /// <summary>Told of each change.</summary>
    public event Action<int>? Stepped;

    public bool IsMixed => _shaking.IsFinished;

    public static E1661ShakeItem Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("bag of soup", parent) { LocalPosition = new(at, 0) };
        node.Area(new(320, Height));
        var look = node.Picture(StationThings.Bag(0), default, Height, order);
        var shaking = Rubbing.Add(node, MaxStep * StrokesAStep);
        // The bag itself follows the finger only a little way.
        shaking.countsStrokes = true;
        return node.Add<E1661ShakeItem>(own => (own._look, own._shaking) = (look, shaking));
    }

    /// <summary>Shrinks into somebody's hand.</summary>
    public async Task FlyTo(Vector3 hand, float seconds, CancellationToken token)
    {
        _look.Node.ScaleTo(0.35f, seconds);
        await _look.Node.MoveTo(hand, seconds).Ease(Ease.InOutSine).Finished(token);
        Node.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        var finger = Node.Get<PlavoDragEventObject>()!;
        // As soon as it is soup it flies to whoever eats it, whatever the finger does.
        finger.OnDragEvent += (pointer, _) =>
        {
            if (!IsMixed)
                _look.Node.LocalPosition = new(Math.Clamp(Node.ToLocal(pointer.WorldPosition).X, -Reach, Reach), 0, 0);
        };
        finger.OnEndDragEvent += (_, _) =>
        {
            if (!IsMixed)
                _look.Node.MoveLocalTo(Vector3.Zero, BackSeconds);
        };
        _shaking.Rubbed += Shake;
    }

    private void Shake()
    {
        if (_shaking.Strokes == _strokes)
            return;
        _strokes = _shaking.Strokes;
        // However fast it is shaken, one hears it once at a time.
        if (!_isHeard)
        {
            _isHeard = true;
            SoundLoader.PlaySfxFromKey(E1661_SoundKey.Mix, () => _isHeard = false);
        }
        if (_strokes / StrokesAStep == _step)
            return;
        _step = _strokes / StrokesAStep;
        _look.Sprite = new Sprite(StationThings.Bag(_step));
        _look.Node.Pulse();
        Stepped?.Invoke(_step);
    }
}
