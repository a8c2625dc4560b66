namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// Where a part of a figure or a thing is missing: one sees its shadow, which blinks until the part comes. From then on the part moves with
/// what carries it.
/// </summary>
public sealed class PartPlace : DropPlace
{
    private const float BlinkSeconds = 0.7f, SmallestReach = 190, EdgeWidth = 4, ShineSize = 1.5f;

    private static readonly Color s_shade = Color.Rgb(0x625A74), s_bright = Color.Rgb(0xFFA10B);

    private SpriteRenderer _edge = null!;
    private Action _fill = null!;
    private Tween? _blink;

    /// <summary>What it took before it waited together with others.</summary>
    private Func<LoosePiece, bool>? _rule;

    /// <summary>Whether only the place that blinks takes the part, though the same one is missing elsewhere.</summary>
    public bool isOnlyHere;

    /// <summary>What belongs here.</summary>
    public Picture Part { get; private set; } = null!;

    /// <summary>Where the same part is still missing.</summary>
    private IEnumerable<PartPlace> Alike =>
        Game.Scenes.FindAll<PartPlace>().Where(other => other.Pieces.Count == 0 && (other == this || (!isOnlyHere && other.Part.Name == Part.Name)));

    /// <summary>A part that is put on: a gear in a belly, a hat on a head.</summary>
    /// <param name="figure">What lacks it.</param>
    /// <param name="bone">What the part will move with.</param>
    /// <param name="part">What is missing.</param>
    /// <param name="at">Its middle, seen from the bone.</param>
    /// <param name="height">In units of the figure.</param>
    /// <param name="order">Above the figure.</param>
    public static PartPlace On(SkeletonRenderer figure, string bone, Picture part, Vector2 at, float height, int order)
    {
        var sprite = new Sprite(part) { PixelsPerUnit = part.Size.Y / height };
        return Add(figure, bone, sprite, at, order, shadow => (shadow.Sprite, shadow.Color) = (sprite, Color.White));
    }

    /// <summary>A part that the figure has by itself, in a slot of its own: the wheel of a bus, its door. It is taken off at once.</summary>
    public static PartPlace Of(SkeletonRenderer figure, string slot, int order)
    {
        var own = figure.Skeleton.FindSlot(slot) ?? throw new ArgumentException($"{figure.Data!.Name} has no {slot}.", nameof(slot));
        var part = own.Attachment!;
        own.Attachment = null;
        return Add(figure, slot, part.Sprite!, new(part.Place.X, part.Place.Y), order, shadow =>
        {
            own.Attachment = part;
            shadow.Enabled = false;
        });
    }

    /// <summary>A piece of what one sees there: it was only covered, and shows again.</summary>
    public static PartPlace Over(SkeletonRenderer figure, string bone, Picture part, Vector2 at, float height, int order) =>
        Add(figure, bone, new Sprite(part) { PixelsPerUnit = part.Size.Y / height }, at, order, static shadow => shadow.Enabled = false);

    /// <summary>
    /// Lets the edge of the shadow blink until its part has come. Before that nothing can be brought. Where the same part is missing in several places,
    /// each of them takes it; one that has it already lets the next one ask.
    /// </summary>
    public void Ask()
    {
        _rule ??= Takes;
        PartPlace[] alike = [.. Alike];
        foreach (var place in alike)
        {
            place._rule ??= place.Takes;
            (place.Room, place.Takes) = (1, _rule);
        }
        var asking = Pieces.Count == 0 ? this : alike.FirstOrDefault();
        if (asking is not null)
            asking._blink ??= Tween.Value(() => asking._edge.Color, color => asking._edge.Color = color, s_bright, BlinkSeconds).On(asking._edge).Ease(Ease.Linear).BackAndForth();
    }

    /// <summary>A light of the part's shape grows out of it, and fades.</summary>
    public void Shine(float seconds = 1)
    {
        var light = new Node("light", Node) { LocalPosition = _edge.Node.LocalPosition };
        light.Add<SpriteRenderer>(light => (light.Sprite, light.SortingLayer, light.SortingOrder) =
            (new Sprite(Part) { PixelsPerUnit = _edge.Sprite!.PixelsPerUnit }, _edge.SortingLayer, _edge.SortingOrder + 1));
        light.ScaleTo(ShineSize, seconds);
        light.ExFadeActive(false, seconds);
    }

    private static PartPlace Add(SkeletonRenderer figure, string bone, Sprite part, Vector2 at, int order, Action<SpriteRenderer> fill)
    {
        // The node of a bone is where the bone is, but not as large.
        var size = figure.Skeleton.PlaceOf(figure.Data!.FindNearestBone(bone)).M22;
        var node = new Node("place of a part", figure.Bone(bone)) { LocalPosition = new(at * size, 0), LocalScale = new(size, size, 1) };
        var shadow = node.Add<SpriteRenderer>(shadow =>
        {
            shadow.Sprite = new Sprite(part.Picture!.Silhouette(Color.White)) { PixelsPerUnit = part.PixelsPerUnit, Pivot = part.Pivot };
            (shadow.Color, shadow.SortingLayer, shadow.SortingOrder) = (s_shade, SortingLayers.Object, order);
        });
        // A light edge lets it be seen on dark fur, too.
        var edge = new Node("edge", node).Add<SpriteRenderer>(edge =>
        {
            edge.Sprite = new Sprite(part.Picture!.Outline(Color.White, EdgeWidth * part.PixelsPerUnit)) { PixelsPerUnit = part.PixelsPerUnit };
            (edge.SortingLayer, edge.SortingOrder) = (SortingLayers.Object, order);
        });
        // A child's finger isn't exact, however small the part is.
        var (middle, reach) = ((new Vector2(0.5f) - part.Pivot) * part.Size, SmallestReach / MathF.Abs(node.Scale.Y));
        edge.Node.LocalPosition = new(middle, 0);
        node.Area(Vector2.Max(part.Size, new(reach)), middle);
        return node.Add<PartPlace>(place =>
        {
            (place._edge, place.Part, place.Spot, place.Room) = (edge, part.Picture!, _ => middle, 0);
            place.SizeOf = piece => part.Size.Y * MathF.Abs(node.Scale.Y) / piece.Node.Get<SpriteRenderer>()!.Sprite!.Size.Y;
            place._fill = () =>
            {
                edge.Enabled = false;
                fill(shadow);
            };
            place.Changed += place.Fit;
            place.BelongsTo(figure.Node);
        });
    }

    /// <summary>The piece that comes gives way to the part itself.</summary>
    private void Fit()
    {
        if (Pieces is not [var piece])
            return;
        // One wish is fulfilled: its own, or that of another place.
        PartPlace[] alike = [.. Alike];
        (_blink is not null ? this : Array.Find(alike, static place => place._blink is not null))?.Rest();
        if (!Array.Exists(alike, static place => place._blink is not null))
            foreach (var place in alike)
                place.Room = 0;
        piece.Settled += () =>
        {
            piece.Node.IsSwitchedOn = false;
            _fill();
        };
    }

    private void Rest()
    {
        _blink?.Kill();
        (_blink, _edge.Color) = (null, Color.White);
    }
}
