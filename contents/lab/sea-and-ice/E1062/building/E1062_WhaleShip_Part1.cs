namespace Tovana.Contents.Exp.E1062;

/// <summary>The rake gathers the rubbish, and the sieve lets the fish swim on.</summary>
public sealed class E1062_WhaleShip_Part1 : ShipyardStage
{
    private const float WorkSeconds = 2;

    public E1062_WhaleShip_Part1() => hi = E1062_SoundKey.kr_E1062_pong_04;

    protected override async Task Come()
    {
        await base.Come();
        await Say(E1062_SoundKey.kr_E1062_bi_01);
    }

    protected override Task Complete(PartPlace place) => Try("work", E1062_SoundKey.e1062_clean, WorkSeconds);

    /// <summary>The last line has said it all.</summary>
    protected override Task Enjoy() => Task.CompletedTask;
}
