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

    private (Vector3 Place, Quaternion Turn, Vector3 Size)? _stands;

    protected override void OnCreate() => Observable.EveryUpdate(GameFrameProvider.EndOfFrame).Subscribe(_ => TakeOff()).AddTo(this);

    protected override void OnLateUpdate()
    {
        if (!IsInSight())
            return;
        var all = Pose.None;
        foreach (var component in Node.Components)
            if (component is Motion { IsRunning: true } motion)
            {
                var pose = motion.Next(Game.Clock.Step);
                all = new(all.Move + pose.Move, all.Turn + pose.Turn, all.Size * pose.Size);
            }
        if (all == Pose.None)
            return;
        _stands = (Node.LocalPosition, Node.LocalRotation, Node.LocalScale);
        Node.LocalPosition += new Vector3(all.Move, 0);
        Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, all.Turn * MathF.PI / 180);
        Node.LocalScale *= new Vector3(all.Size, 1);
    }

    private void TakeOff()
    {
        if (_stands is { } stands && IsAlive)
            (Node.LocalPosition, Node.LocalRotation, Node.LocalScale) = stands;
        _stands = null;
    }

    private bool IsInSight() => Game.Screen.MainCamera is { } camera
        && MathF.Abs(camera.Node.Position.X - Node.Position.X) < (CameraUtils.WorldWidth(camera) / 2) + Margin;
}
