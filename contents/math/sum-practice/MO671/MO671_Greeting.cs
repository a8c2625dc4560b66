namespace Tovana.Contents.Math.MO671;

/// <summary>To both sides of Dozo stand the hurdles that he tells of. They are gone when he sets off: each comes in its turn.</summary>
public sealed class MO671_Greeting : MO671_Intro
{
    private const int Order = 12;
    private const float Apart = 370, Middle = -250, Height = 175;

    public override async Task GameStart(MO671_StageGameController walk)
    {
        var hurdles = new[] { -2, -1, 1, 2 }.Select((place, i) => walk.Node.Picture(RunningTrack.Way.Hurdles[i], new(place * Apart, Middle), Height, Order).Node).ToArray();
        var greeting = base.GameStart(walk);
        // The way makes room for the sums.
        await Wait.Until(() => walk.Node.LocalPosition.X > 0, Lifetime.Token);
        foreach (var hurdle in hurdles)
            hurdle.Destroy();
        await greeting;
    }
}
