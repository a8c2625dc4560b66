namespace Tovana.Contents.Logic.LM408;

/// <summary>A place for a sign above the buttons.</summary>
public sealed class LM408_Answer : Component
{
    private const float Size = 44, BlinkSeconds = 1.2f;

    private static readonly Color s_blank = Color.Rgb(0x2A3468), s_asked = Color.Rgb(0xDBD9C3), s_wrong = Color.Rgb(0xFA5A5A);

    private SpriteRenderer _place = null!, _icon = null!;
    private double _since;
    private bool _isAsked;

    public static LM408_Answer Add(Node parent, Vector2 at, int order)
    {
        var place = parent.Picture(s_place, at, Size, order);
        var icon = place.Node.Picture(LM408_IconData.Get(IconEnum.Circle), default, Size * 0.8f, order + 1);
        var own = place.Node.Add<LM408_Answer>();
        (own._place, own._icon) = (place, icon);
        own.Clear();
        return own;
    }

    /// <summary>Nothing is in it.</summary>
    public void Clear() => Look(s_blank, null);

    /// <summary>Blinks: the child's next sign goes here.</summary>
    public void Ask()
    {
        Clear();
        (_isAsked, _since) = (true, Game.Clock.Time);
    }

    public void Show(LM408_Btn button)
    {
        Look(button.color, button.iconEnum);
        Node.Pulse(1.25f);
    }

    /// <summary>Shows the sign that doesn't belong here.</summary>
    public void Fail(LM408_Btn button) => Look(s_wrong, button.iconEnum);

    protected override void OnUpdate()
    {
        if (_isAsked)
            _place.Color = Color.Lerp(s_asked, s_blank, 0.5f + (0.5f * MathF.Cos((float)(Game.Clock.Time - _since) * MathF.Tau / BlinkSeconds)));
    }

    private void Look(Color place, IconEnum? icon)
    {
        _isAsked = false;
        _place.Color = place;
        _icon.Node.IsSwitchedOn = icon is not null;
        if (icon is { } shown)
            _icon.Sprite = new Sprite(LM408_IconData.Get(shown)) { PixelsPerUnit = _icon.Sprite!.PixelsPerUnit };
    }

    private static readonly Picture s_place = Picture.Draw("place for a sign", 88, 88, static p => p.Fill(Shape.Box(Rect.Around(default, new(84, 84)), 20), Color.White));
}
