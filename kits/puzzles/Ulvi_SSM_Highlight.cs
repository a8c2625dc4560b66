namespace Tovana.Modules.ULVI.Common.SimpleState;

/// <summary>Lets a gap wait, shine, blink or go. Pictures of gaps are white, and take their colour from here.</summary>
public sealed class Ulvi_SSM_Highlight : Component
{
    /// <summary>The seconds that it waits before it blinks.</summary>
    public float restartInterval;

    private Tween? _change;
    private E_SS_Highlight _state;

    /// <summary>The seconds from one colour to the other.</summary>
    public float BlingDuration { get; set; } = 0.75f;

    /// <summary>The seconds for which it stays in each of them.</summary>
    public float BlingInterval { get; set; }

    public Color DefaultColor { get; set; } = Color.Rgb(0xABDBDE);
    public Color HighlightColor { get; set; } = Color.Rgb(0xFFF3ED);

    private SpriteRenderer Look => Node.Get<SpriteRenderer>()!;

    public E_SS_Highlight GetStateEnum() => _state;

    public void SetState(E_SS_Highlight state)
    {
        _state = state;
        _change?.Kill();
        _change = state switch
        {
            E_SS_Highlight.Highlight => Look.ColorTo(HighlightColor, 0),
            E_SS_Highlight.PlayLoop => Blink(),
            E_SS_Highlight.Clear => Look.FadeTo(0, BlingDuration / 2),
            _ => Look.ColorTo(DefaultColor, BlingDuration / 2),
        };
    }

    protected override void OnCreate() => Look.Color = DefaultColor;

    private Tween Blink()
    {
        Look.Color = DefaultColor;
        return new Sequence(Node)
            .Then(Look.ColorTo(HighlightColor, BlingDuration)).Wait(BlingInterval)
            .Then(Look.ColorTo(DefaultColor, BlingDuration)).Wait(BlingInterval)
            .Repeat().After(restartInterval);
    }
}
