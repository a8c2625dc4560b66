namespace Tovana.Modules.Solids;

/// <summary>A line with somebody on it who folds a solid: on the right it lies flat, on the left it is closed. A touch of an end sends the walker there.</summary>
public sealed class NetSlider : Component
{
    private const float Half = 290, EndApart = 158, EndSize = 170, PictureSize = 112, WalkerSize = 130, GroundWidth = 34;

    /// <summary>What is as good as closed closes by itself.</summary>
    private const float NearlyClosed = 0.01f;

    /// <summary>When it is half open, one sees it from the front.</summary>
    private const float AtFront = 0.5f;

    private const float SnapSeconds = 0.25f, LeanSeconds = 0.5f;

    /// <summary>How many steps the walker takes from end to end, and how far it rocks with each.</summary>
    private const float Steps = 7, Rocking = 9;

    /// <summary>A finger that only trembles folds nothing that one could hear.</summary>
    private const float Heard = 0.02f;

    private static readonly ParticleSettings s_sparks = Particles.Twinkle with { Area = new(160, 90) };

    private TraceInput _rail = null!;
    private SpriteRenderer _solidEnd = null!, _netEnd = null!, _walker = null!;
    private ParticleSystem? _sparks;
    private Tween? _glide, _leaning;
    private float _soundEnds, _sparksEnd, _heardAt, _lean;
    private int _order;
    private bool _wasOpen;

    /// <summary>Whether a solid that was turned comes round to the front while it opens: else one may see its net from the edge.</summary>
    public bool opensToFront;

    /// <summary>The child has folded it until it is closed.</summary>
    public event Action? Folded;

    /// <summary>The child has let go of the walker, wherever it is, or sent it to the open end.</summary>
    public event Action? Released;

    /// <summary>What it folds.</summary>
    public SolidRenderer Model
    {
        get;
        set
        {
            field = value;
            // Each solid has sparks of its own color.
            _sparks ??= Node.Effect(s_sparks with { Colors = [Color.White, value.Solid.Color, value.Solid.Color.Lighter(0.4f)] }, order: _order + 3);
            Open = value.Open;
            ShowEnds(value.Solid);
        }
    } = null!;

    /// <summary>Where one sees what the solid is like when it is closed.</summary>
    public Node ClosedEnd => _solidEnd.Node;

    /// <summary>How far it leans back against its way, in degrees, if a thing is pulled. Somebody who walks rocks instead.</summary>
    public float Leaning { get; set; }

    /// <summary>How long the way takes from end to end when nobody pulls.</summary>
    public float GlideSeconds { get; set; } = 1;

    /// <summary>How far the solid is open.</summary>
    public float Open
    {
        get => 1 - _rail.Progress;
        set
        {
            // What is closed by itself isn't opened any more: another solid may have come.
            _wasOpen &= value > 0;
            _rail.Progress = 1 - value;
            Pose();
        }
    }

    /// <summary>Whether it closes the last bit by itself. Whoever has just begun to open it doesn't want it closed.</summary>
    public bool IsClosing => _wasOpen && Open < NearlyClosed;

    private Interact? Gate => Interact.Above(Node);

    /// <param name="parent">Where it lies.</param>
    /// <param name="walker">Who walks on the line, and looks to the left.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="order">What lies above it has a higher one.</param>
    public static NetSlider Add(Node parent, Picture walker, Vector2 at, int order)
    {
        var node = new Node("slider", parent) { LocalPosition = new(at, 0) };
        node.Picture(s_line, default, order: order);
        var slider = node.Add<NetSlider>();
        slider._rail = node.Rail(new Vector2(Half, 0), Route.Straight(new Vector3(-Half, 0, 0)), walker, WalkerSize, order + 4);
        (slider._rail.canMoveTwoWays, slider._rail.TracePainter.turnsBrush) = (true, false);
        slider._rail.TracePainter.BrushObject.LocalAngles = default;
        slider._walker = slider._rail.TracePainter.BrushObject.FindAll<SpriteRenderer>().First();
        slider._solidEnd = slider.AddEnd(-Half - EndApart, order, open: 0);
        slider._netEnd = slider.AddEnd(Half + EndApart, order, open: 1);
        slider._order = order;
        slider.Listen();
        return slider;
    }

    /// <summary>Lets the walker open or close it.</summary>
    public Task Glide(float open, float? seconds = null, CancellationToken token = default)
    {
        _rail.CallOnUp();
        _glide?.Kill();
        _glide = Tween.Between(Open, open, seconds ?? GlideSeconds, value => Open = value).Ease(Ease.InOutSine).On(Node);
        return _glide.Finished(token);
    }

