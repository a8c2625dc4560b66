namespace Tovana.Contents.Coding.C0561;

/// <summary>A fairy who fetches crystals and carries them to the chart. She rests on a mushroom.</summary>
public sealed class C0561GuideObject : VisualGuideObject
{
    private const float FlightSeconds = 1.6f, ToCrystal = 0.5f, ToChart = 0.7f, Home = 1, HarvestCompleteTiming = 0.8f;

    /// <summary>Where her feet are when she takes a crystal or sets it down, seen from there.</summary>
    private static readonly Vector3 s_below = new(-78, -105, 0), s_above = new(-66, -12, 0), s_inArms = new(62, 92, 0), s_bend = new(-40, 90, 0);

    /// <summary>Glitters behind her as long as she flies.</summary>
    public ParticleSystem trailParticle = null!;

    public ParticleSystem hearts = null!;

    private Vector3 _initPosition;

    /// <summary>She is too busy to cheer.</summary>
    public override void OnCorrectSelected()
    {
    }

    public override void OnIncorrectSelected()
    {
        if (Node.LocalPosition == _initPosition)
            base.OnIncorrectSelected();
    }

    public override void Hide()
    {
        _initPosition = Node.LocalPosition;
        Node.LocalPosition = new(-1200, 330, 0);
    }

    /// <summary>Comes on a curve from the left.</summary>
    public override async Task Enter(CancellationToken token)
    {
        figure.State.Set(0, "fly", loop: true);
        await Glitter(Node.MoveAlong(Route.Smooth(new(-700, 120, 0), new(-330, 230, 0), _initPosition), FlightSeconds).Finished(token));
        figure.State.Set(0, "idle", loop: true);
    }

    public override async Task Exit(CancellationToken token)
    {
        SignHeart();
        figure.State.Set(0, "fly", loop: true);
        figure.Skeleton.ScaleX = -1;
        await Glitter(Node.MoveAlong(Route.Smooth(new(-200, 120, 0), new(-600, 60, 0), new(-1200, 330, 0)), FlightSeconds).Finished(token));
    }

    public override Task MoveToChart(CancellationToken token)
    {
        Hush();
        SoundLoader.PlayFromKey(C0561_SoundKey.NarGuideStageClearAni);
        return Glitter(figure.Go(new(besideChart, 0), Gait.Fly, token, 1, isHeard: false));
    }

    /// <summary>Reaches up for a crystal in the tree, and pulls one out of its flower from above. It trembles until it is free.</summary>
    public async Task Harvest(Crystal crystal, CancellationToken token)
    {
        // On her way home she looked to the other side.
        figure.Skeleton.ScaleX = 1;
        await Glitter(figure.Go(crystal.Node.Position + (crystal.hangs ? s_below : s_above), Gait.Fly, token, ToCrystal, isHeard: false));
        SoundLoader.PlaySfxFromKey(C0561_SoundKey.C0561OrbExtracted);
        var seconds = figure.State.PlayOnce(crystal.hangs ? "give" : "tug").Duration * HarvestCompleteTiming;
        crystal.Node.ShakePlace(new(8, 4), seconds);
        await Wait.Seconds(seconds, token);
    }

    /// <summary>Carries it close to the chart.</summary>
    public async Task Carry(Node crystal, Vector3 cell, CancellationToken token)
    {
        crystal.SetParent(Node);
        crystal.MoveLocalTo(new Vector2(s_inArms.X, s_inArms.Y), 0.15f);
        SoundLoader.PlaySfxFromKey(C0561_SoundKey.C0561GuideFlying);
        var (from, to) = (Node.Position, cell - new Vector3(210, 110, 0));
        figure.State.Set(0, "fly", loop: true);
        await Glitter(Node.MoveAlong(Route.Smooth(Vector3.Lerp(from, to, 0.5f) + s_bend, to), ToChart).Finished(token));
        figure.State.Set(0, "idle", loop: true);
        crystal.SetParent(Node.Parent);
    }

    /// <summary>Her thanks before she flies on.</summary>
    public void SignHeart()
    {
        hearts.PlayOnce(Node.Position + new Vector3(0, 180, 0));
        SoundLoader.PlaySfxFromKey(C0561_SoundKey.C0561GuideSignHeart);
    }

    public Task GoHome(CancellationToken token) => Glitter(figure.Go(_initPosition, Gait.Fly, token, Home, isHeard: false));

    private async Task Glitter(Task flight)
    {
        trailParticle.Play();
        await flight;
        trailParticle.Stop();
    }
}
