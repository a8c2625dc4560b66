namespace Tovana.Modules.Pabbo;

/// <summary>
/// Puts all motions of a thing on when everything else has moved, and takes them off when the frame is drawn. So whoever moves or carries the
/// thing always finds it as it stands, and however many motions there are, it never drifts away. Only who looks at it finds it where it is seen:
/// a finger, and whatever follows it.
/// </summary>
[UpdateOrder(Order)]
internal sealed class Posture : Component
{
    /// <summary>When it takes its turn in a frame.</summary>
    public const int Order = 900;

    /// <summary>How far beside the screen a thing rests.</summary>
    private const float Margin = 400;

    private (Vector3 Place, Quaternion Turn, Vector3 Size, Color Color)? _stands;
    private IColored? _look;
    private Pose _pose = Pose.None;
    private bool _wasOn;

    /// <summary>Where in their round its motions begin, from 0 to 1.</summary>
    public float Beginning { get; private set; }

    /// <summary>Draws it in its pose from now on.</summary>
    public void PutOn()
    {
        if (_stands is not null || _pose == Pose.None)
            return;
        _look ??= Node.Get<IColored>();
        _stands = (Node.LocalPosition, Node.LocalRotation, Node.LocalScale, _look?.Color ?? Color.White);
        Node.LocalPosition += new Vector3(_pose.Move, 0);
        Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _pose.Turn * MathF.PI / 180);
        Node.LocalScale *= new Vector3(_pose.Size, 1);
        _look?.Color = _look.Color.WithAlpha(_look.Color.A * _pose.Alpha);
    }

    /// <summary>It is as it stands again.</summary>
    public void TakeOff()
    {
        if (_stands is { } stands && IsAlive)
        {
            (Node.LocalPosition, Node.LocalRotation, Node.LocalScale) = (stands.Place, stands.Turn, stands.Size);
            _look?.Color = stands.Color;
        }
        _stands = null;
    }

    protected override void OnCreate()
    {
        Beginning = Game.Random.Value;
        Observable.EveryUpdate(GameFrameProvider.EndOfFrame).Subscribe(_ => TakeOff()).AddTo(this);
        Game.Input.Looks += Show;
    }

    protected override void OnDestroy() => Game.Input.Looks -= Show;

    protected override void OnDisable() => _pose = Pose.None;

    protected override void OnLateUpdate()
    {
        _pose = Pose.None;
        // In the child's hand everything rests.
        if (!IsInSight() || Node.Get<DragEventObject>() is { IsDragging: true })
            return;
        foreach (var component in Node.Components)
            if (component is Motion { IsRunning: true } motion)
                _pose += motion.Next(Game.Clock.Step);
        PutOn();
    }

    private void Show(bool isLookedFor)
    {
        if (isLookedFor)
        {
            _wasOn = _stands is not null;
            PutOn();
        }
        else if (!_wasOn)
            TakeOff();
    }

    private bool IsInSight() => Game.Screen.MainCamera is { } camera
        && MathF.Abs(camera.Node.Position.X - Node.Position.X) < (CameraUtils.WorldWidth(camera) / 2) + Margin;
}
