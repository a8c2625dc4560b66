namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>A building on the way of electricity. It wakes when the line to it is done, and then it answers touches.</summary>
public sealed class PowerBuilding : Component
{
    private const float SpinSeconds = 5, FastSpinSeconds = 1.2f, WakeSeconds = 0.3f, WorkSeconds = 0.8f;

    private Node _dark = null!, _lit = null!;
    private Node? _rotor;
    private ParticleSystem? _sparks;
    private string _sound = "";
    private bool _isLit;
    private double _restsAt;

    /// <param name="look">How it looks without and with electricity.</param>
    /// <param name="sound">The key of what is heard when it works; null for a home.</param>
    /// <param name="rotor">Where a wind wheel turns on it.</param>
    /// <param name="isLit">Whether it has electricity from the beginning.</param>
    public static PowerBuilding Add(Node parent, Func<bool, Picture> look, Vector2 foot, string? sound, int order, float size = 1, Vector2? rotor = null, bool isLit = false)
    {
        var picture = look(true);
        var node = new Node(picture.Name, parent) { LocalPosition = new(foot, 0), LocalScale = new(size, size, 1) };
        node.Area(picture.Size, new(0, picture.Size.Y / 2));
        return node.Add<PowerBuilding>(own =>
        {
            var middle = new Vector2(0, picture.Size.Y / 2);
            (own._dark, own._lit) = (node.Picture(look(false), middle, order: order).Node, node.Picture(picture, middle, order: order).Node);
            (own._sound, own._isLit) = (sound ?? "", isLit);
            if (rotor is { } at)
                own._rotor = node.Picture(PowerPictures.Rotor, at, order: order + 1).Node;
            // Homes are small and many: their windows are enough.
            if (sound is not null)
                own._sparks = node.Effect(Particles.Twinkle, at: middle, order: order + 3);
        });
    }

    /// <summary>Electricity has arrived.</summary>
    public void Wake()
    {
        (_dark.IsSwitchedOn, _lit.IsSwitchedOn) = (false, true);
        _lit.PopUp(WakeSeconds, from: 0.8f);
        _sparks?.PlayOnce();
    }

    /// <summary>Shows once more what it does, unless it still does.</summary>
    public void Work()
    {
        if (Game.Clock.Time < _restsAt)
            return;
        _restsAt = Game.Clock.Time + WorkSeconds;
        SoundLoader.PlaySfxFromKey(_sound);
        _lit.PunchScale(new Vector2(0.06f, 0.12f));
        _sparks?.PlayOnce();
        _rotor?.SpinBy(-360, FastSpinSeconds).Ease(Ease.InOutQuad);
    }

    protected override void OnCreate()
    {
        (_dark.IsSwitchedOn, _lit.IsSwitchedOn) = (!_isLit, _isLit);
        _rotor?.SpinBy(-360, SpinSeconds).Ease(Ease.Linear).Repeat();
    }
}
