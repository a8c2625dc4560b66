using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A closed jar. A poke scatters what lies in it, and after a while everything glides back.</summary>
public sealed class PokeJar : Component
{
    private const float BackAfter = 10, ScatterSeconds = 0.7f, HomeSeconds = 0.3f, FallSeconds = 0.5f;

    /// <summary>So far flies what lies below the finger, as a share of the jar's height; from where it isn't near any more, ever less.</summary>
    private const float Push = 0.7f, Near = 0.2f, Stray = 0.08f;

    /// <summary>Whether what was scattered is heavy, and falls down again at once.</summary>
    public bool isHeavy;

    private float _size;
    private Rect _inside;
    private Vector3[] _homes = [];
    private int _pokes;

    public IReadOnlyList<SpriteRenderer> Things { get; private set; } = [];

    /// <param name="size">How large each thing is.</param>
    public static PokeJar Add(Node parent, Picture thing, int count, float size, Color lid, Vector2 at, float height = 430, int order = 0)
    {
        var container = parent.Container(Vessels.Jar(lid), at, height, isOpen: false, order);
        var jar = container.Node.Add<PokeJar>();
        jar._size = size;
        jar._inside = Rect.Around(new Vector2(0, -0.07f) * height, new Vector2(0.35f, 0.535f) * height);
        jar.Things = [.. Enumerable.Range(0, count).Select(i => container.Node.Picture(thing, container.Spot(i, size), size, order: 10))];
        foreach (var (i, one) in jar.Things.Index())
        {
            container.Lay(one.Node);
            // They have fallen in, each in its own way.
            one.Node.LocalAngles = new(0, 0, (i * 47 % 70) - 35);
        }
        jar._homes = [.. jar.Things.Select(static one => one.Node.LocalPosition)];
        return jar;
    }

    /// <summary>The nearer a thing is to the finger, the farther it flies; the walls hold it.</summary>
    public async Task Poke(Vector3 finger)
    {
        var poke = ++_pokes;
        var room = _inside.Height;
        Vector2[] places = [.. Things.Select(thing =>
        {
            var away = (thing.Node.Position - finger).AsVector2();
            var (far, stray) = (MathF.Max(1, away.Length()), new Vector2(Game.Random.Range(-Stray, Stray), Game.Random.Range(-Stray, Stray)));
            return thing.Node.LocalPosition.AsVector2() + (((away / far * MathF.Min(Push, Push * room * Near / far)) + stray) * room);
        })];
        MakeRoom(places);
        foreach (var (thing, place) in Things.Zip(places))
            thing.Node.MoveLocalTo(new Vector3(place, 0), ScatterSeconds).Ease(Ease.OutQuad);
        await Wait.Seconds(isHeavy ? ScatterSeconds : BackAfter, Lifetime.Token);
        if (poke == _pokes)
            Settle();
    }

    /// <summary>Nothing hides behind another thing: whoever touches them to count them still sees them all.</summary>
    private void MakeRoom(Vector2[] places)
    {
        const int Steps = 20;
        for (var step = 0; step < Steps; step++)
        {
            for (var i = 1; i < places.Length; i++)
                for (var j = 0; j < i; j++)
                {
                    var apart = places[i] - places[j];
                    var way = (apart.Length() < 1 ? Vector2.UnitX : Vector2.Normalize(apart)) * MathF.Max(0, (_size - apart.Length()) / 2);
                    (places[i], places[j]) = (places[i] + way, places[j] - way);
                }
            for (var i = 0; i < places.Length; i++)
                places[i] = Vector2.Clamp(places[i], new(_inside.Left, _inside.Bottom), new(_inside.Right, _inside.Top));
        }
    }

    public void Settle()
    {
        foreach (var (thing, home) in Things.Zip(_homes))
            thing.Node.MoveLocalTo(home, isHeavy ? FallSeconds : HomeSeconds).Ease(isHeavy ? Ease.InQuad : Ease.OutQuad);
    }
}
