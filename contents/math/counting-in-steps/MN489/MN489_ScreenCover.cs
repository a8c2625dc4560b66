namespace Tovana.Contents.Math.MN489;

/// <summary>Something as large as the screen that comes and hides everything: a wave, grass, clouds.</summary>
public sealed class MN489_ScreenCover : Component
{
    private const float Seconds = 1, RollSeconds = 1.4f, RollHeight = 16;

    /// <summary>From where it comes, and where it goes.</summary>
    public Vector2 from;

    /// <summary>Whether it never lies quite still.</summary>
    public bool rolls;

    private Tween? _roll;

    public async Task PlayAppear()
    {
        Node.IsSwitchedOn = true;
        await Node.MoveLocalTo(Vector2.Zero, Seconds).From(from).Ease(Ease.OutQuad).Finished(Lifetime.Token);
        if (rolls)
            _roll = Node.MoveBy(new(0, RollHeight), RollSeconds).Ease(Ease.InOutSine).BackAndForth();
    }

    public async Task PlayDisappear()
    {
        _roll?.Kill();
        await Node.MoveLocalTo(from, Seconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        Node.IsSwitchedOn = false;
    }
}
