namespace Tovana.Modules.Pabbo;

/// <summary>Takes on a colour, and gives it back.</summary>
public sealed class PabboColor : Way
{
    public Color color = Color.White;

    /// <summary>How much of the colour it takes on.</summary>
    public float fPower = 1;

    /// <summary>Whether chance chooses one of the eight colours each time.</summary>
    public bool isRandomColor;

    private IColored _look = null!;
    private Color _own;

    /// <summary>Has its own colour again.</summary>
    public Tween DefaultColor()
    {
        OFF();
        return Begin(To(_own), sound);
    }

    protected override void OnCreate() => _own = (_look = Node.Get<IColored>()!).Color;

    protected override Tween Make() => To(Color.Lerp(_own, isRandomColor ? Game.Random.Pick(Colors.Eight) : color, fPower));

    private Tween To(Color goal) => _look.ColorTo(goal, fTime).Ease(Ease.InOutSine);
}
