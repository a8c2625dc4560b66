namespace Tovana.Contents.Coding.C1264;

/// <summary>A belt brings parcels to a robot on a lift. It takes each of them to one of three trucks: above, ahead or below.</summary>
public sealed class Depot : Component
{
    /// <summary>How high the three floors are, and where the lift and the trucks stand.</summary>
    public const float Above = 166, Ahead = -8, Below = -184, LiftX = 40, TruckX = 555;

    private const float FirstX = -150, Apart = 108, LoadX = 400, BringSeconds = 0.8f, TakeSeconds = 0.35f, LiftSeconds = 0.6f, SlideSeconds = 0.7f, PopSeconds = 0.4f;
    private const int RobotOrder = 30, ParcelOrder = 40;

    private static readonly Vector3 s_hands = new(50, 92, 0);

    private SkeletonRenderer _robot = null!;
    private Node _lift = null!;
    private Belt _belt = null!;
    private ParticleSystem _smoke = null!;

    /// <summary>In the order in which they come.</summary>
    public IReadOnlyList<C1264_Object> Parcels { get; private set; } = [];

    /// <summary>The truck at each of the three ways.</summary>
    public IReadOnlyDictionary<C1264_CommandType, Truck> Trucks { get; private set; } = new Dictionary<C1264_CommandType, Truck>();

    /// <param name="trucks">The colours above, ahead and below.</param>
    public static Depot Add(Node stage, Daytime time, IReadOnlyList<C1264ObjectType> trucks, IReadOnlyList<C1264ObjectType> parcels)
    {
        stage.Picture(DepotPictures.Hall(time), default, order: 0);
        var node = new Node("depot", stage);
        return node.Add<Depot>(own =>
        {
            own.Trucks = trucks.Select((color, way) => ((C1264_CommandType)way, Truck.Add(node, color, new(TruckX, HeightOf((C1264_CommandType)way))))).ToDictionary();
            own._lift = new Node("lift", node) { LocalPosition = new(LiftX, Ahead, 0) };
            own._lift.Picture(DepotPictures.Plate, new(0, -12), order: RobotOrder - 1);
            own._robot = own._lift.Figure(Guests.Get("robot"), default, order: RobotOrder, height: 180);
            // Somebody is always on the way.
            node.Figure(Vehicles.Get("forklift"), new(-700, Below), order: 4, height: 150).Node.Add<Wanderer>(static own => (own.middle, own.way, own.speed) = (-520, 330, 110));
            own._belt = node.Belt(new(-560, Ahead - Belt.Top), 1040, Colors.Blue, order: 10);
            own.Parcels = [.. parcels.Select((color, i) => own.Parcel(color, FirstX - (i * Apart)))];
        });
    }

    /// <summary>The belt runs on, and the robot takes the next parcel.</summary>
    public async Task Bring(C1264_Object parcel, CancellationToken token)
    {
        var isFirst = parcel == Parcels[0];
        await Task.WhenAll(_belt.Run(isFirst ? Apart / 2 : Apart, BringSeconds), _lift.MoveLocalYTo(Ahead, BringSeconds).Ease(Ease.InOutSine).Finished(token))
            .Heard(C1264_SoundKey.BeltMove);
        _belt.Release(parcel.Node);
        parcel.Node.SetParent(_lift);
        _robot.State.Set(0, "hold", loop: true);
        await parcel.Node.JumpTo(_lift.ToWorld(s_hands), 40, TakeSeconds).Finished(token);
    }

    /// <summary>The robot takes it to a truck, right or wrong.</summary>
    public async Task Send(C1264_Object parcel, C1264_CommandType way, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.RobotDisplay);
        await _lift.MoveLocalYTo(HeightOf(way), LiftSeconds).Ease(Ease.InOutSine).Finished(token);
        _robot.State.PlayOnce("throw");
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.Slide);
        parcel.Node.SetParent(Node);
        await parcel.Node.MoveTo(new Vector3(LoadX, HeightOf(way) + (DepotPictures.ParcelHeight / 2), 0), SlideSeconds).Ease(Ease.OutQuad).Finished(token);
        var truck = Trucks[way];
        if (truck.color != parcel.type)
        {
            truck.Refuse();
            return;
        }
        await truck.Load(parcel, token);
        truck.HonkWith(Parcels.Count(other => other.type == truck.color));
    }

    /// <summary>All parcels are on the belt again.</summary>
    public async Task Renew(CancellationToken token)
    {
        foreach (var truck in Trucks.Values)
            truck.Unload();
        _robot.State.Set(0, "idle", loop: true);
        foreach (var parcel in Parcels)
        {
            _smoke.PlayOnce(parcel.Node.Position);
            _belt.Release(parcel.Node);
            parcel.Node.SetParent(_belt.Node);
            (parcel.Node.LocalPosition, parcel.sprite.SortingOrder) = (parcel.Home, ParcelOrder);
            _belt.Carry(parcel.Node);
            parcel.Node.ScaleTo(1, PopSeconds).From(new(0.2f)).Ease(Ease.OutBack);
        }
        await _lift.MoveLocalYTo(Ahead, PopSeconds).Finished(token);
    }

    protected override void OnCreate()
    {
        _smoke = Node.Effect(Particles.Puff);
        foreach (var parcel in Parcels)
            _belt.Carry(parcel.Node);
    }

    private static float HeightOf(C1264_CommandType way) => way switch { C1264_CommandType.Up => Above, C1264_CommandType.Down => Below, _ => Ahead };

    private C1264_Object Parcel(C1264ObjectType color, float x)
    {
        var place = new Vector2(x + 560, Belt.Top + (DepotPictures.ParcelHeight / 2));
        var sprite = _belt.Node.Picture(DepotPictures.Parcel(color), place, order: ParcelOrder);
        return sprite.Node.Add<C1264_Object>(own => (own.type, own.sprite) = (color, sprite));
    }
}
