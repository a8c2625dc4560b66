namespace Tovana.Contents.Coding.C1065;

/// <summary>What lies buried at the end of the way. It comes out of the ground, and then there is a photo of it.</summary>
public sealed class Treasure : Component
{
    private const float Deep = 190, RiseSeconds = 0.8f, LookSeconds = 1;

    /// <summary>Where it is seen before somebody digs it out.</summary>
    public Node mark = null!;

    public StampedPhoto photo = null!;

    private ParticleSystem _stars = null!;

    /// <param name="line">The key of what is said of it.</param>
    public async Task Show(string line, CancellationToken token)
    {
        mark.IsSwitchedOn = false;
        _stars.PlayOnce(Node.Position);
        await Node.MoveBy(new(0, Deep), RiseSeconds).Ease(Ease.OutBack).Finished(token);
        await Wait.Seconds(LookSeconds, token);
        await photo.Take(token);
        await SoundLoader.Say(line, token);
        await photo.Stamp(token);
        await Wait.Seconds(LookSeconds, token);
    }

    protected override void OnCreate()
    {
        _stars = mark.Parent!.Effect(Particles.Burst);
        Node.LocalPosition -= new Vector3(0, Deep, 0);
    }
}
