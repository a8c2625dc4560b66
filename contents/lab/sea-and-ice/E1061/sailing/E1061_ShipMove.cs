namespace Tovana.Contents.Exp.E1061;

/// <summary>The child sails a part of the way.</summary>
public abstract class E1061_ShipMove : SeaStage
{
    private const float Length = 4300, ShipSize = 0.85f, HalfWay = 0.45f, Moving = 20;

    /// <summary>They stay seated meanwhile.</summary>
    private const int LookTrack = 1;

    private bool _isMoving;

    /// <summary>Keys of what is said: the task, and something on the way.</summary>
    protected string task = "", onTheWay = "";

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

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM011);
        drive.Meet(goal * HalfWay, float.MaxValue, () => SoundLoader.PlayFromKeyIfNonePlaying(onTheWay));
        await SayGoodbye();
        ShowPedals(true);
        await SetOff(task);
    }

    /// <summary>As long as the ship moves, both look around for whoever needs help, and they look where it goes.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isMoving = MathF.Abs(drive.car.Speed) > Moving;
        foreach (var friend in Crew)
        {
            friend.Skeleton.ScaleX = drive.car.Speed < -Moving ? -1 : 1;
            if (isMoving == _isMoving)
                continue;
            if (isMoving)
                friend.State.Set(LookTrack, "around", loop: true);
            else
                friend.State.SetEmpty(LookTrack);
        }
        _isMoving = isMoving;
    }

    protected override async Task Arrive()
    {
        Hit();
        ShowPedals(false);
        await LookAround();
        CompleteStage();
    }

    /// <summary>Before the ship sets out, whoever has been helped may go.</summary>
    protected virtual Task SayGoodbye() => Task.CompletedTask;

    /// <summary>The ship has come to the end of this way.</summary>
    protected abstract Task LookAround();
}
