namespace Tovana.Modules.Pabbo;

/// <summary>Drops in from above the screen and bounces into its place; it goes where it came from.</summary>
public sealed class PabboChandelier : Entrance
{
    private float _rest;

    /// <summary>Where nothing of it is seen any more.</summary>
    private float Above
    {
        get
        {
            var camera = Game.Screen.MainCamera!;
            var below = Node.ExGetSeenArea() is { } seen ? Node.Position.Y - seen.Bottom : 0;
            return camera.Node.Position.Y + (camera.HeightAt() / 2) + below;
        }
    }

    protected override void OnCreate() => _rest = Node.Position.Y;

    protected override Tween Come(float seconds, bool isThere)
    {
        var way = Node.MoveYTo(_rest, seconds).Ease(Ease.OutBounce);
        return isThere ? way : way.From(Above);
    }

    protected override Tween Go(float seconds) => Node.MoveYTo(Above, seconds).Ease(Ease.InBack);
}
