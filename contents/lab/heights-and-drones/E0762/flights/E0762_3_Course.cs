namespace Tovana.Contents.Exp.E0762;

/// <summary>The long flight up to Milo, with all four arrows. The rings come in groups, and where the next one is far away, an arrow beside the drone shows where.</summary>
public sealed class E0762_3_Course : E0762_Flight
{
    private const float Far = 600, ArrowDistance = 190, InSight = 520, HomeSpeed = 900;

    private static readonly Vector3 s_besideGoat = new(390, 50, 0);

    /// <summary>How many rings are there at a time.</summary>
    public int clearCount = 5;

    /// <summary>Points to the next ring.</summary>
    public Node arrow = null!;
    public SkeletonRenderer goat = null!;
    public FilmButton clearButton = null!;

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
        await GoToGoat();
        goat.State.Set(0, "clear", loop: true);
        await Say(E0762_SoundKey.mini_26);
        Guide.IsSwitchedOn = false;
        await clearButton.Press(E0762_SoundKey.mini_31, Visit);
        CompleteStage();
    }

    /// <summary>Whoever has come back for a ring is taken to where Milo can be seen.</summary>
    private async Task GoToGoat()
    {
        var (there, way) = (goat.Node.Position + s_besideGoat, Vector3.Distance(goat.Node.Position, dron.Position));
        if (way > InSight)
            await FlyOnTo(there, MathF.Max(1, way / HomeSpeed));
    }

    /// <summary>Whoever has flown past a ring may see Milo already, but not the ring.</summary>
    protected override Task RepeatTask(CancellationToken token) => arrow.IsSwitchedOn ? Remind(E0762_SoundKey.mini_30, token) : base.RepeatTask(token);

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
        if (isFar && !arrow.IsSwitchedOn)
            SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick([E0762_SoundKey.mini_28, E0762_SoundKey.mini_29, E0762_SoundKey.mini_30]));
        arrow.IsSwitchedOn = isFar;
        if (!isFar)
            return;
        arrow.Position = dron.Position + (Vector3.Normalize(way) * ArrowDistance);
        arrow.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
