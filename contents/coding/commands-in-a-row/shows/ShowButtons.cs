namespace Tovana.Contents.Coding.Shows;

/// <summary>Round buttons at the edges of the screen, with which the child adds to a show. They are there while its script runs.</summary>
public sealed class ShowButtons
{
    private const float FromEdge = 90, Size = 120, Swell = 1.3f;
    private const int Order = 450;

    private readonly IReadOnlyDictionary<CodingButton, C1163_StageEffect> _effects;
    private readonly IReadOnlyList<CodingButton> _all;

    /// <param name="effects">What each button switches on and off.</param>
    /// <param name="others">Those that do something of their own.</param>
    public ShowButtons(IReadOnlyDictionary<CodingButton, C1163_StageEffect> effects, params IEnumerable<CodingButton> others)
    {
        (_effects, _all) = (effects, [.. others, .. effects.Keys]);
        foreach (var (button, effect) in effects)
            button.OnClick += (_, _) => Switch(effect, !effect.IsOn);
        Allow(false);
    }

    /// <summary>A picture on a button.</summary>
    public static Picture Knob(Picture thing) => Picture.Draw($"knob {thing}", 120, 120, p =>
    {
        p.Solid(Shape.Circle(56), Colors.Purple, 8);
        p.Draw(thing, Rect.Around(new(0, 3), new(74)));
    });

    /// <summary>Puts a button at the left edge (-1) or the right one (1), so high above the middle.</summary>
    public static CodingButton Add(Node stage, Picture look, int side, float height)
    {
        var edge = new Node("edge", stage).Add<AtEdge>(own => (own.Side, own.Distance) = (new(side, 0), new(FromEdge, height))).Node;
        var button = CodingButton.Add(edge, look, Vector2.Zero, Size, Order);
        button.isForShow = true;
        // A curtain is nearer than the show.
        button.Node.Get<SpriteRenderer>()!.SortingLayer = SortingLayers.Foreground;
        return button;
    }

    public void Allow(bool isAllowed)
    {
        foreach (var button in _all)
        {
            button.Node.IsSwitchedOn = isAllowed;
            if (isAllowed)
                button.Node.Pulse(Swell, times: 2);
        }
    }

    /// <summary>Ends all that doesn't end by itself.</summary>
    public void SwitchOff()
    {
        foreach (var effect in _effects.Values.Where(static effect => effect is { IsOn: true } and not C1163_AutoOffStageEffect))
            Switch(effect, isOn: false);
    }

    private static void Switch(C1163_StageEffect effect, bool isOn)
    {
        if (isOn)
            effect.OnEffect();
        else
            effect.OffEffect();
    }
}
