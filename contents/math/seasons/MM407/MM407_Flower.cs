namespace Tovana.Contents.Math.MM407;

/// <summary>A flower. It comes without petals, and wears those that the child puts on it last.</summary>
public sealed class MM407_Flower : MM407_Object
{
    private const float Reach = 110;

    /// <summary>The type of its petals, or -1.</summary>
    public int GetPetalType { get; private set; } = -1;

    /// <summary>Whether petals that are let go here are meant for it.</summary>
    public bool IsMeantBy(Vector3 place) => Enabled && Vector3.Distance(place, Heart) < Reach;

    /// <summary>Where its petals belong.</summary>
    public Vector3 Heart => Node.Position + new Vector3(0, FlowerPictures.HeartOf(objectType), 0);

    public void SetPetal(int petals)
    {
        GetPetalType = petals;
        var figure = Node.Get<SkeletonRenderer>()!;
        figure.Data = FlowerPictures.Figure(objectType, (EMM407_ObjectType)petals);
        figure.State.Set(0, "idle", loop: true);
    }
}
