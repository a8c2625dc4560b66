namespace Tovana.Contents.Math.MO641;

/// <summary>A bubble in which some fish swim. It floats up from below, and bursts.</summary>
public sealed class MO641_TaskBubble : Component
{
    private const float Radius = 200, FishSize = 104, Apart = 108, SwimSeconds = 1.5f, LeastBobbing = 24, MostBobbing = 50, Away = 1500, FarthestStart = 500, Wriggle = 6;

    private static readonly ParticleSettings s_burst = Particles.Pop with { Size = 2.4f * Radius };

    /// <summary>Whether one doesn't hear it burst.</summary>
    public bool isQuiet;

    private SpriteRenderer _skin = null!;
    private Node? _sign;
    private Vector2 _localPos;

    /// <summary>The fish in it; they go on without the bubble.</summary>
    public IReadOnlyList<Node> Fishs { get; private set; } = [];

    public bool IsPicked { get; private set; }

    /// <param name="isCounted">Whether it wears the number of its fish.</param>
    public static MO641_TaskBubble Add(Node stage, string fish, int count, Vector2 at, bool isCounted = true)
    {
        var node = new Node($"bubble of {count}", stage) { LocalPosition = new(at, 0) };
        node.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (Radius, true));
        var bubble = node.Add<MO641_TaskBubble>();
        bubble._localPos = at;
        bubble._skin = node.Picture(Skin(Colors.Steel), Vector2.Zero, order: 20);
        var rows = count < 4 ? 1 : count < 7 ? 2 : 3;
        // Ten are a crowd: they only get their size when they are out.
        var size = count > 9 ? 0.74f : 1;
        bubble.Fishs = [.. Arrange.Rows(count, rows, new Vector2(Apart, Apart * 0.92f) * size).Select(place => node.Picture(Pictures.Get(fish), place, FishSize, order: 21).Node)];
        foreach (var one in bubble.Fishs)
            one.LocalScale = new(size, size, 1);
        bubble._sign = isCounted ? node.NumberSign(count, new(0, -Radius), 96, order: 23).Node : null;
        return bubble;
    }

    public void ShowBubble(float time)
    {
        Node.IsSwitchedOn = true;
        Node.MoveLocalTo(_localPos, time).Ease(Ease.OutCubic).OnComplete(() => Node.MoveLocalYTo(_localPos.Y + Game.Random.Range(LeastBobbing, MostBobbing), Game.Random.Range(2f, 5f)).Ease(Ease.InOutQuad).BackAndForth());
        foreach (var fish in Fishs)
        {
            fish.LocalAngles = new(0, 0, -Wriggle);
            fish.TurnLocalTo(Wriggle, Game.Random.Range(0.5f, 0.9f)).Ease(Ease.InOutQuad).BackAndForth();
        }
    }

    /// <summary>A golden edge shows that it is chosen.</summary>
    public void Pick()
    {
        IsPicked = true;
        _skin.Sprite = new Sprite(Skin(Colors.Yellow));
        Node.Pulse();
    }

    /// <summary>Only its skin goes: the fish stay where they are.</summary>
    public void Burst()
    {
        Game.Tweens.Kill(Node);
        if (_skin.Node.IsSwitchedOn)
        {
            SoundLoader.PlayFromKey(isQuiet ? "" : Scripts.MO641_SoundKey.mn617_bubblepop_4);
            Node.Parent!.Effect(s_burst, order: 22).PlayOnce(Node.Position);
        }
        _skin.Node.IsSwitchedOn = false;
        _sign?.IsSwitchedOn = false;
    }

    /// <summary>Bursts; each fish swims to its place.</summary>
    public void PopBubble(IEnumerable<Vector2> places, float seconds = SwimSeconds)
    {
        PopBubble(places, seconds, static fish => fish.LocalScale = Vector3.One);
        SoundLoader.PlayFromKey(Scripts.MO641_SoundKey.mn617_bubble_4);
    }

    /// <summary>All swim away, whether they are still in the bubble or not.</summary>
    public void MoveFishOut() =>
        PopBubble([.. Fishs.Select(_ => new Vector2(Game.Random.Range(0, 2) == 0 ? -Away : Away, Game.Random.Range(-400f, 400f)))], SwimSeconds, static fish => fish.IsSwitchedOn = false);

    protected override void OnCreate()
    {
        // Two that belong together rise beside each other; those to choose from come from anywhere.
        Node.LocalPosition = new(_sign is null ? _localPos.X : Game.Random.Range(-FarthestStart, FarthestStart), -900, 0);
        Node.IsSwitchedOn = false;
    }

    private void PopBubble(IEnumerable<Vector2> places, float seconds, Action<Node> whenThere)
    {
        Burst();
        foreach (var (fish, place) in Fishs.Zip(places))
        {
            // They look to the left.
            fish.LocalScale = new(place.X > fish.Position.X ? -1 : 1, 1, 1);
            fish.MoveTo(place, seconds).Ease(Ease.InOutQuad).OnComplete(() => whenThere(fish));
        }
    }

    private static Picture Skin(Color edge) => Picture.Draw($"fish bubble {edge}", (2 * Radius) + 20, (2 * Radius) + 20, p =>
    {
        p.Fill(Shape.Circle(Radius), Color.Rgb(0xBFE9FF, 0.32f));
        p.Stroke(Shape.Circle(Radius - 4), edge == Colors.Steel ? Color.White.WithAlpha(0.8f) : edge, edge == Colors.Steel ? 7 : 16);
        p.Fill(Shape.Ellipse(new(-110, 105, 80, 34)), Color.White.WithAlpha(0.7f));
    });
}
