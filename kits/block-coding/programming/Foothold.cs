namespace Tovana.Modules.Programming;

/// <summary>
/// Where friends can be put down: a strip of land, or a ledge, whose lowest and highest place are the same. Who stands further back is seen
/// behind the others; of those side by side, whoever came last stands in front.
/// </summary>
/// <param name="left">From here on.</param>
/// <param name="right">Up to here.</param>
/// <param name="lowest">How low feet may stand.</param>
/// <param name="highest">How high they may stand.</param>
public sealed class Foothold(float left, float right, float lowest, float highest)
{
    private readonly List<CarriedFriend> _friends = [];

    /// <summary>The drawing order of whoever stands at the back.</summary>
    public int Order { get; init; } = 10;

    /// <summary>Not everybody may stand on what is higher: <see cref="CarriedFriend.highestLevel"/>.</summary>
    public int Level { get; init; }

    /// <summary>Whether it is the air, in which those who fly stay wherever they are put: whoever came last is in front.</summary>
    public bool IsAir { get; init; }

    public float Lowest => lowest;

    /// <summary>How far back feet at this height are: 0 is the front, 1 the back.</summary>
    public float DepthAt(float height) => lowest == highest ? 0 : Math.Clamp((height - lowest) / (highest - lowest), 0, 1);

    /// <summary>
    /// Where feet come to stand that are let go here: on what is nearest below them. Who may not stand there, or is below all land, comes up to the highest level
    /// above that is allowed. Null where there is none.
    /// </summary>
    public static (Foothold Place, float Height)? For(IEnumerable<Foothold> all, Vector2 feet, int highestLevel)
    {
        Foothold[] here = [.. all.Where(place => place.Spans(feet.X))];
        var place = here.Where(place => place.Below(feet.Y)).MaxBy(static place => place.Highest);
        if (place is null || place.Level > highestLevel)
            place = here.Where(place => !place.Below(feet.Y) && place.Level <= highestLevel).OrderByDescending(static place => place.Level).ThenBy(static place => place.Lowest).FirstOrDefault();
        return place is null ? null : (place, Math.Clamp(feet.Y, place.Lowest, place.Highest));
    }

    internal void Land(CarriedFriend friend)
    {
        _friends.Remove(friend);
        _friends.Add(friend);
        Arrange();
    }

    internal void Leave(CarriedFriend friend)
    {
        _friends.Remove(friend);
        Arrange();
    }

    private float Highest => highest;

    private bool Spans(float x) => x >= left && x <= right;

    private bool Below(float height) => height >= lowest;

    private void Arrange()
    {
        foreach (var (i, friend) in _friends.OrderByDescending(friend => !IsAir ? friend.Standing : friend.IsInFront ? 0 : 1).Index())
            friend.figure.SortingOrder = Order + i;
    }
}
