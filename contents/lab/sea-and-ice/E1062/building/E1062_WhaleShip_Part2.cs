namespace Tovana.Contents.Exp.E1062;

/// <summary>The propeller pushes the ship.</summary>
public sealed class E1062_WhaleShip_Part2 : ShipyardStage
{
    private const float StartSeconds = 0.667f, TurnSeconds = 2;

    /// <summary>It turns while Bimo speaks about it, and a little longer.</summary>
    protected override Task Complete(PartPlace place)
    {
        Turn().Forget();
        return Task.CompletedTask;
    }

    protected override Task Enjoy() => Pause(TurnSeconds);

    private async Task Turn()
    {
        ship.Front.State.Set(0, "move", loop: true);
        await Pause(StartSeconds);
        SoundLoader.PlaySfxFromKey(E1062_SoundKey.c0362_03_whoosh_02);
    }
}
