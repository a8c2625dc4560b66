namespace Tovana.Contents.Exp.E1062;

/// <summary>The propeller pushes the ship.</summary>
public sealed class E1062_WhaleShip_Part2 : ShipyardStage
{
    private const float TurnSeconds = 2.5f;

    /// <summary>It turns while Bimo speaks about it.</summary>
    protected override Task Complete(PartPlace place)
    {
        Try("move", E1062_SoundKey.c0362_03_whoosh_02, TurnSeconds).Forget();
        return Task.CompletedTask;
    }

    protected override Task Enjoy() => Pause(1);
}
