using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A plant that grows and bears fruits, step by step with a pop at each, and back again. Height and fruits change apart.</summary>
public sealed class GrowingPlant : Component
{
    private const float StepSeconds = 0.5f;

    private readonly List<SpriteRenderer> _fruits = [];
    private SpriteRenderer _stalk = null!;
    private (Picture Picture, float Length)? _fruitLook;
    private float _size;
    private int _order;

    /// <summary>Told of each step, up or down: the moment for a sound.</summary>
    public event Action? Popped;

    public PlantKind Kind { get; private set; } = null!;

    /// <summary>Its step, from 0, the seed, to <see cref="PlantKind.Steps"/>.</summary>
    public int Height { get; private set; }

    /// <summary>The fruits that hang on it, the oldest first; each is held by its upper end.</summary>
    public IReadOnlyList<Node> Fruits => [.. _fruits.Select(static fruit => fruit.Node)];

    /// <summary>How high its top is above its foot.</summary>
    public float Top => Kind.HeightAt(Height) * _size;

    internal static GrowingPlant Add(Node parent, PlantKind kind, Vector2 at, int height, int fruits, float size, int order)
    {
        var plant = new Node(kind.Name, parent) { LocalPosition = new(at, 0) }.Add<GrowingPlant>();
        (plant.Kind, plant._size, plant._order) = (kind, size, order);
        plant._stalk = plant.Node.Picture(kind.At(height), default, size, order);
        plant.Show(height, fruits);
        return plant;
    }

    /// <summary>Is as high as that at once, with so many fruits.</summary>
    public void Show(int height, int fruits = 0)
    {
        Height = Math.Clamp(height, 0, PlantKind.Steps);
        var picture = Kind.At(Height);
        _stalk.Sprite = new Sprite(picture) { PixelsPerUnit = 1 / _size };
        _stalk.Node.LocalPosition = new(0, Top / 2, 0);
        SetFruits(fruits);
    }

    /// <summary>Grows or shrinks to this step, each in so many seconds.</summary>
    public async Task GrowTo(int height, float seconds = StepSeconds)
    {
        height = Math.Clamp(height, 0, PlantKind.Steps);
        while (Height != height)
        {
            var before = Top;
            Show(Height + Math.Sign(height - Height), _fruits.Count);
            await Pop(Node, new(1, before / Top), seconds);
        }
    }

    /// <summary>Bears fruits, or loses them, until there are so many.</summary>
    public async Task Bear(int fruits, float seconds = StepSeconds)
    {
        fruits = Kind.Fruit is null ? 0 : Math.Clamp(fruits, 0, PlantKind.MostFruits);
        while (_fruits.Count != fruits)
        {
            var isMore = fruits > _fruits.Count;
            SetFruits(_fruits.Count + (isMore ? 1 : -1));
            await (isMore ? Pop(_fruits[^1].Node, new(0.1f), seconds) : Pop(Node, new(0.9f, 0.96f), seconds));
        }
    }

    /// <summary>From now on its fruits look like this: a longer cucumber, say.</summary>
    public void ChangeFruits(Picture picture, float length)
    {
        _fruitLook = (picture, length);
        SetFruits(_fruits.Count);
    }

    private Task Pop(Node node, Vector2 from, float seconds)
    {
        Popped?.Invoke();
        // Whoever grows on while it still swings begins at its true size.
        Game.Tweens.Kill(node, complete: true);
        var scale = node.LocalScale;
        return node.ScaleTo(scale, seconds).From(scale * new Vector3(from, 1)).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    private void SetFruits(int count)
    {
        count = Kind.Fruit is null ? 0 : count;
        while (_fruits.Count > count)
        {
            _fruits[^1].Node.Destroy();
            _fruits.RemoveAt(_fruits.Count - 1);
        }
        for (var i = 0; i < count; i++)
        {
            var (picture, length) = _fruitLook ?? (Kind.Fruit!(), Kind.FruitLengthAt(Height));
            if (i == _fruits.Count)
                _fruits.Add(Node.Picture(picture, default, 1, _order + 1));
            // Held by its upper end, a fruit hangs from the same place however long it is.
            _fruits[i].Sprite = new Sprite(picture) { PixelsPerUnit = picture.Size.Y / (length * _size), Pivot = new(0.5f, 1) };
            _fruits[i].Node.LocalPosition = new(Kind.FruitAt(i, Height) * _size, 0);
        }
    }
}
