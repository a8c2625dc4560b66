namespace Tovana.Contents.Exp.E1061;

/// <summary>Both friends are at sea on their ship. Whoever was helped last is beside it, and leaves.</summary>
public abstract class E1061_ShipMove : SeaStage
{
    private const float Length = 4300, ShipSize = 0.85f, Moving = 20, CheerSeconds = 1, WaveSeconds = 1;

    protected const float BreathSeconds = 0.5f;

    /// <summary>They stay seated meanwhile.</summary>
    private const int LookTrack = 1;

    private static readonly Vector2 s_away = new(1500, 0);

    private bool _isLooking;

    /// <summary>Whether both look around though the ship has stopped.</summary>
    protected bool isSearching;

    /// <summary>Keys of what is said about who was helped last, and of the farewell.</summary>
    protected string isWell = "", goodbye = "";

    /// <summary>So long they are glad together, at least, if they don't only talk about it, and so long whoever was helped takes to leave.</summary>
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
        foreach (var friend in Crew)
            TalkingFriend.Add(friend, "sit", "sit_talk", cheersOn: true);
        var water = Road.WaterOf(sea);
        foreach (var (i, look) in rubbish.Index())
            FloatingRubbish.Add(Node, look, new(First + (i * Apart), i % 2 == 0 ? Near : Far), water, i % 2 == 0 ? Before : Behind);
    }

    /// <summary>As long as the ship moves or they search, both look around for whoever needs help, and Bimo looks where it goes.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isLooking = isSearching || MathF.Abs(drive.car.Speed) > Moving;
        Crew[1].Skeleton.ScaleX = drive.car.Speed < -Moving ? -1 : 1;
        if (isLooking == _isLooking)
            return;
        _isLooking = isLooking;
        foreach (var friend in Crew)
            if (isLooking)
                friend.State.Set(LookTrack, "around", loop: true);
            else
                friend.State.SetEmpty(LookTrack);
    }

    /// <summary>The friends are glad, and wave while the animal leaves.</summary>
    protected async Task SayGoodbye()
    {
        if (helped is null)
            return;
        var isParty = joySeconds > 0;
        if (isParty)
            Rejoice();
        await Pause(CheerSeconds);
        if (isParty)
            Celebrate(helped.Node.Position);
        await Task.WhenAll(SayAndBreathe(), Pause(joySeconds));
        WaveTwice();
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

    protected void Rejoice()
    {
        foreach (var friend in Crew)
            friend.State.Set(0, "correct", loop: true);
    }

    protected void Celebrate(Vector3 at)
    {
        Node.Effect(Particles.Clear).PlayOnce(at);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.mn509_01_clear);
    }

    private void WaveTwice()
    {
        foreach (var friend in Crew)
        {
            friend.State.Set(0, "greeting");
            friend.State.Add(0, "greeting");
            friend.State.Add(0, "sit", loop: true);
        }
    }
}
