namespace Tovana.Contents.Exp.E1061;

/// <summary>Both friends are at sea on their ship. Whoever was helped last is beside it, and leaves.</summary>
public abstract class E1061_ShipMove : SeaStage
{
    private const float Length = 4300, ShipSize = 0.85f, Moving = 20, CheerSeconds = 1, BreathSeconds = 0.5f, WaveSeconds = 1;

    /// <summary>They stay seated meanwhile.</summary>
    private const int LookTrack = 1;

    private static readonly Vector2 s_away = new(1500, 0);

    private bool _isLooking;

    /// <summary>Whether both look around though the ship has stopped.</summary>
    protected bool isSearching;

    /// <summary>Keys of what is said about who was helped last, and of the farewell.</summary>
    protected string isWell = "", goodbye = "";

    /// <summary>So long they are glad together, at least, and so long whoever was helped takes to leave.</summary>
    protected float joySeconds, leaveSeconds;

    /// <summary>Who was helped last, and is beside the ship; null on the first way.</summary>
    public SkeletonRenderer? helped;

    /// <summary>Both friends on the ship.</summary>
    protected IReadOnlyList<SkeletonRenderer> Crew { get; private set; } = [];

    /// <summary>Puts the ship with both friends onto the sea, and rubbish along the way.</summary>
    internal void SetOut(Backdrop sea, IReadOnlyList<Picture> rubbish)
    {
        const float First = 650, Apart = 430, Near = Road.Lane - 20, Far = Road.Lane + 190;
        const int Before = 20, Behind = 5;
        Launch(sea, OpenVehicles.Boat(2, Colors.Red), ShipSize, Length);
        Crew = [Ship.Seat(Cast.Dozo, 0), Ship.Seat(Cast.Bimo, 1)];
        var water = Road.WaterOf(sea);
        foreach (var (i, look) in rubbish.Index())
            FloatingRubbish.Add(Node, look, new(First + (i * Apart), i % 2 == 0 ? Near : Far), water, i % 2 == 0 ? Before : Behind);
    }

    /// <summary>As long as the ship moves or they search, both look around for whoever needs help, and they look where it goes.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isLooking = isSearching || MathF.Abs(drive.car.Speed) > Moving;
        foreach (var friend in Crew)
        {
            friend.Skeleton.ScaleX = drive.car.Speed < -Moving ? -1 : 1;
            if (isLooking == _isLooking)
                continue;
            if (isLooking)
                friend.State.Set(LookTrack, "around", loop: true);
            else
                friend.State.SetEmpty(LookTrack);
        }
        _isLooking = isLooking;
    }

    /// <summary>The friends are glad, and wave while the animal leaves.</summary>
    protected async Task SayGoodbye()
    {
        if (helped is null)
            return;
        Cheer("correct", times: 3);
        await Pause(CheerSeconds);
        Node.Effect(Particles.Clear).PlayOnce(helped.Node.Position);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.mn509_01_clear);
        await Task.WhenAll(SayAndBreathe(), Pause(joySeconds));
        Cheer("greeting", times: 2);
        SoundLoader.PlayFromKey(goodbye);
        await Leave(helped);
        helped.Node.IsSwitchedOn = false;
        await SoundLoader.Quiet(Visit);

        async Task SayAndBreathe()
        {
            await Say(isWell);
            await Pause(BreathSeconds);
        }
    }

    /// <summary>Goes out of sight.</summary>
    protected virtual async Task Leave(SkeletonRenderer animal)
    {
        await Pause(WaveSeconds);
        await animal.Node.MoveBy(s_away, leaveSeconds).Ease(Ease.InQuad).Finished(Visit);
    }

    protected void Cheer(string act, int times = 1)
    {
        foreach (var friend in Crew)
        {
            friend.State.Set(0, act);
            for (var i = 1; i < times; i++)
                friend.State.Add(0, act);
            friend.State.Add(0, "sit", loop: true);
        }
    }
}