    /// <summary>The ends show what the model looks like closed and flat, or what comes in its place.</summary>
    public void ShowEnds(Solid solid)
    {
        Show(_solidEnd, 0);
        Show(_netEnd, 1);

        void Show(SpriteRenderer end, float open)
        {
            var picture = solid.ToPicture(Quaternion.Identity, open);
            end.Sprite = new Sprite(picture) { PixelsPerUnit = MathF.Max(picture.Size.X, picture.Size.Y) / PictureSize };
        }
    }

    private void Listen()
    {
        _rail.OnGeometryStart += () => _glide?.Kill();
        _rail.OnGeometryCancel += () => Released?.Invoke();
        _rail.OnGeometryCancel += () => Lean(0);
        _rail.OnProgress += _ =>
        {
            if (Model.Open != Open && _leaning is not { IsActive: true })
                Lean(Model.Open < Open ? -Leaning : Leaning);
            Pose();
            if (IsClosing)
                _rail.CallOnUp();
        };
        // Also whoever holds it up on its last way has to let go of it.
        _rail.OnGeometryCancel += () =>
        {
            if (IsClosing)
                Close(SnapSeconds).Forget();
        };
    }

    private async Task Close(float seconds)
    {
        await Glide(0, seconds, Lifetime.Token);
        if (Open > 0)
            return;
        _wasOpen = false;
        Folded?.Invoke();
    }

    private SpriteRenderer AddEnd(float x, int order, float open)
    {
        var plate = Node.Picture(s_plate, new(x, 0), order: order + 1).Node;
        plate.Area(new(EndSize));
        var touch = plate.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => Gate is { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            Gate?.ClickInteraction();
            plate.Pulse();
            SoundLoader.PlaySfxFromKey(TurningSolid_SoundKey.ms606_block_drop_02);
            (open > 0 ? Glide(open) : Close(GlideSeconds * MathF.Max(0.3f, Open))).Forget();
            if (open > 0)
                Released?.Invoke();
        };
        var end = new Node("end", plate).Add<SpriteRenderer>();
        (end.SortingLayer, end.SortingOrder) = (SortingLayers.Object, order + 2);
        return end;
    }

    /// <summary>Paper rustles and sparks fly while it moves, never twice at once.</summary>
    private void Pose()
    {
        _wasOpen |= Open > 2 * NearlyClosed;
        if (Model is not { } model || model.Open == Open)
            return;
        if (Leaning == 0)
        {
            _walker.FlipX = model.Open < Open;
            _walker.Node.LocalAngles = new(0, 0, Rocking * MathF.Sin(Open * Steps * MathF.Tau));
        }
        if (opensToFront && Open > model.Open)
            model.Turn = Quaternion.Slerp(model.Turn, Quaternion.Identity, Math.Clamp((Open - model.Open) / MathF.Max(AtFront - model.Open, Heard), 0, 1));
        model.Open = Open;
        if (Game.Clock.Time < _soundEnds || MathF.Abs(Open - _heardAt) < Heard)
            return;
        _heardAt = Open;
        _soundEnds = (float)Game.Clock.Time + SoundLoader.PlaySfxFromKey(TurningSolid_SoundKey.mn619_cementcrack_4);
        _sparks?.PlayOnce(_walker.Node.Position);
        // Only what the child does sparkles aloud, and a magic thing has its own sound at the end.
        if (Leaning == 0 && Gate is { CanInteract: true } && Game.Clock.Time >= _sparksEnd)
            _sparksEnd = (float)Game.Clock.Time + SoundLoader.PlaySfxFromKey(TurningSolid_SoundKey.c1062_smith2);
    }

    private void Lean(float angle)
    {
        if (angle == _lean)
            return;
        _lean = angle;
        _leaning?.Kill();
        _leaning = _walker.Node.TurnLocalTo(angle, LeanSeconds);
    }

    private static readonly Picture s_line = Picture.Draw("line of the slider", (2 * Half) + (2 * GroundWidth), GroundWidth + 8, static p =>
    {
        p.Solid(Craft.Box(0, 0, (2 * Half) + GroundWidth, GroundWidth, GroundWidth / 2), Colors.Blue.Lighter(0.45f), 7);
        for (var x = -Half + 20; x < Half; x += 45)
            p.Fill(Shape.Circle(new(x, 3), 6), Color.White);
    });

    private static readonly Picture s_plate = Picture.Draw("end of the slider", EndSize + 10, EndSize + 10, static p =>
    {
        p.Solid(Shape.Circle(EndSize / 2), Color.White, 9);
        p.Stroke(Shape.Circle((EndSize / 2) - 7), Colors.Blue.Lighter(0.45f), 7);
    });
}
