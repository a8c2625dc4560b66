namespace Tovana.Contents.Exp.E0762;

/// <summary>The long flight up to Milo, with all four arrows. The rings come in groups, and where the next one is far away, an arrow beside the drone shows where.</summary>
public sealed class E0762_3_Course : E0762_Flight
{
    private const float Far = 600, ArrowDistance = 190;

    /// <summary>How many rings are there at a time.</summary>
    public int clearCount = 5;

    /// <summary>Points to the next ring.</summary>
    public Node arrow = null!;
    public SkeletonRenderer goat = null!;
    public FilmButton clearButton = null!;

    private readonly Queue<string> _hints = new(Game.Current.Random.Shuffle([E0762_SoundKey.mini_28, E0762_SoundKey.mini_29, E0762_SoundKey.mini_30]));

    protected override async Task Run()
    {
        await Come();
        var isFirst = true;
        foreach (var group in rings.Chunk(clearCount))
        {
            if (isFirst)
                BeginTask(E0762_SoundKey.mini_27);
            await Show(group);
            if (isFirst)
                OpenTurn(E0762_SoundKey.mini_27);
            isFirst = false;
            await Fly();
        }
        EndFlight();
        goat.State.Set(0, "clear", loop: true);
        await Say(E0762_SoundKey.mini_26);
        await clearButton.Press(E0762_SoundKey.mini_31, Visit);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        arrow.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var way = Left.FirstOrDefault() is { } next && Interact is { CanInteract: true } ? next.Node.Position - dron.Position : default;
        var isFar = way.Length() > Far;
        if (isFar && !arrow.IsSwitchedOn && _hints.TryDequeue(out var hint))
            SoundLoader.PlayFromKey(hint);
        arrow.IsSwitchedOn = isFar;
        if (!isFar)
            return;
        arrow.Position = dron.Position + (Vector3.Normalize(way) * ArrowDistance);
        arrow.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
