using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A bed, seen from its foot. Who lies in it is covered up to the chin, and can sit up.</summary>
public sealed class Bed : Component
{
    private const float Lying = 92, Up = 140, RiseSeconds = 0.5f;

    private float _size;
    private int _order;

    /// <summary>Who lies in it.</summary>
    public SkeletonRenderer? Sleeper { get; private set; }

    internal static Bed Add(Node parent, Vector2 at, float size, Color color, int order)
    {
        var node = new Node("bed", parent) { LocalPosition = new(at, 0) };
        foreach (var (depth, above) in new[] { (Depth.Back, 0), (Depth.Front, 2) })
        {
            var part = Things.Bed(color, depth);
            node.Picture(part, new(0, part.Size.Y * size / 2), part.Size.Y * size, order + above);
        }
        return node.Add<Bed>(bed => (bed._size, bed._order) = (size, order + 1));
    }

    /// <summary>Somebody lies in it, and sleeps.</summary>
    public SkeletonRenderer Tuck(SkeletonData friend)
    {
        Sleeper = Node.Figure(friend, new(0, Lying * _size), _size, _order);
        Sleeper.State.Set(0, "sleep", loop: true);
        return Sleeper;
    }

    /// <summary>Whoever lies in it sits up, and does this.</summary>
    public void Wake(string animation = "idle")
    {
        Sleeper?.Node.MoveLocalYTo(Up * _size, RiseSeconds);
        Sleeper?.State.Set(0, animation, loop: true);
    }

    /// <summary>Whoever sits in it lies down again.</summary>
    public void Sleep()
    {
        Sleeper?.Node.MoveLocalYTo(Lying * _size, RiseSeconds);
        Sleeper?.State.Set(0, "sleep", loop: true);
    }
}
