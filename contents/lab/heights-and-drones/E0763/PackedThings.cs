namespace Tovana.Contents.Exp.E0763;

/// <summary>What the child has packed. It stands beside the stages, and comes out of the parcels later, one thing with each flight.</summary>
public sealed class PackedThings : Component
{
    private readonly List<Picture> _all = [];

    public void Add(Picture thing) => _all.Add(thing);

    /// <summary>The thing in a parcel. Where the child has packed fewer, the friends have added some.</summary>
    public Picture In(int parcel) => _all.Concat(Supply.All.Select(static supply => supply.Look).Except(_all)).ElementAt(parcel);
}
