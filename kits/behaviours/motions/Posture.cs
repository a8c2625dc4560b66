namespace Tovana.Modules.Pabbo;

/// <summary>
/// Puts all motions of a thing on when everything else has moved, and takes them off when the frame is drawn. So whoever asks, moves or
/// carries the thing always finds it as it stands, and however many motions there are, it never drifts away.
/// </summary>
[UpdateOrder(int.MaxValue)]
internal sealed class Posture : Component
{
    /// <summary>How far beside the screen a thing rests.</summary>
    private const float Margin = 400;

    private (Vector3 Place, Quaternion Turn, Vector3 Size, Color Color)? _stands;
    private IColored? _look;

    protected override void OnCreate() => Observable.EveryUpdate(GameFrameProvider.EndOfFrame).Subscribe(_ => TakeOff()).AddTo(this);

    protected override void OnLateUpdate()
    {
        // In the child's hand everything rests.
        if (!IsInSight() || Node.Get<DragEventObject>() is { IsDragging: true })
            return;
        var all = Pose.None;
        foreach (var component in Node.Components)
            if (component is Motion { IsRunning: true } motion)
                all += motion.Next(Game.Clock.Step);
        if (all == Pose.None)
            return;
        _look ??= Node.Get<IColored>();
        _stands = (Node.LocalPosition, Node.LocalRotation, Node.LocalScale, _look?.Color ?? Color.White);
        Node.LocalPosition += new Vector3(all.Move, 0);
        Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, all.Turn * MathF.PI / 180);
        Node.LocalScale *= new Vector3(all.Size, 1);
        _look?.Color = _look.Color.WithAlpha(_look.Color.A * all.Alpha);
    }

    private void TakeOff()
    {
        if (_stands is { } stands && IsAlive)
        {
            (Node.LocalPosition, Node.LocalRotation, Node.LocalScale) = (stands.Place, stands.Turn, stands.Size);
            _look?.Color = stands.Color;
        }
        _stands = null;
    }

    private bool IsInSight() => Game.Screen.MainCamera is { } camera
        && MathF.Abs(camera.Node.Position.X - Node.Position.X) < (CameraUtils.WorldWidth(camera) / 2) + Margin;
}
