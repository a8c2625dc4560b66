namespace Tovana.Contents.Exp.E0162;

/// <summary>Papa bear, whom the child carries onto the wagon. He hops down from it again, and doesn't even wake up.</summary>
public sealed class SleepingRider : LoosePiece
{
    private const float HopHeight = 200, HopSeconds = 1;

    private float _height;

    /// <summary>Gets down from the wagon.</summary>
    public async Task GetDown()
    {
        _height = HopHeight;
        await GoHome(HopSeconds);
        _height = 0;
    }

    protected override Tween Homeward(float seconds)
    {
        var start = Node.LocalPosition;
        return Tween.Between(0, 1, seconds, done => Node.LocalPosition = Vector3.Lerp(start, Home, done) + new Vector3(0, _height * 4 * done * (1 - done), 0)).On(Node).Ease(Ease.OutQuad);
    }
}
