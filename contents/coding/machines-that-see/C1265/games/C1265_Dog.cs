namespace Tovana.Contents.Coding.C1265;

/// <summary>A dog of the school. It sits in its row until it is sent to an obstacle.</summary>
public sealed class C1265_Dog : Component
{
    private const float Touch = 190, RunSeconds = 0.9f, LeapSeconds = 0.4f;

    public SkeletonRenderer figure = null!;

    /// <summary>Rises where it leaves, and comes when it was called.</summary>
    public ParticleSystem smokeParticle = null!, correctParticle = null!;

    private Vector3 _home;

    public static C1265_Dog Add(Node parent, string kind, Vector2 home, float height, int order)
    {
        var figure = parent.Figure(Animals.Get(kind), home, order: order, height: height);
        figure.Node.Area(new(Touch), new(0, height / 2));
        var smoke = parent.Effect(Particles.Puff, order: order - 1);
        smoke.Node.LocalScale = new(0.4f);
        return figure.Node.Add<C1265_Dog>(dog => (dog.figure, dog.smokeParticle, dog.correctParticle, dog._home) = (figure, smoke, parent.Effect(Particles.Stars, order: order + 20), new(home, 0)));
    }

    /// <summary>Sits at its own place again, at once.</summary>
    public void Rest()
    {
        Node.LocalPosition = _home;
        figure.State.Set(0, "sit", loop: true);
    }

    public async Task RunTo(DogPlace place, CancellationToken token)
    {
        smokeParticle.PlayOnce(Node.Position);
        await Go(place.Perch, token);
        figure.State.Set(0, place.Pose, loop: true);
    }

    public async Task ComeBack(CancellationToken token)
    {
        correctParticle.PlayOnce(Node.Position);
        figure.State.PlayOnce("jump");
        await Wait.Seconds(LeapSeconds, token);
        await Go(_home.AsVector2(), token);
        figure.State.Set(0, "sit", loop: true);
    }

    private Task Go(Vector2 to, CancellationToken token) => figure.Go(Node.Parent!.ToWorld(new(to, 0)), Gait.Run, token, RunSeconds);
}
