namespace Tovana.Contents.Coding.C0561;

/// <summary>Sways a little in its flower, or on its twig, until the fairy is to fetch it.</summary>
public sealed class Crystal : VisualTargetObject
{
    private const float LatestStart = 1, SwaySeconds = 2.4f, SwayDegrees = 7;
    private const int Sways = 4;

    /// <summary>Whether it grows in the tree.</summary>
    public bool hangs;

    public Crystal() => shakeSeconds = 1;

    protected override void OnStart()
    {
        base.OnStart();
        Sway().Forget();
    }

    private async Task Sway()
    {
        await Wait.Seconds(Game.Random.Range(0, LatestStart), Lifetime.Token);
        while (!Picked)
        {
            Node.PunchTurn(SwayDegrees, SwaySeconds, Sways);
            await Wait.Seconds(SwaySeconds, Lifetime.Token);
        }
    }
}
