namespace Tovana.Contents.Math.MN489;

/// <summary>Something as large as the screen that comes and hides everything: a wave, grass, clouds.</summary>
public sealed class MN489_ScreenCover : Component
{
    private const float Seconds = 1;

    /// <summary>From where it comes, and where it goes.</summary>
    public Vector2 from;

    public Task PlayAppear()
    {
        Node.IsSwitchedOn = true;
        return Node.MoveLocalTo(Vector2.Zero, Seconds).From(from).Ease(Ease.OutQuad).Finished(Lifetime.Token);
    }

    public async Task PlayDisappear()
    {
        await Node.MoveLocalTo(from, Seconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        Node.IsSwitchedOn = false;
    }
}
