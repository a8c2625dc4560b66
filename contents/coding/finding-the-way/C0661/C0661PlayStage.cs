namespace Tovana.Contents.Coding.C0661;

/// <summary>The paver lays the child's road, and whoever is waited for comes right behind it.</summary>
public sealed class C0661PlayStage : MakePathPlayStage
{
    /// <summary>How far each vehicle stays behind the one before it.</summary>
    public const float Apart = 175;

    private const float MakeRoomSeconds = 1.2f;

    /// <summary>Whoever is waited for, and who comes along.</summary>
    public IReadOnlyList<Node> vehicles = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        // Some pull the bus itself to whoever waits for it.
        foreach (var vehicle in vehicles)
            AskForRoad(vehicle);
        ((C0661PawnController)pawn).blockAt = BlockAt;
    }

    protected override async Task Arrive()
    {
        await pawn.walker.GoOn(Apart, MakeRoomSeconds, Ease.InOutSine, Visit);
        await base.Arrive();
    }
}
