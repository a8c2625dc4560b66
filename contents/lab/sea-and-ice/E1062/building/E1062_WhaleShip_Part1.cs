namespace Tovana.Contents.Exp.E1062;

/// <summary>The rake gathers the rubbish, and the sieve lets the fish swim on.</summary>
public sealed class E1062_WhaleShip_Part1 : ShipyardStage
{
    private const float RakeSeconds = 2, CleanSeconds = 3;

    public E1062_WhaleShip_Part1() => hi = E1062_SoundKey.kr_E1062_pong_04;

    private bool IsRaking => places[^1].Pieces.Count == 0;

    /// <summary>One looks longer at the sieve.</summary>
    protected override float AheadSeconds => choices[0].Get<LoosePiece>()!.Place is null ? 0.3f : 0.8f;

    protected override async Task Come()
    {
        await base.Come();
        await Pause(BreathSeconds);
        await Say(E1062_SoundKey.kr_E1062_bi_01);
    }

    /// <summary>With the rake alone there is something to worry about.</summary>
    protected override async Task Prepare(PartPlace place)
    {
        if (place != places[^1])
            return;
        await Pause(BreathSeconds);
        await Say(E1062_SoundKey.kr_E1062_ppi_01);
    }

    protected override Task Complete(PartPlace place) => IsRaking ? Try("work", "", RakeSeconds) : Try("work", E1062_SoundKey.e1062_clean, CleanSeconds);

    /// <summary>One has seen it all.</summary>
    protected override Task Enjoy() => Task.CompletedTask;
}
