using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A ride of a fair: cars that go round, up and down while their riders sit upright.</summary>
public abstract class FairRide : Component
{
    private readonly List<Ride> _cars = [];
    private readonly List<(Ride Car, int Seat)> _seats = [];

    /// <summary>Its cars; the first one stands where one gets in, and the others come after it.</summary>
    public IReadOnlyList<Ride> Cars => _cars;

    /// <summary>All seats, in the order of the cars.</summary>
    public IReadOnlyList<Node> Seats => [.. _seats.Select(static seat => seat.Car.Seats[seat.Seat])];

    /// <summary>How often it has gone round; what lies between is a part of the way.</summary>
    public float Turns
    {
        get;
        set
        {
            field = value;
            Place();
        }
    }

    /// <summary>Lets somebody sit here who fits in, and idles.</summary>
    public SkeletonRenderer Seat(SkeletonData friend, int seat) => _seats[seat].Car.Seat(friend, _seats[seat].Seat);

    /// <summary>Lets somebody sit down who is here already: whom a child has brought, say.</summary>
    public void Take(Node friend, int seat) => _seats[seat].Car.Take(friend, _seats[seat].Seat);

    /// <summary>Goes round so many times, or a part of the way.</summary>
    public Task Go(float turns, float seconds, Ease ease = Ease.InOutQuad) =>
        Tween.Value(() => Turns, value => Turns = value, Turns + turns, seconds).On(Node).Ease(ease).Finished(Lifetime.Token);

    /// <summary>Puts each car where it belongs now.</summary>
    protected abstract void Place();

    protected static T Add<T>(Node parent, Vector2 at, int order) where T : FairRide, new()
    {
        var ride = new Node(typeof(T).Name, parent) { LocalPosition = new(at, 0) }.Add<T>();
        ride.Node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        return ride;
    }

    protected Ride AddCar(OpenVehicle vehicle, float size)
    {
        var car = Node.Ride(vehicle, Vector2.Zero, size);
        _cars.Add(car);
        _seats.AddRange(Enumerable.Range(0, car.Seats.Count).Select(seat => (car, seat)));
        return car;
    }
}
