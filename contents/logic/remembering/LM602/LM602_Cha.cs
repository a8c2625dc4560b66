namespace Tovana.Contents.Logic.LM602;

/// <summary>Somebody who walks about before the doors. Whoever is nearer is drawn over the others.</summary>
public sealed class LM602_Cha : Component
{
    private const float Speed = 620, Haste = 1.35f, StayInside = 0.4f, StumbleSeconds = 1, StumbleWay = 120, WorrySeconds = 1.4f;

    /// <summary>Where one can wander: so far to each side of the middle, and between these heights.</summary>
    private const float Reach = 520, Aside = 160, Near = -500, Far = -340;

    private const int Nearest = 500;

    private Vector2 _start;

    public SkeletonRenderer spineAnim = null!;

    /// <summary>All doors, by their numbers.</summary>
    public IReadOnlyList<LM602_Door> doors = [];

    /// <summary>What he does, one after the other.</summary>
    public IReadOnlyList<Step> way = [];

    /// <summary>What is said when the child finds him instead of the one who is asked for.</summary>
    public string fail = "";

    private Node Body => spineAnim.Node;

    /// <summary>Back to where he came from, unseen.</summary>
    public void StartOver()
    {
        foreach (var door in doors)
        {
            if (door.chaObj == this)
                door.Way.Release(spineAnim);
            (door.chaObj, door.Former) = (door.chaObj == this ? null : door.chaObj, door.Former == this ? null : door.Former);
        }
        Body.LocalPosition = new(_start, 0);
    }

    public async Task Go(CancellationToken token)
    {
        foreach (var step in way)
            await step(this, token);
    }

    public async Task Walk(Vector2 to, CancellationToken token)
    {
        spineAnim.TimeScale = Haste;
        await spineAnim.Go(new(to, 0), Gait.Run, token, Vector2.Distance(Body.Position.AsVector2(), to) / Speed);
        spineAnim.TimeScale = 1;
    }

    /// <summary>To the other side, and there to another place each time.</summary>
    public Task Wander(CancellationToken token) =>
        Walk(new(Game.Random.Range(Aside, Reach) * (Body.Position.X > 0 ? -1 : 1), Game.Random.Range(Near, Far)), token);

    public async Task Enter(int number, CancellationToken token)
    {
        var door = doors[number];
        await Walk(door.Before, token);
        await door.Way.Open();
        await door.Way.Enter(spineAnim);
        door.chaObj = this;
        await door.Way.Close();
        SoundLoader.PlaySfxFromKey(LM602_SoundKey.doorClose);
    }

    public async Task ComeOut(CancellationToken token)
    {
        var door = doors.First(door => door.chaObj == this);
        await door.Way.Open();
        (door.chaObj, door.Former) = (null, this);
        await door.Way.Leave(spineAnim, door.Before);
        token.ThrowIfCancellationRequested();
    }

    /// <summary>Looks into a house, and comes out again.</summary>
    public async Task Visit(int number, CancellationToken token)
    {
        await Enter(number, token);
        await Wait.Seconds(StayInside, token);
        await ComeOut(token);
        // The way goes on while the door falls shut.
        doors[number].Way.Close().Forget();
    }

    public async Task Stumble(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(LM602_SoundKey.tumbling);
        spineAnim.State.Set(0, "stagger", loop: true);
        await Body.MoveBy(new(StumbleWay, 0), StumbleSeconds).Finished(token);
    }

    public Task Worry(CancellationToken token)
    {
        spineAnim.State.Set(0, "worry", loop: true);
        return Wait.Seconds(WorrySeconds, token);
    }

    protected override void OnCreate() => _start = Body.LocalPosition.AsVector2();

    protected override void OnUpdate()
    {
        if (doors.All(door => door.chaObj != this))
            spineAnim.SortingOrder = Nearest - (int)Body.Position.Y;
    }
}
