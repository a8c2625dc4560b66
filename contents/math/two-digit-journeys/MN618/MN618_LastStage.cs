namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>All vehicles have come, and the child plays with them until it pushes the button with the tick.</summary>
public sealed class MN618_LastStage : StageBase, IKnowsNextMoves
{
    private const int TouchesUntilEnough = 3;

    public MN618_Vehicle[] vehicles = [];

    /// <summary>Now and then one of them glitters.</summary>
    public ParticleSystem glitter = null!;

    private int _touches;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? [] : _touches < TouchesUntilEnough ? [new Move.Tap(vehicles[_touches % vehicles.Length].Node)] : [new Move.Confirm()];

    protected override async Task Run()
    {
        foreach (var vehicle in vehicles)
        {
            vehicle.OnBeginDragEvent += (_, _) => Greet(vehicle);
            vehicle.BeginDragPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
            WhenTapped(vehicle.Node, () => Greet(vehicle));
        }
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mn618_carstart_1);
        GiveTask(MN618_SoundKey.kr_mn618_na_03_b);
        Sigh(() => glitter.PlayOnce(Game.Random.Pick(vehicles).Middle, seconds: 1)).Forget();
        await this.UntilDone(MN618_SoundKey.kr_mn452_na_01_b, Visit);
        CompleteStage();
    }

    private void Greet(MN618_Vehicle vehicle)
    {
        _touches++;
        SoundLoader.PlaySfxFromKey(MN618_SoundKey.mn607_13_touch);
        vehicle.PlayGreeting();
    }
}
