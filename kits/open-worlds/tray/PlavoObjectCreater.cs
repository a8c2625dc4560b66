namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// A tray at the lower edge of the screen. To the sides the child pulls the tray itself; upwards it pulls out a thing, which follows its finger
/// and is gone when it lets go. Whoever wants to keep it derives a tray of its own.
/// </summary>
public class PlavoObjectCreater : Component
{
    public const float Height = 190;

    protected const float SampleWidth = 150;

    private const float SampleHeight = 156, Margin = 24, Spacing = 10;

    /// <summary>A tray that fits on every screen is no longer than what lies in it.</summary>
    private const float NarrowScreen = 1400;

    private const int Order = 20;

    public ScrollView scrollRect = null!;

    /// <summary>So far up a finger goes before it has the thing in hand.</summary>
    public float createDragDelta = 200;

    private PlavoPlacementObject? _inHand;

    /// <summary>How the things lay when the finger came.</summary>
    private Vector2 _before;

    /// <summary>Told of each new thing as soon as it is in the child's hand.</summary>
    public event Action<PlavoPlacementObject>? ObjectCreated;

    public IEnumerable<PlavoObjectSample> ObjectSamples => Node.FindAll<PlavoObjectSample>();

    /// <summary>Whether everything has been taken out.</summary>
    public bool IsEmpty => ObjectSamples.All(static sample => sample.Next is null);

    /// <summary>Puts a tray into a stage; each list of things has a place in it.</summary>
    public static T Add<T>(Node stage, Color color, IReadOnlyCollection<ObjectPair[]> samples) where T : PlavoObjectCreater, new()
    {
        var canvas = UiNodes.Canvas("tray", order: Order, parent: stage);
        canvas.SortingLayer = SortingLayers.Foreground;
        var panel = canvas.Panel(color, 44);
        var length = (samples.Count * (SampleWidth + Spacing)) - Spacing + (2 * Margin);
        if (length < NarrowScreen)
            panel.Rect.Span(Corner.Bottom, Corner.Bottom, new(-length / 2, 8), new(length / 2, Height - 4));
        else
            panel.Rect.Span(Corner.BottomLeft, Corner.BottomRight, new(16, 8), new(-16, Height - 4));
        panel.HasShadow = true;
        var scroll = panel.Scroll(isHorizontal: true, cornerRadius: 36).Fill(Margin, 0, Margin, 0);
        var row = scroll.Content.Node.Add<LineLayout>(static line => (line.Spacing, line.FitsWidth, line.Align) = (Spacing, true, new(0.5f)));
        foreach (var pairs in samples)
        {
            var place = row.Panel(Color.Clear, name: pairs[0].OutlineSprite.Name);
            place.Node.Add<LayoutElement>(static size => (size.Width, size.Height) = (SampleWidth, Height - 12));
            var image = place.Image(new Sprite(pairs[0].OutlineSprite)).Place(Corner.Middle, size: new(SampleWidth - 14, SampleHeight));
            (image.KeepsShape, image.IsTarget) = (true, false);
            place.Node.Add<PlavoObjectSample>(sample => (sample.objectPairs, sample.sampleImage) = (pairs, image));
        }
        return canvas.Node.Add<T>(tray => tray.scrollRect = scroll);
    }

    /// <summary>Whether a point of the screen lies in it.</summary>
    public bool Covers(Vector2 onScreen) => Node.IsActive && onScreen.Y < Height;

    /// <summary>The place of things of this type, if they come from here.</summary>
    internal PlavoObjectSample? SampleOf(int objectType) => ObjectSamples.FirstOrDefault(sample => sample.Holds(objectType));

    /// <summary>A new thing comes into the child's hand.</summary>
    protected virtual void TakeInHand(PlavoPlacementObject thing, PointerEvent pointer) => Carry(thing, pointer);

    /// <summary>The child moves what it has pulled out, and holds it in the middle.</summary>
    protected virtual void Carry(PlavoPlacementObject thing, PointerEvent pointer) => thing.Node.Position += pointer.WorldPosition - thing.Node.ExGetSeenMiddle();

    /// <summary>The child lets go of it: it is gone, and can be pulled out again.</summary>
    protected virtual void OnEndDragDragObject(PlavoPlacementObject thing, PointerEvent pointer)
    {
        SampleOf(thing.GetObjectType())?.TakeBack(thing);
        thing.Node.Destroy();
    }

    protected override void OnCreate()
    {
        scrollRect.Position = new(0.5f, 0);
        foreach (var sample in ObjectSamples)
        {
            sample.OnBeginDragEvent += (pointer, _) =>
            {
                _before = scrollRect.Position;
                scrollRect.OnDragBegin(pointer);
            };
            sample.OnDragEvent += (pointer, _) => Pull(sample, pointer);
            sample.OnEndDragEvent += (pointer, _) => LetGo(sample, pointer);
        }
    }

    private void Pull(PlavoObjectSample sample, PointerEvent pointer)
    {
        if (_inHand is not null)
        {
            Carry(_inHand, pointer);
            return;
        }
        var rise = pointer.Position.Y - pointer.PressPosition.Y;
        if (rise < createDragDelta)
        {
            sample.Stretch(rise / createDragDelta);
            scrollRect.OnDrag(pointer);
            return;
        }
        scrollRect.OnDragEnd(pointer);
        // A slanting way out only pulls a thing, and not the tray.
        scrollRect.Position = _before;
        _inHand = sample.CreateObject();
        ObjectCreated?.Invoke(_inHand);
        TakeInHand(_inHand, pointer);
    }

    private void LetGo(PlavoObjectSample sample, PointerEvent pointer)
    {
        if (_inHand is { } thing)
        {
            _inHand = null;
            OnEndDragDragObject(thing, pointer);
            return;
        }
        sample.SpringBack();
        scrollRect.OnDragEnd(pointer);
        var way = pointer.Position - pointer.PressPosition;
        if (way.Y > MathF.Abs(way.X))
            sample.StaysIn();
    }
}
